namespace Nimbrook;

// What some tips show when they have been read.
public sealed partial class TomeTip
{
    /// <summary>Those that are worth it, on the board.</summary>
    internal static List<DrawnObject> FlowersToTap => [.. DrawnObject.GetDefObject("Dreamflower_4") ?? [], .. DrawnObject.GetDefObject(PrefabDB.kPrefabName_LifeFlower3) ?? []];

    void ShowWhatFollows()
    {
        switch (ID)
        {
            case nameof(GameTipTypeID.Tip_DoubleTap): ShowDoubleTapArrowOnFlower(); break;
            case nameof(GameTipTypeID.Tip_SoulEgg3): UIManager.Instance.TryShowTipActionWithoutUI(false, static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_NewFunctionTips_SoulEgg, UILayer.Popup)); break;
        }
    }

    /// <summary>Where the tip about two taps is told, arrows show what to tap.</summary>
    static void ShowDoubleTapArrowOnFlower()
    {
        if (Game.CurrentLevelID != Consts.LEVEL_START_3) return;

        foreach (var flower in FlowersToTap) flower.TryAddDoubleTapArrow();
    }
}
