namespace Nimbrook;

public static partial class Features
{
    static Feature Moments() => new()
    {
        Tables = [new("offers of the moment", static () => Billing.OnPaySuccessAction += PaymentPackManager.Instance.BuySuccessCallBack)],
        Buttons =
        [
            HomeIcon(PanelType.SoulEgg, 84, "egg_6"), HomeIcon(PanelType.MergeChallenge, 85, "flower_5"), HomeIcon(PanelType.MergeChallengeRush, 86, "dew_4"), HomeIcon(PanelType.CommonEventEnd, 87, "elf_lantern_0"),
            RushIcon(PanelType.CommonEventRush, isFestival: false), RushIcon(PanelType.SpEventRush, isFestival: true),
        ],
        AutoPanels = [new(AutoPanelMoment.Event, 20, PaymentPackManager.Instance.WatchEventEnd)],
        Merged = MergeOffers.Consider,
        AllAsleep = PaymentPackManager.Instance.TryOpenPanelAuto_ElfWakeUp,
        GameReloaded = PaymentPackManager.Instance.ReloadGame,
        Offers =
        [
            Moment("merge challenge, first gift", PanelType.MergeChallenge), Moment("merge challenge, last day", PanelType.MergeChallengeRush), Moment("everybody sleeps", PanelType.ElfWakeUp),
            Moment("soul eggs", PanelType.SoulEgg), Moment("driftland, last day", PanelType.CommonEventRush), Moment("festival, last day", PanelType.SpEventRush),
            Moment("driftland gone", PanelType.CommonEventEnd),
            new("grown creature", static () => ResourcePack.WhyClosed, static () => ResourcePack.Open(MatchObjectDefinition.GetDefinition("Dragon_River_2_Root")!, isFive: false)),
            new("balloon", static () => Game.InAHomeArea ? null : "only at home", static () => Component_AirShop_Item.Launch("Life_Orb_5_Root", Globals.Vec2(CameraManager.ScreenCenterWorldCoords))),
        ],
        Gallery =
        [
            new("UIPanel_ResourcePack", static () => ResourcePack.Open(MatchObjectDefinition.GetDefinition("Dragon_River_2_Root")!, isFive: true)),
            new("UIPanel_PaymentPack", static () => PaymentPackManager.Instance.ShowNow(PanelType.ElfWakeUp)),
            new("UIPanel_AirBalloon_Diamond", static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_AirBalloon_Diamond, afferentData: new UIPanel_AirBalloon_DiamondData("Life_Orb_5_Root", null))),
        ],
    };

    static Offer Moment(string name, PanelType type) => new(name, () => PaymentPackManager.Instance.WhyClosed(type), () => PaymentPackManager.Instance.ShowNow(type));

    static HudButton HomeIcon(PanelType type, int order, string picture) =>
        Icon_BasePack.Of($"Icon_{type}", order, picture, () => PaymentPackManager.Instance.TryOpenPanel(type), () => PaymentPackManager.Instance.IsRunning(type),
        () => PaymentPackManager.Instance.GetEndTime(type), seen: () => PaymentPackManager.Instance.Track(type, QmAnalyticsHelper.ActionType.Show));

    /// <summary>On the driftland itself.</summary>
    static HudButton RushIcon(PanelType type, bool isFestival) => Icon_BasePack.Of($"Icon_{type}", 84, "icon_spark", () => PaymentPackManager.Instance.TryOpenPanel(type), static () => true,
        () => PaymentPackManager.Instance.GetEndTime(type),
        seen: () => PaymentPackManager.Instance.Track(type, QmAnalyticsHelper.ActionType.Show))
        with { Shows = _ => EventArea.Here?.IsFestival == isFestival && PaymentPackManager.Instance.IsRunning(type) };
}
