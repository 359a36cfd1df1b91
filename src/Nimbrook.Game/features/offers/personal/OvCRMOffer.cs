using System.Globalization;

namespace Nimbrook;

/// <summary>Something that Odda has put aside for this player alone. The services say what; its words hang on its type.</summary>
public sealed class OvCRMOffer
{
    public string Id { get; set; } = "";
    public string OfferType { get; set; } = "";
    public string Goods { get; set; } = "";             // empty: land
    public int Price { get; set; }                      // in gems; 0: for money, under the billing id
    public int BillingId { get; set; }
    public float Savings { get; set; }                  // 0.25: a quarter less than elsewhere
    public string ImageLink { get; set; } = "";
    public int Hours { get; set; }
    public string Ends { get; set; } = "";              // counted from when the player could see it first

    public bool IsGemPurchase => BillingId == 0;
    public List<GoodsData> OfferedItems => GoodsData.GetGoodsData(Goods);
    public DateTime EndTime => TimeC.Helper.ParseTime(Ends, Consts.TimeFormat_second);

    public string GetLocalizedName => LanguageManager.GetText("Personal/" + OfferType);
    public string GetLocalizedDescription => LanguageManager.GetText($"Personal/{OfferType}/Says");

    public void Begin() => Ends = TimeC.Cn.Now.AddHours(Hours).ToString(Consts.TimeFormat_second, CultureInfo.InvariantCulture);

    /// <summary>Whole per cent; empty when it costs the same everywhere.</summary>
    public string SavingsText => Savings > 0 ? $"-{(int)(Savings * 100 + 0.001f)}%" : "";
}
