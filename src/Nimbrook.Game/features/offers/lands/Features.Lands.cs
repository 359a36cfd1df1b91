namespace Nimbrook;

public static partial class Features
{
    const int GlowForRichLand = 26;

    static Feature Lands() => new()
    {
        Tables = [new("lucky days", static () => Billing.OnPaySuccessAction += LuckyPackManager.Instance.AnyPaySuccess)],
        Buttons =
        [
            Icon_BasePack.Of("Icon_LuckyPack", 6, "leaf_golden", LuckyPackManager.Instance.TryOpenPanel, static () => LuckyPackManager.Instance.IsOpen, static () => LuckyPackManager.Ends,
                seen: static () => LuckyPackManager.Instance.Track(QmAnalyticsHelper.ActionType.Show))
                with { Task = static () => LanguageManager.GetText(LuckyPackManager.Instance.BringsGems ? "Board/Icon_LuckyPack/Gems" : "Board/Icon_LuckyPack/Do") },
        ],
        MistKey = RichMist.Over,
        Lessons =
        {
            [TutorStep.Tip_PaidLand] = new(static () => ExLandC.HasAny ? LessonState.Over
                : DrawnObject.TotalDragonPower >= GlowForRichLand && !AutoPanelC.AreFirstDays ? LessonState.Ready : LessonState.Coming)
            {
                Then = static () => ExLandC.Instance.TryShowPremiumLandFogGoalInfoPanel(isGoalComplete: true, PremiumCurrencyPackDefinition.PremiumLand0),
            },
        },
        Purchases = ExLandC.Lands.Where(static land => land.LuckyBillingId > 0).ToDictionary(static land => land.LuckyBillingId, static _ => (Action<int, List<GoodsData>>)ExLandC.OnPaySuccess),
        NewDay = LuckyPackManager.Instance.Reset,
        EverySecond = ExLandC.OpenBoughtWhenSeen,
        PlaceReady = ExLandC.TrackWhatIsOffered,
        GlowGrown = static () => RichMist.ShowWhatIsInReach().Forget(),
        Offers = [new("lucky day", static () => LuckyPackManager.Instance.WhyClosed, LuckyPackManager.Instance.TryOpenPanel)],
        Tools =
        [
            new("a lucky day", LuckyPackManager.Instance.BeginNow),
            new("a lucky day with all rich land", static () =>
            {
                foreach (var land in ExLandC.Lands) ShopSaveManager.TryBuyLand(land.SaveId);
                LuckyPackManager.Instance.BeginNow();
            }),
            new("rich land: what it costs", static () =>
            {
                if (Array.Find(ExLandC.Lands, static land => !ExLandC.Instance.LandIsUnlock(land.SaveId)) is { } land) LandPreview.MistOver(land).Alive()?.Tapped();
            }),
        ],
        Gallery =
        [
            new("UIPanel_PremiumLandInfo", static () => UIManager.Show(new UIPanelData_PremiumLand(PremiumCurrencyPackDefinition.PremiumLand2, isGoalComplete: true))),
            new("UIPanel_LuckyPack", static () =>
            {
                DrawnObject.TotalDragonPower = 50;
                LuckyPackManager.Instance.BeginNow();
            }),
        ],
    };
}
