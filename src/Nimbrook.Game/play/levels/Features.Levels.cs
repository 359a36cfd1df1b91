namespace Nimbrook;

public static partial class Features
{
    const string FirstChallenge = "Level_1_4_Challenge";

    static Feature Levels() => new()
    {
        Tables = [new("seasons of the camp", CampSeason.Load), new("what holds eggs", EggNestChestMap.Load, Reports: LoadScriptID.EggNestChestMap)],
        Records =
        [
            new("levels", LevelDataManager.ReloadFromSave, IsVital: true, LoadScriptID.LevelData),
            new("goals", GoalManager.Instance.LoadGoals, IsVital: true, LoadScriptID.Goals),
            new("tasks of the camp", ChainGoalManager.Instance.Load),
        ],
        WritePlayer = ChallengeLevelController.OnSave,
        ReadPlayer = ChallengeLevelController.OnLoad,
        Panels =
        [
            new("PanelRoot_Normal", "UIPanel_LevelComplete", static panel => CommonUISystem.Instance.uiPanel_LevelComplete = panel.Get<UIPanel_LevelComplete>()),
            new("PanelRoot_Popup", "UIPanel_LevelOption", static panel => CommonUISystem.Instance.Modal_LevelOptions = panel.Get<Component_Vexa_ModalLevelOptions>()),
            new("PanelRoot_Popup", "UIPanel_BringHomeReward", static panel => CommonUISystem.Instance.bringHomeMenu = panel.Get<UIPanel_BringHomeReward>()),
        ],
        Jumps = [new(JumpPosType.Level, static (_, _) => LevelManager.Instance.ShowLevelPanel()), new(JumpPosType.Home, static (_, _) => { }),
            new(JumpPosType.HomeItem, static (thing, category) => Ways.TryFind(Ways.Find(thing, category))),
            new(JumpPosType.HomeGoalPanel, static (_, _) => InLevel_UIEventHandler.Instance.ToggleGoalInfoPanel(GoalManager.StarGoals.FindIndex(static goal => !goal.Complete)))],
        Buttons = [new("btn_Home_ChooseLevel") { Shows = static place => place.IsAHomeArea && Lessons.IsWayToIsletsOpen }, new("btn_Level_Exit") { Shows = static place => !place.IsAHomeArea }],
        Dress = static () => CampSeason.On(TimeC.Cn.Now)?.Name == "Winter" ? new("baby.head~hat_wool", "dress_scarf") : null,
        LeavePlace = CorvaneGames.Nimbrook.LevelUtils.Reset,
        EverySecond = static () =>
        {
            StuckHint.Refresh();
            Level.LookForStars();
            LevelManager.NoteGlow();
        },
        PlaceReady = ChainGoalManager.Instance.CheckScene,
        Gallery =
        [
            new("UIPanel_LevelInfo", static () =>
            {
                foreach (var won in LevelDataManager.LevelData.Values) won.TimesWon = 1;
                Component_Vexa_LevelInfoPanel.Show(LevelDataManager.LevelData.Values.First(static level => level is { HasTimedChests: true, HasProgressRewards: true, IsChallenge: false }));
            }),
            new("UIPanel_NewTask", static () => UIManager.Show(new UIPanelData_NewTask(0, allGoals: true))),
            new("UIPanel_NewTask_Complete", static () => UIManager.Show(new UIPanelData_NewTask_Complete(GoalManager.StarGoals[0]))),
            new("UIPanel_HomeTask", static () => InLevel_UIEventHandler.Instance.ToggleGoalInfoPanel(0)),
            new("UIPanel_ChallengeCountdown", static () => UIManager.Show(new ModalDialogDefinition_ChallengeCountDown(2), UILayer.Normal), FirstChallenge),
            new("UIPanel_BuyMoreTime", static () => InLevel_UIEventHandler.Instance.ShowBuyTimePopup(), FirstChallenge),
            new("UIPanel_ExitChallengeLevel", static () => InLevel_UIEventHandler.Instance.ShowChallengeExit(), FirstChallenge),
            new("UIPanel_ChallengeVictory", static () => WinAndGoOn().Forget(), FirstChallenge),
            new("UIPanel_LevelOption", static () => CommonUISystem.Instance.Modal_LevelOptions!.Show(), Consts.LEVEL_START_2),
            new("UIPanel_LevelComplete", static () => CommonUISystem.Instance.uiPanel_LevelComplete!.ShowAll(3, 2, 1250, 900, WinStampTierID.Great), Consts.LEVEL_START_3),
            new("UIPanel_BringHomeReward", static () => WinAndGoOn().Forget(), Consts.LEVEL_START_1),
        ],
        PanelsToAnswer = [Consts.UIPanel_ChallengeCountdown],
        Tools = [new("a mystery egg to take home", InLevel_UIEventHandler.Ad_SaveBringHomeReward),
            new("a gift for this place", static () => OfferClaim.Run(static () => Rewards.Give([new(PrefabDB.kPrefabName_LifeFlower2, 3), new("Life_Orb_2_Root", 1)], RewardFromType.Mail)))],
    };

    static async Task WinAndGoOn()
    {
        Game.Instance.LevelCompleted();
        var screen = CommonUISystem.Instance.uiPanel_LevelComplete!;
        await Wait.Until(() => screen.IsAsking || UIManager.HasUI());        // a challenge shows its prize at once
        screen.ContinueTapped();
    }
}
