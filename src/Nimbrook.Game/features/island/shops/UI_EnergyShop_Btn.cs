using System.Globalization;

namespace Nimbrook;

/// <summary>What the shop for vigour counts. Its day begins when the player comes to the island, and not at midnight under his eyes.</summary>
public static class UI_EnergyShop_Btn
{
    public const int Helping = 100;
    const int CoinsForFirst = 1000, GemsPerStep = 30, LastStep = 7;

    public static readonly TimeSpan RefreshEnergyShopTime = new(23, 50, 0), PauseOfVideos = TimeSpan.FromMinutes(30);

    public static int VideoReward => Remote("count");
    public static int VideoTimesLeftToday { get => LocalSaveManager.GetInt(Consts.IES_VideoTimes, Remote("times")); private set => LocalSaveManager.SetInt(Consts.IES_VideoTimes, value); }

    /// <summary>The very first helping costs nothing.</summary>
    static bool IsFirstFree => LocalSaveManager.GetInt(Consts.IES_FirstBuyEnergy, 0) == 0;

    /// <summary>When prices begin anew.</summary>
    public static DateTime nextRefreshTime =>
        long.TryParse(LocalSaveManager.GetString(Consts.IES_EnergyShopRefreshTime, ""), NumberStyles.None, CultureInfo.InvariantCulture, out long start)
            && start < TimeC.Cn.longTimeAfter_s
            ? TimeC.Cn.FromUnixTime(start) + RefreshEnergyShopTime
            : TimeC.Cn.Epoch;

    /// <summary>A time that lies further ahead than it can comes from a clock that was wrong then.</summary>
    static bool notBuyEnergy => nextRefreshTime <= TimeC.Cn.Now || nextRefreshTime - RefreshEnergyShopTime > TimeC.Cn.Now.AddDays(1);

    /// <summary>Helpings since the prices began.</summary>
    static int CostEnergyCount => notBuyEnergy ? 0 : LocalSaveManager.GetInt(Consts.IES_EnergyBuyTimes, 0);

    public static (CurrencyID Currency, int Amount) Price => IsFirstFree ? (CurrencyID.Emblems, 0)
        : CostEnergyCount is > 0 and var step ? (CurrencyID.Premium, Math.Min(step, LastStep) * GemsPerStep)
        : (CurrencyID.Emblems, CoinsForFirst);

    /// <param name="seen">The price that the player has agreed to; another one by now buys nothing.</param>
    public static TradeResult Buy((CurrencyID Currency, int Amount) seen) => Trade.Buy(seen.Currency, seen.Amount, [], RewardFromType.DemonIsland, () =>
    {
        if (seen != Price) return false;

        CountHelping();
        Give(Helping, IslandEnergySourceFrom.Billing);
        if (seen.Currency == CurrencyID.Premium) LocalDB.UpdateGemSpendInOneDay(GemSpendTo.IslandEnergyShop, seen.Amount);
        return true;
    });

    static void CountHelping()
    {
        if (IsFirstFree)
        {
            LocalSaveManager.SetInt(Consts.IES_FirstBuyEnergy, 1);
            return;
        }
        int before = CostEnergyCount;
        if (notBuyEnergy) LocalSaveManager.SetString(Consts.IES_EnergyShopRefreshTime, TimeC.Cn.GetEpochTimestampFromNow().ToString(CultureInfo.InvariantCulture));
        LocalSaveManager.SetInt(Consts.IES_EnergyBuyTimes, before + 1);
    }

    /// <summary>Also above what comes back by itself.</summary>
    public static void Give(int vigour, IslandEnergySourceFrom from)
    {
        Currencies.Credit(CurrencyID.IslandEnergy, vigour, forceAdd: true, "");
        LocalDB.UpdateIslandEnergySourceInOneDay(from, vigour);
    }

    /// <param name="shown">Afterwards.</param>
    public static void Watch(Action shown)
    {
        QmAnalyticsHelper.SendPlain("potion_video", ("click", 1));
        AdManager.PlayAd_WithInterval(AdManager.ADTag.Default, Consts.IES_EnergyShopVideoID, PauseOfVideos, () =>
        {
            OfferClaim.Run(static () =>
            {
                VideoTimesLeftToday--;
                Give(VideoReward, IslandEnergySourceFrom.ADReward);
            });
            QmAnalyticsHelper.SendPlain("potion_video", ("success", 1));
            shown();
        });
    }

    /// <summary>On arrival, before the visit is noted.</summary>
    public static void CheckStats()
    {
        if (!LocalDB.IsIslandNewDay()) return;

        App.Settings.Transaction(() =>
        {
            VideoTimesLeftToday = Remote("times");
            LocalSaveManager.SetInt(Consts.IES_EnergyBuyTimes, 0);
            IslandLuckyDraw.BeginDay();
        });
    }

    static int Remote(string name) => RemoteConfigData.Number(RemoteConfigKey.island_energyshop, name, 0);

    /// <summary>Nothing disturbs a lesson, but for the one that leads here.</summary>
    public static void Event_Click()
    {
        var lessons = UI_TutorManager.Instance;
        if (!lessons.IsTutoring() || lessons.IsTutoring(TutorStep.Tip_DemonIsland_EnergyShop)) UIManager.Instance.OpenUIPanel(Consts.UIPanel_EnergyShop, UILayer.Popup);
        else UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DemonIsland/GameTeachTips"));
    }
}
