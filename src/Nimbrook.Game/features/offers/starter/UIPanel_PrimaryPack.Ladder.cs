namespace Nimbrook;

// Six packs, one after the other. From the third on, two smaller ones take turns with the one of the step.
public sealed partial class UIPanel_PrimaryPack
{
    const int Steps = 6, FirstWithSmallOnes = 2;
    const string PageName = "PrimaryPack";
    public const string ButtonName = "PrimaryPackBtn";
    static readonly string[] heaps = ["gems_handful", "gems_pouch", "gems_bucket", "gems_barrel", "gems_cart", "gems_casket"];
    static readonly string[] heapsOnLand = ["PremiumPack_Tiny", "PremiumPack_Handful", "PremiumPack_Small", "PremiumPack_Medium", PrefabDB.kPrefabName_Vexa_PremiumCauldron, "PremiumPack_VeryLarge"];
    static readonly TimeSpan timeOfStep = TimeSpan.FromDays(3), timeOfSmallOne = TimeSpan.FromDays(1);

    /// <param name="Worth">How much more than for the same money elsewhere, in per cent.</param>
    /// <param name="ForDryLand">In place of the goods while the camp has more dry land than that, counted in light it still needs.</param>
    internal sealed record LadderPack(int BillingId, string Title, int Worth, string Goods, string ForDryLand = "", float DryLand = 0)
    {
        public List<GoodsData> GetGoods() => GoodsData.GetGoodsData(ForDryLand != "" && LightNeeded > DryLand ? ForDryLand : Goods);
    }

    /// <summary>By step; the small ones behind that of the step.</summary>
    static readonly LadderPack[][] ladder =
    [
        [new(401, "UI/Primary Pack/PackName1", 900, "gems,100;Dreamflower_5,3;Mystery_Egg_1,3")],
        [new(402, "UI/Primary Pack/PackName2", 900, "gems,500;Dreamflower_7,3;Mystery_Egg_1,10")],
        [
            new(403, "UI/Primary Pack/PackName3", 1400, "gems,1000;LifeTree_2,3;Mystery_Egg_2_Nest,8"),
            new(407, "UI/Pack/Limited Pack", 500, "gems,200;Mystery_Egg_1_Nest,4", "gems,200;Life_Orb_5_Root,10", 15000),
            new(408, "UI/Pack/Limited Pack", 600, "gems,80;Mystery_Egg_1_Nest,2", "gems,80;Life_Orb_5_Root,3", 3000),
        ],
        [
            new(404, "UI/Primary Pack/PackName4", 1400, "gems,2000;LifeTree_4,3;Mystery_Egg_2_Nest,10"),
            new(409, "UI/Pack/Limited Pack", 500, "gems,400;Mystery_Egg_1_Nest,8", "gems,400;Life_Orb_5_Root,20", 40000),
            new(410, "UI/Pack/Limited Pack", 600, "gems,200;Mystery_Egg_1_Nest,5", "gems,200;Life_Orb_5_Root,10", 10000),
        ],
        [
            new(405, "UI/Primary Pack/PackName5", 1400, "gems,5000;LifeTree_6,3;Super_Egg,3"),
            new(411, "UI/Pack/Limited Pack", 600, "gems,800;Mystery_Egg_2_Nest,16", "gems,800;Life_Orb_6_Root,20", 500000),
            new(412, "UI/Pack/Limited Pack", 700, "gems,400;Mystery_Egg_2_Nest,9", "gems,400;Life_Orb_6_Root,10", 100000),
        ],
        [
            new(406, "UI/Primary Pack/PackName6", 1400, "gems,10000;LifeTree_8,3;Mystery_Egg_SuperNest,2;Super_Egg,3"),
            new(413, "UI/Pack/Limited Pack", 600, "gems,2000;Mystery_Egg_MegaNest,5", "gems,2000;Life_Orb_8_Root,30", 4000000),
            new(414, "UI/Pack/Limited Pack", 700, "gems,800;Mystery_Egg_MegaNest,3", "gems,800;Life_Orb_8_Root,12", 1400000),
        ],
    ];

    internal static IEnumerable<LadderPack> AllPacks => ladder.SelectMany(static step => step);

    /// <summary>How many steps were bought.</summary>
    internal static int Progress => LocalSaveManager.GetInt(Consts.PP_Progress, 0);

    /// <summary>0: the pack of the step. 1, 2: a small one.</summary>
    static int BuyType => LocalSaveManager.GetInt(Consts.PP_LastType, 0);

    static DateTime TurnBegan => LocalSaveManager.GetTime(Consts.PP_LastPop);
    static float LightNeeded => Board.Exists ? Board.Instance.DeadCells.Sum(static cell => cell.DeathComponent.Alive()?.LightNeeded ?? 0) : 0;

    /// <summary>Where it costs days of play, a small camp sees it, too: it is what one can save for.</summary>
    internal static string? WhyClosed => WhyNoTurns ?? (UIGlobal.IsForEvenings(Current!.BillingId) || ShopSaveManager.FitsCamp(Current.BillingId) ? null : "for a larger camp");
    public static bool IsOpen => WhyClosed == null;

    static string? WhyNoTurns => GameCfgC.IsBlockPayment() || GameLoginC.TestBilling ? "payments are off"
        : UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_AllAsleep) ? "before the lesson about sleep"
        : Progress >= Steps ? "all bought"
        : null;

    /// <summary>What the ladder sells now. Null when it is finished.</summary>
    internal static LadderPack? Current => Progress is >= 0 and < Steps and var step ? ladder[step].ElementAtOrDefault(BuyType) ?? ladder[step][0] : null;

    /// <summary>Only the small ones go by themselves.</summary>
    static DateTime TurnEnds => Progress >= FirstWithSmallOnes && BuyType > 0 ? TurnBegan + timeOfSmallOne : DateTime.MaxValue;

    /// <summary>The same pack among all that the gem page sells.</summary>
    internal static PremiumCurrencyPackDefinition? Card
    {
        get
        {
            if (!IsOpen || Current is not { } pack) return null;

            var goods = pack.GetGoods();
            return new()
            {
                SaveID = PageName, OrrinID = $"{pack.BillingId}", PackNameKey = pack.Title, IconPrefab = heapsOnLand[Progress], Tags = [Consts.PremiumShop_Tag_PrimaryPack],
                Cost = (float)UIGlobal.YuanFor(pack.BillingId),
                NumberOfGems = goods.Where(static item => item.goodsType == GoodsType.Premium).Sum(static item => item.goodsCount),
                BundleItems = [.. goods.Where(static item => item.goodsType != GoodsType.Premium).Select(static item => new BundleItem(item.goodsName, item.goodsCount))],
            };
        }
    }

    // What the button shows: on his first days something tiny for who has never bought anything.
    static bool IsTinyDay => GlobalPackManager.Instance.TinyPackOfToday > 0;
    internal static string ButtonIcon => IsTinyDay ? "icon_gift" : heaps[Math.Min(Progress, Steps - 1)];
    internal static string ButtonTitle => GlobalPackManager.Instance.TinyPackOfToday switch
    {
        GlobalPackManager.TinyPackOfFirstDay => "Fixed/Common/SpOffPackTitle1",
        GlobalPackManager.TinyPackOfSecondDay => "Fixed/Common/SpOffPackTitle2",
        _ => Current?.Title ?? $"Board/{ButtonName}",
    };
    internal static DateTime ButtonEnds => IsTinyDay ? TimeC.Cn.Now.Date.AddDays(1) : TurnEnds;

    /// <summary>Each second in the camp: when a pack has had its time, the next one of the step takes its place.</summary>
    internal static void TakeTurns()
    {
        if (!Game.InAHomeArea || WhyNoTurns != null) return;
        if (!LocalSaveManager.HasKey(Consts.PP_LastPop)) Turn(0);
        if (Progress == 0 && InnerMetrics.NumPurchasesMade > 0) LocalSaveManager.SetInt(Consts.PP_Progress, 1);
        if (Progress >= FirstWithSmallOnes && (TimeC.Cn.Now - TurnBegan).Duration() > (BuyType == 0 ? timeOfStep : timeOfSmallOne)) Turn((BuyType + 1) % 3);
    }

    static void Turn(int type)
    {
        App.Settings.Transaction(() =>
        {
            LocalSaveManager.SetInt(Consts.PP_LastType, type);
            LocalSaveManager.SetTime(Consts.PP_LastPop, TimeC.Cn.Now);
        });
    }

    /// <summary>The small ones leave the player on his step. An order that comes late takes no step back.</summary>
    public static void BuySucceedCallBack(int billingId, List<GoodsData> goods)
    {
        int step = Array.FindIndex(ladder, packs => Array.Exists(packs, pack => pack.BillingId == billingId));
        LocalSaveManager.SetInt(Consts.PP_Progress, Math.Max(Progress, ladder[step][0].BillingId == billingId ? step + 1 : step));
        Turn(0);
    }

    internal static void TrackButton()
    {
        if (Current is { } pack) BasePackManager.Track(PageName, QmAnalyticsHelper.ActionType.Show, pack.BillingId);
    }

    public static void Open()
    {
        if (!IsOpen) return;

        if (Progress == 0 && InnerMetrics.NumPurchasesMade > 0) LocalSaveManager.SetInt(Consts.PP_Progress, 2);
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_PrimaryPack, UILayer.Popup);
        BasePackManager.Track(PageName, QmAnalyticsHelper.ActionType.Open, Current!.BillingId);
    }
}
