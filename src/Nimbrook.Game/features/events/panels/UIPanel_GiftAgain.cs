namespace Nimbrook;

/// <summary>A gift of a driftland that was taken already, once more.</summary>
public sealed class UIPanel_GiftAgain : PopupUIBase
{
    sealed class Gift(EventArea area, int step, Action changed) : PopupUIBaseData
    {
        public readonly EventArea Area = area;
        public readonly int Step = step;
        public readonly Action Changed = changed;
    }

    // From the template.
    public UICommonIconItem iconItem = null!;
    public Label gemPriceTxt = null!, videoGemReduceTxt = null!, videoCountDownTxt = null!;
    public Node buyBtn = null!, freeBtn = null!, videoBtn = null!, videoTimeBtn = null!;

    Gift gift = null!;
    int shownSecond = -1;

    ScoreRewardTrack Track => gift.Area.Track;

    /// <param name="changed">It was bought, or has become cheaper.</param>
    internal static void Open(EventArea area, int step, Action changed) => UIManager.Instance.OpenUIPanel(Consts.UIPanel_GiftAgain, hideOpenUI: false, afferentData: new Gift(area, step, changed));

    public override void InitPanel() => InitAsPopup();

    public override void InitFromAfferentData(PopupUIBaseData data) => gift = (Gift)data;

    public override void OnRefresh()
    {
        var goods = Track.GiftAgain(gift.Step);
        iconItem.InitIconAsync(goods.goodsName, goods.goodsCount);
        videoGemReduceTxt.Text = $"-{ScoreRewardTrack.VIDEO_GEM_REDUCE}";
        ShowPrice();
        if (videoBtn.IsOn) QmAnalyticsHelper.FirebaseTrackEvent("remains_point_double_show");
    }

    protected override void OnFrame()
    {
        if (!IsInit || shownSecond == (int)Time.RealNow) return;

        shownSecond = (int)Time.RealNow;
        ShowPrice();
    }

    void ShowPrice()
    {
        if (!Track.HasAgain(gift.Step)) { ClickCloseBtnEvent(); return; }       // the land has drifted on

        int price = Track.PriceAgain(gift.Step), wait = Track.SecondsToFilm(gift.Step);
        (buyBtn.IsOn, freeBtn.IsOn) = (price > 0, price == 0);
        gemPriceTxt.Text = $"{price}";
        Currencies.MarkPrice(gemPriceTxt, Currencies.CanAfford(CurrencyID.Premium, price));
        videoBtn.IsOn = price > 0 && wait == 0 && AdManager.CanShowAD();
        videoTimeBtn.IsOn = price > 0 && wait > 0;
        videoCountDownTxt.Text = UIGlobal.GetFormatTime(wait);
    }

    public void OnBuy()
    {
        var (changed, result) = (gift.Changed, Track.BuyAgain(gift.Step));
        if (result == TradeResult.TooDear) { Currencies.ShowNotEnoughPremiumCurrency(); return; }

        ClickCloseBtnEvent();
        if (result != TradeResult.Done) return;

        AudioPlayer.PlaySound("lotto_common");
        changed();
    }

    public void OnWatchVideo()
    {
        QmAnalyticsHelper.FirebaseTrackEvent("remains_point_double_click");
        var watched = gift;
        AdManager.PlayAd(AdManager.ADTag.Default, () =>
        {
            if (!watched.Area.Track.HasAgain(watched.Step)) return;

            watched.Area.Track.CountFilm(watched.Step);
            QmAnalyticsHelper.FirebaseTrackEvent("remains_point_double_success");
            watched.Changed();
            if (!IsDestroyed) ShowPrice();
        });
    }
}
