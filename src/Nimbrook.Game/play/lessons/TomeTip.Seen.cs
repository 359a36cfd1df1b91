namespace Nimbrook;

// Which tips the player has read to their end.
public sealed partial class TomeTip
{
    public static readonly List<string> TipsShownBefore = [];      // in that order; ids that the sheet has no longer stay

    /// <summary>Takes over what was saved, in place of what this player or another has read since the start.</summary>
    public static void InitFromSaveData(SaveData_Tutorial? saved)
    {
        ResetAllProgress();
        if (saved == null) return;

        TipsShownBefore.AddRange(saved.m_tipsShownBefore);
        foreach (string id in TipsShownBefore)
            if (GetTip(id) is { } tip) tip.EverViewed = true;
    }

    public static void ResetAllProgress()
    {
        TipsShownBefore.Clear();
        foreach (var tip in Tips.Values) tip.EverViewed = false;
    }

    public static SaveData_Tutorial GetSaveDataObject() => new() { m_tipsShownBefore = [.. TipsShownBefore] };

    public void SaveCompletedState()
    {
        if (TipsShownBefore.Contains(ID)) return;

        TipsShownBefore.Add(ID);
        QmSaveLoad.SaveTutorial(GetSaveDataObject());
    }
}
