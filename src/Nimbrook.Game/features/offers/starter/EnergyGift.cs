using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>Work without a break, in three sizes, for a few hours after the last of it has run out.</summary>
public static class EnergyGift
{
    const string LastDay = "EG_Day", LongAgo = "19010101000000", Duration = "time";

    public static readonly int[] BillingIds = [Billing.EnergyGiftBillindID1, Billing.EnergyGiftBillindID2, Billing.EnergyGiftBillindID3];

    static bool worked;                                     // without a break, a second ago

    static string Today => TimeC.Cn.Now.ToString(Consts.TimeFormat_Day, CultureInfo.InvariantCulture);
    static JsonObject? Settings => RemoteConfigData.Of(RemoteConfigKey.elf_life_shop);
    static int Seconds => int.TryParse(Settings?[Duration]?.ToString(), CultureInfo.InvariantCulture, out int seconds) ? seconds : 0;

    /// <summary>What each size holds, the smallest first.</summary>
    public static List<List<GoodsData>> RewardGroups =>
        [.. (Settings ?? [])
            .Where(static entry => entry.Key != Duration)
            .Select(static entry => RewardItemSystem.ParseRewardGroup(entry.Value?.ToString(), GroupLibUseType.EnergyGift))
            .OfType<RewardItemSystem.RewardGroup>()
            .Select(static group => group.groupData.ConvertAll(static reward => reward.ToGoods()))];

    internal static DateTime Ends => LocalSaveManager.GetTime(Consts.EG_LastTime).AddSeconds(Seconds);

    internal static string? WhyClosed => GameCfgC.IsBlockPayment() ? "payments are off"
        : Seconds <= 0 || RewardGroups.Count != BillingIds.Length ? "not in the settings"
        : !LevelDataManager.Level1EverCompleted ? "before the first islet"
        : TimeC.Helper.IsOver(Ends, TimeSpan.FromSeconds(Seconds)) ? "nobody began it"
        : null;
    public static bool IsOpen => WhyClosed == null;

    /// <summary>Once a day at most. Whoever is away finds it when he comes home.</summary>
    public static void BeginAfterWork()
    {
        bool works = LocalDB.LimitlessTimeLeft > TimeSpan.Zero;
        if (!works && !Game.InHomeCampArea) return;

        if (worked && !works && !GlobalPackManager.IsNewcomer && LocalSaveManager.GetString(LastDay, "") != Today) ActivePopupCheck();
        worked = works;
    }

    public static void ActivePopupCheck()
    {
        LocalSaveManager.SetString(LastDay, Today);
        LocalSaveManager.SetTime(Consts.EG_LastTime, TimeC.Cn.Now);
    }

    public static void Open() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_EnergyGift);

    /// <summary>Whatever size it was.</summary>
    public static void BuySucceedCallBack(int billingId, List<GoodsData> goods) => LocalSaveManager.SetString(Consts.EG_LastTime, LongAgo);
}
