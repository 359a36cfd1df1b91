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
            new("TodayBtn")
            {
                Shelves = [Shelf.Today, Shelf.Week, Shelf.Events, Shelf.Board],
                Icon = "notice_board_small",
                Tapped = UIPanel_Today.Show,
                Shows = static place => place.IsAHomeArea && UIPanel_Today.HasSomething,
                News = static () => UIPanel_MainPanel.GiftsOn(Shelf.Today, Shelf.Week, Shelf.Events, Shelf.Board),
            },
            new("CampBtn")
            {
                Shelves = [Shelf.Camp],
                Icon = "home_burrow",
                Tapped = static () => UIPanel_MainPanel.OpenShelf(Shelf.Camp, Consts.UIPanel_Camp),
                Shows = static place => place.IsAHomeArea && UIPanel_MainPanel.On(Shelf.Camp).Any(),
                News = static () => UIPanel_MainPanel.GiftsOn(Shelf.Camp) is > 0 and var gifts ? gifts
                    : UIPanel_MainPanel.On(Shelf.Camp).Any(static card => card.WantsStart?.Invoke() == true) ? HudButton.New : 0,
            },
            new("FairBtn", HudRow.Offers)
            {
                Shelves = [Shelf.Fair],
                Icon = "icon_shop",
                Look = "Hud/FairButton",
                Tapped = static () => UIPanel_MainPanel.OpenShelf(Shelf.Fair, "UIPanel_Fair"),
                Shows = static place => !place.HasShelves && UIPanel_MainPanel.On(Shelf.Fair).Any(),
                News = static () => UIPanel_MainPanel.On(Shelf.Fair).Any(static card => card.News?.Invoke() is < 0 or > 0) ? HudButton.New : 0,
            },
            new("Btn_Settings") { Shows = Anywhere },
            new("Btn_Lock") { Shows = static _ => UIPanel_MainPanel.Current?.LockScreenBtnLock.IsOn == true },      // the settings hold the land still; this lets it go
            new("Energy") { Shows = static place => place.IsAHomeArea && Lessons.IsWayToIsletsOpen },
            new("Stone"),                               // shops and building sites take it at home
            new("Coins") { Shows = Anywhere },
            new("Gems") { Shows = Anywhere },
            new("TasksAtHome")                          // newcomers have a list of their own there
            {
                Shows = static place => place.IsEventLevel || place.IsDemonIsland || place.IsAHomeArea && !GoalManager.AreHidden,
            },
            new("Points") { Shows = static place => place.IsAHomeArea && Game.Instance.CurrentLevel!.Points > 0, After = TutorStep.SD_MergeStep3 },
            new("Glow") { After = TutorStep.SD_MergeStep3 },
            new("Profile") { Shows = static place => place.IsAHomeArea || place.IsDemonIsland, After = TutorStep.SD_MergeStep3 },
        ],
        Gallery =
        [
            new("UIPanel_MainPanel", static () => { }),
            new("UIPanel_Setting", static () => UIPanel_MainPanel.Current!.ClickSettingBtn()),
            new("UIPanel_Loading", static () =>
            {
                var curtain = InLevel_UIEventHandler.Instance.uiPanel_loadPanel!;
                curtain.ShowLoadTransition(LanguageManager.GetText("Script/Load_EnteringCamp"), false);
                PanelGallery.PutAway = curtain.HideLoadTransition;
            }),
            new("UIPanel_NewFunctionTips_SettingGuide", static () => UIPanel_NewFunctionTips_SettingGuide.Show(UIPanel_NewFunctionTips_SettingGuide.TipsType.FiveMerge)),
            new("UIPanel_BuffInfo", static () => UIManager.Show(new ModalDefinition_BuffInfo(
                LanguageManager.GetText("UI/BuffTitle"), LanguageManager.GetText("Mist/Three"), "Lantern_3", 15, 20))),
            new("UIPanel_ChestOpen_Common", static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_ChestOpen_Common, success: static panel =>
                ((UIPanel_ChestOpen_Common)panel!).UpdatePool(
                    [
                        new("Lantern_1", 1), new(PrefabDB.kPrefabName_LifeFlower2, 3), new(Globals.k_DEFAULT_EGG, 1), new("Life_Orb_1_Root", 2),
                        new(PrefabDB.kPrefabName_Currency_Stone, 4), new("Magic_Coin_2_Root", 1), new("Treasure_Gem_2", 1)],
                    allowRepeat: false))),
        ],
        Daily = [new(Consts.LocalKey_DaliyQuestBpShowPanelTimes), new(Consts.CKey_Home_TodayMatchCount)],
        LeavePlace = static () => AutoPanelC.Instance.OnSceneLoad(),
        EverySecond = static () => UIPanel_MainPanel.Current?.RefreshButtons(),
        BeginDay = static () => LocalSaveManager.DeleteKey(Consts.CKey_AutoOpenTimes),     // how often panels have opened by themselves
    };

    static bool Anywhere(LevelData place) => true;
}
