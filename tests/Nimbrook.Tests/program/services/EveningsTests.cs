using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>What the shop takes in place of money.</summary>
public class EveningsTests
{
    [Fact]
    public void Each_day_counts_once_whatever_the_clock_does() => Fresh.Start(static () =>
    {
        foreach (var (days, evenings) in new[] { ("0 1 1 2", 3), ("0 5 0 1 5 2", 4), ("3 0 1 3 4", 4) })     // right, and ahead for a while
        {
            using var shop = new LocalSdk(new MemoryStore());
            foreach (string day in days.Split(' '))
            {
                Time.Ahead = TimeSpan.FromDays(int.Parse(day));
                Share(shop, "");
            }
            Assert.Equal((days, evenings), (days, shop.Call("getEvenings")));
        }
    });

    [Fact]
    public void The_account_goes_where_the_camp_goes_and_nothing_comes_twice()
    {
        using LocalSdk here = new(new MemoryStore()), there = new(new MemoryStore());
        string copy = Share(here, "", daysLived: 100);              // a camp from before there were evenings
        string camp = Share(here, "25" + copy[copy.IndexOf(':')..]);    // since then he has bought something
        foreach (string remembered in new[] { camp, copy, camp, "" })
            foreach (var shop in new[] { here, there })
            {
                Share(shop, remembered, daysLived: 100);
                Assert.Equal(5, shop.Call("getEvenings"));
            }
    }

    [Fact]
    public void Only_who_has_saved_enough_can_buy() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path, "shop=ask");
        int gems = Currencies.Premium;
        foreach (var (pack, answer, bought) in new[] { (2, "Ok", 0), (1, "Yes", 100), (1, "Ok", 100) })        // on the first evening
        {
            Billing.Instance.MainPayWithCallBack(pack, null, null);
            game.Seconds(1);
            game.Tap(answer);
            game.Seconds(2);
            Assert.Equal((pack, gems + bought), (pack, Currencies.Premium));
        }
        Assert.Equal(0, QuenbySdk.Evenings);
        Assert.Empty(game.Errors);
    });

    /// <summary>On his first evening somebody wants something that takes one or two, and is sold, or lasts, for so long.</summary>
    [Fact]
    public void Nobody_spends_evenings_without_knowing_how_long_it_lasts() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path, "shop=ask");
        foreach (var (price, untilDay, forDays, says) in new[] { (1, 1, 0, "Lasts"), (2, 1, 0, "Leaves"), (2, 2, 0, "Missing"), (1, 0, 7, "Days"), (2, 0, 7, "Missing") })
        {
            int pack = price == 1 ? 1 : 4;
            if (forDays > 0) Billing.SellForDays(forDays, pack);
            else Billing.SellPassUntil(TimeC.Cn.Now.Date.AddDays(untilDay), pack, []);
            Billing.Instance.MainPayWithCallBack(pack, null, null);
            game.Seconds(1);
            string text = LanguageManager.GetText("Shop/Evenings/" + says).With(says == "Days" ? forDays : 1), said = ((UIPanel_SpendEvenings)UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_SpendEvenings)!).note.Text;
            Assert.Equal((price, untilDay, forDays, text[..10]), (price, untilDay, forDays, said[..10]));
            game.Tap(price == 1 ? "No" : "Ok");
            game.Seconds(1);
        }
    });

    [Fact]
    public void Best_value_is_said_of_one_pack_or_of_none() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path, "shop=ask");
        PlayedStart.SkipLessons(game);
        foreach (var (glow, steps, best) in new[] { (10, 0, "401"), (70, 1, "402"), (70, 6, "22") })      // the ladder's pack, and after the last one daily gems
        {
            DrawnObject.TotalDragonPower = glow;
            LocalSaveManager.SetInt(Consts.PP_Progress, steps);
            Assert.Equal((steps, best), (steps, string.Join(' ', PremiumShopSystem.Diamonds.Concat(PremiumShopSystem.Packs).Where(PremiumShopSystem.IsBestValue).Select(static pack => pack.OrrinID))));
        }
    });

    [Fact]
    public void No_pack_makes_another_one_on_its_shelf_senseless() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path, "shop=ask");
        PlayedStart.SkipLessons(game);
        foreach (int glow in new[] { 10, 40, 70, 150, 300 })
            for (int step = 0; step <= 6; step++)
            {
                DrawnObject.TotalDragonPower = glow;
                LocalSaveManager.SetInt(Consts.PP_Progress, step);
                var packs = PremiumShopSystem.Diamonds.Concat(PremiumShopSystem.Packs).Where(static pack => !IsForAMonth(pack)).ToList();
                Assert.Empty(
                    from pack in packs
                    from other in packs
                    where pack != other && HoldsAllOf(pack, other)
                    select $"at {glow} Glow {pack.SaveID} holds all of {other.SaveID}");
            }
    });

    static bool IsForAMonth(PremiumCurrencyPackDefinition pack) => pack.IsSubscription || pack.FirstTag is Consts.PremiumShop_Tag_ConcentrateWork or Consts.PremiumShop_Tag_Subscription;

    /// <summary>For no more evenings.</summary>
    static bool HoldsAllOf(PremiumCurrencyPackDefinition pack, PremiumCurrencyPackDefinition other) =>
        UIGlobal.EveningsFor(pack.BillingId) <= UIGlobal.EveningsFor(other.BillingId) && pack.NumberOfGems >= other.NumberOfGems
        && other.BundleItems.All(thing => pack.BundleItems.Any(has => has.BundleItemID == thing.BundleItemID && has.Amount >= thing.Amount));

    static string Share(LocalSdk shop, string remembered, int daysLived = 1) => (string)shop.Call("shareEvenings", remembered, daysLived)!;
}
