namespace Nimbrook;

public static partial class Features
{
    static Feature Events() => new()
    {
        Tables =
        [
            new("things of driftlands", EventObjectConfig.LoadEventObjConfig, Reports: LoadScriptID.EventObjectConfig),
            new("gifts of driftlands", EventLevelScoreRewardData.Load),
            new("gifts for all goals of a driftland", EventLevelGoalRewardConfigData.Load),
        ],
        HasSome = static kind => EventMiracleC.IsWonder(kind) && EventMiracleC.EventOf(kind) is not EventLevelID.Undefine and var land ? EventArea.Event.NameOf(land)
            : kind.ChainTag == "Event" && kind is not BeingDefinition || kind.PrefabName.StartsWith("Event_", StringComparison.Ordinal) ? LanguageManager.GetText("Board/EventPullDataBtn") : null,
        Buttons =
        [
            new("EventPullDataBtn", HudRow.Right)
            {
                Shelf = Shelf.Events,
                IsOnlyToSee = true,
                Order = 20,
                IconNow = static () => EventPoster.LandOf(EventHub.Land),
                Look = "Hud/DriftlandsButton",
                Tapped = EventHub.Open,
                Shows = static place => place.IsAHomeArea && EventHub.IsOpen,
                News = static () => EventHub.News,
                Task = static () => EventHub.ToDo,
            },
            .. EventReclaim.Cards("driftlandGoneBtn", EventArea.Event), .. EventReclaim.Cards("feastLandGoneBtn", EventArea.Festival),
            new("EventTrack") { Shows = static _ => EventArea.Here != null },
            new("EventGoalGift") { Shows = static _ => EventArea.Here != null },
        ],
        Jumps = [new(JumpPosType.EventEntrance, static (_, _) => EventHub.Open()) { IsOpen = static () => EventHub.IsOpen, Name = "Board/EventPullDataBtn" }],
        NoteFigures = LocalDB.UpdateHomeWondersBeforeEnterLevel,
        AutoPanels = [new(AutoPanelMoment.Event, 0, EventVisit.ExplainOnce) { IsFree = true }],
        Daily = [new(Consts.Birthday_Buff_Btn_PipToday)],
        Goods = { [nameof(GoodsType.EventMythicFragment)] = static (pieces, _) => EventMiracleC.Instance.GainFragmentCount(pieces) },
        PaidRewards =
        {
            [RewardFromType.EventLevelScoreReward] = static () => EventLevelScoreRewardManager.Instance.isPayVip,
            [RewardFromType.FestivalLevelScoreReward] = static () => FestivalLevelScoreRewardManager.Instance.isPayVip,
        },
        Lessons = { [TutorStep.Tip_Event_Festival] = new(static () => EventVisit.KnowsRulesOfAll ? LessonState.Over : EventHub.IsLandHere ? LessonState.Ready : LessonState.Coming) },
        Purchases = { [ScoreRewardTrack.EventBillingId] = ScoreRewardTrack.BuySucceedCallBack, [ScoreRewardTrack.FestivalBillingId] = ScoreRewardTrack.BuySucceedCallBack },
        GameReady = static () =>
        {
            EventLevelConfig.Instance.RequestConfig();
            DrawnObject.OnObjectSpawn -= EventMiracleC.SeeNewThing;
            DrawnObject.OnObjectSpawn += EventMiracleC.SeeNewThing;
        },
        LandFreed = static _ => { if (EventArea.Here is { } here) QmAnalyticsHelper.TrackRemains(here, "unlock_area", 1); },
        PlaceReady = static () =>
        {
            EventVisit.Begin();
            PassingLands.Await();
            EventMiracleC.CheckWonderSeries();
        },
        EverySecond = static () =>
        {
            UIEventLevelGoalRewardInfo.Refresh();
            GlintHints.Refresh();
            EventVisit.ShowRulesOfAll();
        },
        Lasting = [EventArea.Event.Track.Vip, EventArea.Festival.Track.Vip],
        EveryMinute = static () => { if (Game.InAHomeArea) CommonMythicDungeon.Instance.CheckEvent(); },
        ReadMarks = ReadTracks,
        GameReloaded = ReadTracks,
        Tools = EventTools.All,
        Gallery =
        [
            new(Consts.UIPanel_Event_ReclaimPanel, static () =>
            {
                EventSettlement.Keep(EventArea.Event, new(EventLevelID.Baking, LocalDB.GetServerSecTimeNow() - 1, false, 4));
                UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_ReclaimPanel);
            }),
            new("UIPanel_EventWonder_UpgradeConfirm", static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_EventWonder_UpgradeConfirm, afferentData: new UIPanel_EventWonder_UpgradeConfirmData
            {
                FromDef = MatchObjectDefinition.GetDefinition("EventWonder_Baking_1")!,
                ToDef = MatchObjectDefinition.GetDefinition("EventWonder_Baking_2")!,
                LevelId = EventLevelID.Baking,
                ConfirmCallback = static () => { },
                CloseCallback = static () => { },
            })),
            new(Consts.UIPanel_Event_EnterPanel, static () => OnDriftland(Consts.UIPanel_Event_EnterPanel).Forget()),
            new(Consts.UIPanel_GiftAgain, static () => OnDriftland(static () =>
            {
                EventArea.Event.Track.ScoreUpdated(130);
                EventArea.Event.Track.TakeReached();
                UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_PointPanel);
                UIPanel_GiftAgain.Open(EventArea.Event, 2, static () => { });
            }).Forget()),
            new(Consts.UIPanel_Event_PointPanel, static () => OnDriftland(Consts.UIPanel_Event_PointPanel).Forget()),
            new(Consts.UIPanel_Event_Task, static () => OnDriftland(Consts.UIPanel_Event_Task).Forget()),
            new(Consts.UIPanel_Event_GameRules, static () => OnDriftland(Consts.UIPanel_Event_GameRules).Forget()),
        ],
    };

    static void ReadTracks()
    {
        EventArea.Event.Track.Reload();
        EventArea.Festival.Track.Reload();
    }

    static Task OnDriftland(string panel) => OnDriftland(() => UIManager.Instance.OpenUIPanel(panel));

    static async Task OnDriftland(Action open)
    {
        if (EventArea.Here == null) EventTools.Visit(EventArea.Event, EventLevelID.Tropic);
        await Wait.Until(static () => EventArea.Here is { IsRunning: true } && Game.GameState == GameStateID.InLevel && !Game.IsChangingScenes);
        open();
    }
}
