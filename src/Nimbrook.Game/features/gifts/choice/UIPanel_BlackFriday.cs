using System.Globalization;
using System.Text.RegularExpressions;

namespace Nimbrook;

/// <summary>The bundle of a festival, on a page that is dressed for it.</summary>
public sealed partial class UIPanel_BlackFriday : LimitedPackPage
{
    // from the template
    public Node InsertPoint = null!;
    public Label festival = null!, priceText = null!, textDesc = null!;
    public List<Node> questionMarkObjs = [];

    static UI_BlackFriday_Btn.BlackFridayRewardItem Sale => UI_BillingGroup_Btn.BlackFridayBtn.blackFridayRewardItem!;

    protected override LimitedPack Pack => Sale.Pack;
    protected override TimeSpan RemainingTime => Sale.endTime - TimeC.Cn.Now;

    /// <summary>Of the templates and texts, in the order of the festivals.</summary>
    static readonly string[] names =
    [
        "BlackFriday", "Halloween", "ThanksGiving", "Christmas", "NewYear", "CyberMonday", "Lover", "Patrick", "EasterDay",
        "Tulip", "Midsummer", "Birthday", "SchoolDays", "Oktoberfest", "DuanWu", "QiXi", "ZhongQiu",
    ];

    static string Name => names[(int)Sale.FestivalBg];
    public static string Title => LanguageManager.GetText("UI/FestivalCarnival/" + Name);

    public override void InitPanel()
    {
        base.InitPanel();
        UI_BillingGroup_Btn.BlackFridayBtn.NoteSeen();
        PrefabDB.Find("Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/" + Name)!.Create(InsertPoint);
        festival.Text = Title;
        if (UIGlobal.GetPaymentDataByBillingId(Pack.BillingId) == null && Sale.price != "") price.Text = Sale.price;       // a new product that the store does not tell of yet
        priceText.Text = Twice(price.Text);
        priceText.Node.IsOn = priceText.Text != price.Text;         // it is struck out
        textDesc.Text = LanguageManager.GetText(Sale.useGroup ? "UI/BlackFriday/Tips" : "UI/BlackFriday/Tips2");
        for (int i = 0; i < questionMarkObjs.Count; i++)
        {
            questionMarkObjs[i].IsOn = Sale.useGroup && i < Pack.Goods.Count && Pack.Goods[i].goodsType == GoodsType.Item;
            if (questionMarkObjs[i].IsOn) IconItems[i].Node.IsOn = false;
        }
    }

    /// <summary>What it would cost at other times, in the same currency.</summary>
    internal static string Twice(string price) => Number.Replace(price, static number =>
    {
        int decimals = number.Value.Length - 1 - number.Value.LastIndexOf('.');
        return (decimal.Parse(number.Value, CultureInfo.InvariantCulture) * 2).ToString("f" + (decimals < number.Value.Length ? decimals : 0), CultureInfo.InvariantCulture);
    });

    [GeneratedRegex(@"\d+(\.\d+)?")] static partial Regex Number { get; }

    public void Event_PreviewWindow() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_PrizePool, UILayer.PopupNear, ShowUIType.AddFirst, hideOpenUI: false);
}
