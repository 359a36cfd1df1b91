namespace Nimbrook;

// What some tips show when they have been read.
public sealed partial class TomeTip
{
    /// <summary>Those that are worth it, on the board.</summary>
    internal static List<DrawnObject> FlowersToTap => [.. DrawnObject.GetDefObject("Dreamflower_4") ?? [], .. DrawnObject.GetDefObject(PrefabDB.kPrefabName_LifeFlower3) ?? []];

    void ShowWhatFollows()
    {
        if (ID == nameof(GameTipTypeID.Tip_DoubleTap)) ShowDoubleTapArrowOnFlower();
    }

    /// <summary>Where the tip about two taps is told, arrows show what to tap.</summary>
    static void ShowDoubleTapArrowOnFlower()
    {
        if (Game.CurrentLevelID != Consts.LEVEL_START_3) return;

        foreach (var flower in FlowersToTap) flower.TryAddDoubleTapArrow();
    }
}
