namespace Nimbrook;

public static partial class Features
{
    static Feature Hud() => new()
    {
        Panels =
        [
            new("PanelRoot_MostTop", "UIPanel_Loading", static panel => InLevel_UIEventHandler.Instance.uiPanel_loadPanel = panel.Get<UIPanel_Loading>(), IsShown: true, IsForLoading: true),
            new("PanelRoot_Background", "UIPanel_MainPanel", static panel => CommonUISystem.Instance.Take(panel.Get<UIPanel_MainPanel>()), IsShown: true),
            new("PanelRoot_MostTop", "RigelOpeningCloud", static panel => CommonUISystem.Instance.Take(panel.Get<OpeningCloudManager>())),
            new("PanelRoot_MostTop", "WaitMask"),
        ],
        Buttons =
        [
            new("Btn_Settings") { Shows = Anywhere, After = TutorStep.Tip_ItemStore },
            new("Btn_Lock") { Shows = static _ => LevelDataManager.GetLevel1Data() is { EverCompleted: true } },
            new("Energy"), new("Stone"),                // stone is what shops and building sites take at home
            new("Coins") { Shows = Anywhere }, new("Gems") { Shows = Anywhere },
            new("Points"), new("Profile"),
        ],
        Gallery =
        [
            new("UIPanel_MainPanel", static () => { }),
            new("UIPanel_Loading", static () =>
            {
                var curtain = InLevel_UIEventHandler.Instance.uiPanel_loadPanel!;
                curtain.ShowLoadTransition(LanguageManager.GetText("Script/Load_EnteringCamp"), false);
                PanelGallery.PutAway = curtain.HideLoadTransition;
            }),
        ],
        Daily = [.. UI_DailyPopupItem.Daily, new(Consts.LocalKey_DaliyQuestBpShowPanelTimes), new(Consts.CKey_Home_TodayMatchCount)],
        LeavePlace = static () => AutoPanelC.Instance.OnSceneLoad(),
        EverySecond = static () => CommonUISystem.Instance.Alive()?.mainPanel.Alive()?.RefreshButtons(),
        BeginDay = static () => LocalSaveManager.DeleteKey(Consts.CKey_AutoOpenTimes),     // how often panels have opened by themselves
    };

    static bool Anywhere(LevelData place) => true;
}
