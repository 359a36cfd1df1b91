namespace Nimbrook;

// One press of Escape does one thing.
public sealed partial record AndroidBackPathItem
{
    /// <summary>Panels that want an answer. While one of them is open, nothing is closed.</summary>
    static readonly string[] staying =
    [
        "UIPanel_Event_ReclaimPanel", "UIPanel_Festival_ReclaimPanel", "Prefabs/Vexa/GameUI/UIPanel_VersionUpdate",
        "Prefabs/Vexa/GameUI/UIPanel_SaveData_DataConflict", "Prefabs/Vexa/GameUI/UIPanel_ReclaimPanel_BP",
        "Prefabs/Vexa/GameUI/UIPanel_ReclaimPanel_MiniBP", "Prefabs/Vexa/GameUI/UIPanel_ReclaimPanel_DailyQuestBP",
        "Prefabs/Vexa/Forest/UIPanel_Forest_Activity", "Prefabs/Vexa/GameUI/UIPanel_ChallengeCountdown", "Prefabs/Vexa/GameUI/UIPanel_UberShopTutorial",
    ];

    public static void AndroidBackButtonPressed()
    {
        if (OutsideTap.TakesEscape || TomeTip.TakesEscape()) return;
        if (UI_TutorManager.Instance.IsTutoring() || CommonUISystem.InputBlock || Game.InAnEventArea || Game.InDemonIsland) return;

        var front = UIManager.Instance.GetLastShowingUI();
        if (front)
        {
            if (!Array.Exists(staying, static path => UIManager.Instance.GetUIByPrefabName(path))) front.TapBeside();
        }
        else if (Component_Vexa_IsModal.AreAnyPopupsShowing) return;
        else if (Game.InAHomeArea) Game.Instance.Quit();
        else InLevel_UIEventHandler.Instance.LevelOptionsButtonClicked();
    }
}
