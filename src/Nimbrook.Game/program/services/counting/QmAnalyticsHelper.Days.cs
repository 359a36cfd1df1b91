/*
 * Counts in the save what the player does, and sends the sums when the game is started on a new
 * day. The Update methods and Stop raise the counts through Add; UpdateNewDayStatus, called again
 * and again but working once per run, sends them and sets them back through Take or through
 * LocalDB. What needs the camp is put off: a flag is left for ElfTrackEvent, which waits until the
 * player is there.
 */
using Nimbrook;

namespace CorvaneGames.Nimbrook;

// What the player did on the day before, told when he comes on another one. What was told begins anew.
public static partial class QmAnalyticsHelper
{
    /// <summary>
    /// Spent is only the front of a key. The currency is joined to it both where it is counted and
    /// where it is read, and the two must stay alike or the count is not found.
    /// </summary>
    const string Spent = "EconSpend", ChestsGot = "GetChestCount", Key_OpenChestOneDay = "OpenChestOneDay";

    /// <summary>Of "shop1", "shop2", …: what the gems went for.</summary>
    static readonly (string Key, GemSpendTo For)[] gemsWentTo =
    [
        ("shop1", GemSpendTo.TimeShop), ("shop2", GemSpendTo.EggShop), ("shop3", GemSpendTo.BuildShop), ("shop4", GemSpendTo.SpecialShop), ("map1", GemSpendTo.GemBox),
        ("map2", GemSpendTo.GemBottle), ("map3", GemSpendTo.UpgradeBuilding), ("map4", GemSpendTo.SkipMapGoal), ("chestspeedup", GemSpendTo.VictoryBox), ("level1", GemSpendTo.LevelShop),
        ("level2", GemSpendTo.LevelRevive), ("level3", GemSpendTo.LevelDoubleReward), ("level4", GemSpendTo.BringHomeReward), ("level5", GemSpendTo.BuyEnergy), ("wakeelf", GemSpendTo.WakeElf),
        ("sign", GemSpendTo.Reissue), ("land4", GemSpendTo.GemLand), ("babycloth", GemSpendTo.BabyCloth), ("3in1", GemSpendTo.Auto321), ("elfbook", GemSpendTo.ElfBookEgg),
        ("battlepass_level", GemSpendTo.SkipBattlePassLevel), ("remains_gems", GemSpendTo.EventAllGemSpend), ("gems_battlepass_replenish", GemSpendTo.MiniBattlePassReclaim),
        ("gems_shop", GemSpendTo.DiamondShop), ("battlepass_replenish", GemSpendTo.BPReclaimGem), ("dailytrade_replenish", GemSpendTo.DailyQuestReclaimGem), ("map5", GemSpendTo.FestivalGem),
        ("festival_remains_gems", GemSpendTo.MapleBuildSpeedUp), ("gems_forest", GemSpendTo.ForestGem), ("gems_elfbox", GemSpendTo.ElfBox),
    ];

    /// <summary>
    /// Left the key in the event, right the key in the save.
    /// </summary>
    static readonly (string Key, string Stored)[] luxuryChest =
    [
        ("show_deluxe_chest", Consts.DeluxeChest_Show),
        ("click_deluxe_chest", Consts.DeluxeChest_Click),
        ("click_deluxe_chest_smallpack", Consts.DeluxeChest_SmallClick),
        ("click_deluxe_chest_bigpack", Consts.DeluxeChest_BigClick),
        ("purchase_deluxe_chest_smallpack", Consts.DeluxeChest_SmallBuy), ("purchase_deluxe_chest_bigpack", Consts.DeluxeChest_BigBuy),
    ];

    /// <summary>
    /// Not saved, so it holds for one run of the program only.
    /// </summary>
    static bool newDayStatusTracked;
    static bool tellsOfElves;                               // as soon as the player is in the camp

    public static void UpdateEconSpend(CurrencyID currency, int count) => Add(Spent + currency, count);
    public static void UpdateGetChestCount(int addNum) => Add(ChestsGot, addNum);
    public static void OpenChestBoxOneDayTrackEvent(int addNum) => Add(Key_OpenChestOneDay, addNum);

    /// <summary>Once in each run of the program, when the player is in his first place.</summary>
    public static void UpdateNewDayStatus()
    {
        if (newDayStatusTracked) return;

        // Set before anything is sent, so that an exception further on does not bring the same
        // events again a second later.
        newDayStatusTracked = true;
        SendPlain("login_completed", ("paidTotal", InnerMetrics.TotalPurchasePrice));
        // The login is told in each run; all that follows only on a new day.
        if (!LocalDB.isNewDay) return;

        tellsOfElves = true;
        Endings.Run(() =>
        {
            TellOfWallet();
            // Holds only stays that Stop has already added. Unlike the counts of the wallet it is
            // sent even when it is 0.
            SendPlain("level_time", ("time", Take(LevelSeconds)));
            TrackBrevinEventUserOneDayData();
            TrackBrevinEventEnergyUsedOneDay();
            TellOfFriends();
            TrackBrevinEventGemSourceOneDay();
            TrackBrevinEventGemSpendOneDay();
            TrackBrevinEventDeluxeChestOneDay();
            TrackBrevinEventElfShopSpendOneDay();
        });
    }

    static void TellOfWallet()
    {
        SendPlain("diamond_num", ("num", Currencies.Premium));
        (string, string)[] counts =
        [
            ("spend_diamond_num", Spent + CurrencyID.Premium),
            ("use_coin_num", Spent + CurrencyID.Emblems),
            ("use_ore_num", Spent + CurrencyID.Stone),
            ("get_chest_num", ChestsGot),
            ("open_chest_num", Key_OpenChestOneDay),
        ];
        // Take empties each count here, whether or not it is large enough to be sent.
        foreach (var (name, key) in counts)
            TrackBrevinEventIfHasValue(name, Take(key));
    }

    public static void TrackBrevinEventIfHasValue(string tag, int num)
    {
        if (num >= 1) SendPlain(tag, ("num", num));
    }

    static void TrackBrevinEventUserOneDayData()
    {
        // On the first login day there is no earlier day to tell of. The day sent counts from 0: a
        // login count of 2 gives day 0, and 5 gives day 3.
        if (LocalDB.GetLoginDayCount() >= 2)
        {
            var camp = Camp;
            SendPlain("day_userdata", ("day", LocalDB.GetLoginDayCount() - 2), ("level", HighestPlayableLevel), ("elf_power", camp.Power), ("garden_score", camp.Score),
                ("garden_land", camp.Land), ("coin", camp.Coins), ("cur_coin", Currencies.Emblems), ("cur_coin_cap", Currencies.GetCurrencyCaps(CurrencyID.Emblems)),
                ("gems", Currencies.Premium), ("purchase_value", LocalDB.GetTotalPayUsdInOneDay()), ("leafmap_land", camp.LeafLand));
        }
        // Stays after the sending, which reads this total. It stands outside the condition, so it
        // also runs on the first login day, when nothing is told.
        LocalDB.UpdateTotalPayUsdInOneDay(-LocalDB.maxIntNum, TimeC.Cn.Now);
    }

    static void TrackBrevinEventEnergyUsedOneDay()
    {
        // The condition guards only the telling; the update below it runs in either case.
        if (LocalDB.GetDayCountAfterFirstLogin() > 0) SendPlain("level_energy", ("use", LocalDB.GetEnergyUsedInOneDay()), ("energy", Currencies.Energy));
        LocalDB.UpdateEnergyUsedInOneDay(-LocalDB.maxIntNum);
    }

    static partial void TellOfFriends();

    static void TrackBrevinEventGemSourceOneDay()
    {
        SendPlain(
            "gems_source", ("source1", LocalDB.GetGemSourceInOneDay(GemSourceFrom.Billing)), ("source2", LocalDB.GetGemSourceInOneDay(GemSourceFrom.Reward)),
            ("source3", LocalDB.GetGemSourceInOneDay(GemSourceFrom.Map)));
        // Goes through the whole enum and not just the three sources told above, so that no source
        // carries its sum into the next day.
        foreach (var source in Enum.GetValues<GemSourceFrom>()) LocalDB.UpdateGemSourceInOneDay(source, -LocalDB.maxIntNum);
    }

    static void TrackBrevinEventGemSpendOneDay()
    {
        SendPlain("gems_consume", [.. gemsWentTo.Select(static to => (to.Key, (object)LocalDB.GetGemSpendInOneDay(to.For)))]);
        // Covers each value of the enum, also one that has no entry in gemsWentTo. A new way to
        // spend needs an entry there to be told.
        foreach (var to in Enum.GetValues<GemSpendTo>()) LocalDB.UpdateGemSpendInOneDay(to, -LocalDB.maxIntNum);
    }

    static void TrackBrevinEventDeluxeChestOneDay()
    {
        // Taking the mark clears it, so the event comes again only after it has been set anew.
        // Without the mark the chest counts are not taken and stay for a later day.
        if (Take(Consts.DeluxeChest_Enable) > 0) SendPlain("deluxe_chest", [.. luxuryChest.Select(static one => (one.Key, (object)Take(one.Stored)))]);
    }

    static void TrackBrevinEventElfShopSpendOneDay()
    {
        // The purchase and the chosen type are only read and stay in the save, while the cost is
        // taken. So the event can come on later days too, with just the gems spent since.
        if (LocalSaveManager.GetInt(Consts.AnniversaryBilling_ShopBuy, 0) >= 1)
            SendPlain(
                "elfbox", ("spend_gems", Take(Consts.AnniversaryBilling_ElfShopCost)),
                ("choose_elf", LocalSaveManager.GetInt(Consts.AnniversaryBilling_SelectedType, 0)));
    }

    /// <summary>They can only be counted in the camp.</summary>
    public static void ElfTrackEvent()
    {
        // The flag stays up while the player is elsewhere, so the telling is put off and not lost.
        if (!tellsOfElves || Game.Instance.CurrentLevel is not { IsHomeLevel: true }) return;

        tellsOfElves = false;
        SendPlain("elf_power", ("num", DrawnObject.TotalDragonPower));
        SendPlain("elf_num", ("num", Monster.Monsters.Count));
    }

    /// <summary>
    /// The sum is made in long and then clamped, so a full count stays at int.MaxValue and does not
    /// wrap round. Nor does it fall below zero: 5 and -8 give 0.
    /// </summary>
    static void Add(string key, int number) => LocalSaveManager.SetInt(key, (int)Math.Clamp((long)LocalSaveManager.GetInt(key, 0) + number, 0, int.MaxValue));

    /// <summary>Counts from nothing afterwards.</summary>
    static int Take(string key)
    {
        int counted = LocalSaveManager.GetInt(key, 0);
        // A count that is 0 already is not written again.
        if (counted != 0) LocalSaveManager.SetInt(key, 0);
        return counted;
    }
}
