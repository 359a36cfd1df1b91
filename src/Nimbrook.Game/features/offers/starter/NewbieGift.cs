using System.Globalization;

namespace Nimbrook;

/// <summary>The starter pack in a basket, until the end of the second day or the first purchase.</summary>
public static class NewbieGift
{
    const int Days = 2;
    const int FewIslets = 3;                                // whoever has won more is no longer new

    static PremiumCurrencyPackDefinition? Pack => PremiumCurrencyPackDefinition.GetBundlePackDefinition(PremiumCurrencyPackDefinition.StarterPackSaveId);
    internal static DateTime Ends => TimeC.Helper.ParseTime(LocalSaveManager.GetString(Consts.NG_Time, ""), Consts.TimeFormat_Day).AddDays(Days);

    internal static string? WhyClosed => GameCfgC.IsBlockPayment() ? "payments are off"
        : Pack == null ? "there is no such pack"
        : InnerMetrics.NumPurchasesMade > 0 ? "something was bought"
        : TimeC.Helper.IsOver(Ends, TimeSpan.FromDays(Days)) ? "nobody began it"
        : null;
    public static bool IsOpen => WhyClosed == null;

    /// <summary>When somebody new comes home from his first islet. Its time stays, also when the pack was bought, so that it comes once.</summary>
    public static void BeginAtHome()
    {
        if (Game.InHomeCampArea && LevelDataManager.Level1EverCompleted && LevelDataManager.GetNumLevelsWon() <= FewIslets && !LocalSaveManager.HasKey(Consts.NG_Time)) ActivePopupCheck();
    }

    /// <summary>From today on.</summary>
    public static void ActivePopupCheck() => LocalSaveManager.SetString(Consts.NG_Time, TimeC.Cn.Now.ToString(Consts.TimeFormat_Day, CultureInfo.InvariantCulture));

    public static void Open()
    {
        if (!IsOpen || Pack is not { } pack) return;

        List<GoodsData> goods = [.. pack.BundleItems.Select(static item => new GoodsData(item.BundleItemID, item.Amount))];
        if (pack.NumberOfGems > 0) goods.Insert(0, new("gems", pack.NumberOfGems));
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_NewbieGIft, UILayer.Popup, afferentData: new UIPanel_CommonPackData
        {
            BillingInfo = new(pack.BillingId), Shows = goods, Title = LanguageManager.GetText(pack.PackNameKey), Body = CnConst.Common.SpOffPackBody1, EndTime = Ends,
        });
    }
}
