namespace Nimbrook;

// What the tip about two taps shows when it has been read.
public sealed partial class TomeTip
{
    /// <summary>Those that are worth it, on the board.</summary>
    internal static List<DrawnObject> FlowersToTap => [.. DrawnObject.GetDefObject("Dreamflower_4") ?? [], .. DrawnObject.GetDefObject(PrefabDB.kPrefabName_LifeFlower3) ?? []];

    /// <summary>Where it is told, arrows.</summary>
    void ShowDoubleTapArrowOnFlower()
    {
        if (ID != nameof(GameTipTypeID.Tip_DoubleTap) || Game.CurrentLevelID != Consts.LEVEL_START_3) return;

        foreach (var flower in FlowersToTap) flower.TryAddDoubleTapArrow();
    }
}
