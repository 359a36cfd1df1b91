namespace Nimbrook;

public sealed class GiftChestOrbConfig
{
    public string reward = "", percent = "";
    public int keepTime, billingID;                             // seconds
}

/// <summary>A ball full of dew for hushed land. What it holds and costs, and how long it stays, is configured.</summary>
public sealed class Element_GiftChestOrb : LandOffer
{
    const int UsualSeconds = 2 * 60 * 60, NotSold = -1;

    static readonly PackConfig<GiftChestOrbConfig> config = new(nameof(GiftChestOrbConfig));

    public override int BillingID => config.Value?.billingID ?? NotSold;
    public override TimeSpan KeepingTime => TimeSpan.FromSeconds(config.Value?.keepTime ?? UsualSeconds);
    public override List<GoodsData> Goods => GoodsData.GetGoodsData(config.Value?.reward);
    public static BillingData[] ForSale => config.Value is { } sold ? [new(sold.billingID, GoodsData.GetGoodsData(sold.reward))] : [];
    public static string Percent => config.Value?.percent ?? "";

    protected override string Panel => Consts.UIPanel_GiftChestOrb;
    protected override string Page => "LandChestGiftOrb";
    protected override string TimeKey => "ChestEndTime" + drawnObject.m_guidString;
    protected override TimeSpan StoredBeforeEnd => TimeSpan.Zero;       // so that a changed setting moves no end

    protected override void Open(QmAnalyticsHelper.ActionType action)
    {
        if (config.Value != null) base.Open(action);
        else Log.Error("Nothing says what the ball with dew holds.");
    }
}
