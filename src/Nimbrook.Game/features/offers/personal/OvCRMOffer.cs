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

    /// <summary>The same on its line in the list as in its own window. Where the shop has no prices nothing is cheaper, either.</summary>
    public void Show(Label name, Label price, Node gem, Label savings)
    {
        name.Text = GetLocalizedName;
        gem.IsOn = IsGemPurchase;
        if (IsGemPurchase) price.Text = $"{Price}";
        else price.ShowPrice(BillingId);
        savings.Text = LanguageManager.Percent($"-{(int)(Savings * 100 + 0.001f)}%");
        savings.Node.Parent!.IsOn = Savings > 0 && price.Text.Any(char.IsDigit);
    }
}
