namespace Nimbrook;

public static partial class Features
{
    static Feature Rankings() => new()
    {
        ReadMarks = RisingOnTheChartsManager.Instance.Load,
        Records = [new("boards of the first days", RisingOnTheChartsManager.Instance.Load)],
        Buttons =
        [
            new("BtnPos_NewPlayerRank", HudRow.Offers)
            {
                Shelf = Shelf.Week,
                Order = 5,
                Icon = "crown",
                TitleNow = static () => RisingOnTheChartsManager.GetTitle(RisingOnTheChartsManager.Instance.NewPlayerRank),
                Tapped = RisingOnTheChartsManager.Instance.OpenPanel_NewPlayerRank,
                Shows = static place => place.IsAHomeArea && RisingOnTheChartsManager.Instance.NewPlayerRank != RankType.None,
                Ends = static () => RisingOnTheChartsManager.GetEndTime(RisingOnTheChartsManager.Instance.NewPlayerRank),
                News = static () => RisingOnTheChartsManager.Instance.HasGifts ? HudButton.Mark : 0,
                Task = static () => RisingOnTheChartsManager.Instance.Of(RisingOnTheChartsManager.Instance.NewPlayerRank).ToNext,
                Take = static () => RisingOnTheChartsManager.Instance.ClaimProgressReward(RisingOnTheChartsManager.Instance.NewPlayerRank),
                Seen = static () => RisingOnTheChartsManager.Tell(RisingOnTheChartsManager.Instance.NewPlayerRank, QmAnalyticsHelper.ActionType.ButtonShow),
            },
            new("_btn_mainRank", HudRow.More)
            {
                Shelf = Shelf.Camp,
                Order = 20,
                Icon = "icon_trophy",
                Tapped = MainRankManager.OpenPanel,
                Shows = static _ => MainRankManager.IsOpen,
            },
        ],
        Lessons = { [TutorStep.Tip_NewPlayerRank] = Lesson.When(static () => !Lessons.IsUnderMist(FogGroupID.H) && RisingOnTheChartsManager.Instance.HasNewPlayerRank) },
        GlowAim = MainRankManager.Instance.NextToOutshine,
        PlaceReady = RisingOnTheChartsManager.Instance.CheckPlaces,
        EveryNoonAndMidnight = RisingOnTheChartsManager.Instance.CheckPlaces,
        EverySecond = RisingOnTheChartsManager.Instance.BeginForNewcomer,
        Every3Seconds = RisingOnTheChartsManager.Instance.Check,
        Tools =
        [
            new("a hundred points on a board", static () => RisingOnTheChartsManager.Instance.AddPoints(100)),
            new("the camps of the valley", MainRankManager.OpenPanel),
        ],
        Gallery =
        [
            new("UIPanel_RisingOnTheCharts", static () =>
            {
                DrawnObject.TotalDragonPower = 50;
                RisingOnTheChartsManager.Instance.AddPoints(170);
                RisingOnTheChartsManager.Instance.OpenPanel_NewPlayerRank();
            }),
        ],
    };
}
