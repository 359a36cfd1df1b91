/*
 * Gathers figures about the player's camp, wallet, purchases and levels, and sends them with
 * events or as user properties. Camp takes its figures from the loaded board at home and otherwise
 * from the notes in LocalDB, so that an order can be reported from anywhere. The TrackBrevin
 * events here go through SendPlain, which adds whether the player has paid. TrackAppOpen writes
 * its text by hand and keeps its own count of starts in the local save.
 */
using Nimbrook;

namespace CorvaneGames.Nimbrook;

// How far the player is when something happens.
public static partial class QmAnalyticsHelper
{
    const string Starts = "rd_open_time";

    /// <summary>Of the camp, also while the player is away.</summary>
    static (int Power, int Score, int Land, int Coins, int Areas, int LeafLand) Camp
    {
        get
        {
            // On a visit the loaded board is not used, and the noted figures serve as they do
            // inside a level.
            if (Game.InAHomeArea && !Game.Visiting) return (DrawnObject.TotalDragonPower, Level.TryGetCampHighScore(), Level.TryGetCampHealLand(), CoinStock, Game.Instance.CurrentLevel!.FreeAreas, 0);

            int[] noted = LocalDB.GetHomeDataBeforeEnterLevel();
            // The wallet is read now and added to noted[3], so the note must not already contain
            // it. Six entries are needed.
            return (noted[0], noted[1], noted[2], Currencies.Emblems + noted[3], noted[4], noted[5]);
        }
    }

    static int CoinStock => Currencies.Emblems + XUtils.Tools.GetMapCoinValue();

    /// <summary>The level that the player could play next, or the last one when he has won them all.</summary>
    static int HighestPlayableLevel => LevelManager.Instance.GetUnlockLevelData() is var open ? Math.Min(open.maxCanPlayLevelIndex, open.maxUnlockLevelIndex) : 0;

    public static void TrackBrevinEventUnlockFogArea()
    {
        if (Game.InAHomeArea) SendPlain("unlock_area", ("area", Game.Instance.CurrentLevel!.FreeAreas));
    }

    /// <summary>Only the highest one reached, once.</summary>
    public static void TrackGlow(int glow)
    {
        // The steps must stay in rising order, as the last match wins: a glow of 75 gives 50.
        // Below 10 nothing matches, FindLast returns 0 and no event is sent. A jump from 15 to 120
        // reports 100 and leaves out 20 and 50.
        int reached = Array.FindLast([10, 20, 50, 100, 200], least => glow >= least);
        if (reached > 0) FirebaseTrackEventOnlyOnce($"user_elfpower_{reached}");
    }

    public static void TrackBrevinEventUnlockLevel(int maxLevelCount) => SendPlain("unlock_level", ("level", maxLevelCount));

    public static void TrackBrevinEventAfterPurchase(string googleBillingId)
    {
        // Kept in a local because each read of Camp gathers its figures anew; so all fields come
        // from one reading.
        var camp = Camp;
        // The purchase figures are sent as they stand now, so this order is in them only if it was
        // recorded before the call. A login day count of 1 is sent as day 0.
        SendPlain("order_userdata", ("purchase_times", InnerMetrics.NumPurchasesMade), ("purchase_id", googleBillingId), ("purchase_value", InnerMetrics.TotalPurchasePrice),
            ("purchase_day", LocalDB.GetLoginDayCount() - 1), ("level", HighestPlayableLevel), ("elf_power", camp.Power), ("garden_score", camp.Score), ("garden_land", camp.Land),
            ("coin", camp.Coins), ("gems", Currencies.Premium), ("unlock_area", camp.Areas), ("purchase_setting", Game.CurrentLevelID));
    }

    /// <summary>Also where there is no board: orders arrive at any time.</summary>
    public static void TrackBrevinEventPlayerFirstPurchase()
    {
        SendPlain("first_purchase");
        SendPlain("first_purchase_level", ("level", HighestPlayableLevel));
        // The two events above need no board. Those below read CurrentLevel and Board.Instance, so
        // they wait behind this check.
        if (!Game.InLevelOrHome) return;

        // In a level that is not a home the score is sent as 0, while the land pieces are still
        // those of the current board.
        SendPlain("first_purchase_score", ("score", Game.Instance.CurrentLevel is { IsHomeLevel: true } home ? home.Points : 0));
        SendPlain("first_purchase_landpiece", ("piece", Board.Instance.LivingCells.Count));
    }

    public static void TrackBrevinEventPlayerCoinStock() => SendPlain("coin_storage_num", ("num", CoinStock));

    public static void TrackBrevinEventGardenWonder()
    {
        var wonders = XUtils.Tools.GetDrawnObjectsByCategoryID(CategoryID.Wonders, OwnedOnly: true) ?? [];
        // Two of prefab A and one of B give "A;2/B;1". Commas would not do here, because SendPlain
        // joins keys and values with them and does not replace those inside a value.
        string list = string.Join('/', wonders.GroupBy(static wonder => wonder.GetPrefabName).Select(static kind => $"{kind.Key};{kind.Count()}"));
        if (list != "") SendPlain("wonder_number", ("wonder", list));
    }

    public static void TrackAppOpen()
    {
        if (GameCfgC.GetAppId() != AppId.Official) return;

        LocalDB.NoteFirstLogin();
        // The first start counts as 1. The new number is stored before the event goes out.
        int starts = LocalSaveManager.GetInt(Starts, 0) + 1;
        LocalSaveManager.SetInt(Starts, starts);
        TrackEvent("app_open", $"times,{starts},revenue,{TextOf(InnerMetrics.TotalPurchasePrice)},value,{InnerMetrics.NumPurchasesMade},ep_now,1");
    }

    /// <summary>Each time the camp has loaded.</summary>
    public static void OnEnterCampSetUserPropertys()
    {
        float paid = InnerMetrics.TotalPurchasePrice;
        SetUserProperty("unlock_levels", TextOf(LevelManager.TryGetUnLockMaxLevel()));
        SetUserProperty("gems", TextOf(Currencies.Premium));
        SetUserProperty("all_pay_num", TextOf(InnerMetrics.NumPurchasesMade));
        SetUserProperty("all_payment", Money(paid));
        // Without purchases the average is 0, which avoids a division by zero. An amount of 1234.5
        // is written as "1,234.50" in any language of the device.
        SetUserProperty("avg_order_price", Money(InnerMetrics.NumPurchasesMade > 0 ? paid / InnerMetrics.NumPurchasesMade : 0));

        static string Money(float amount) => amount.ToString("N2", System.Globalization.CultureInfo.InvariantCulture);
    }
}
