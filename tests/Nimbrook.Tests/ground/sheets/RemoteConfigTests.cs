/*
 * Checks how answers from the backend become settings: single values, entries with variants,
 * switches and conditions for groups of players. Answer passes a JSON text to RemoteCfgC as a
 * successful request, and the tests then read it through the classes that the game uses. Those are
 * static or shared, so the tests that answer run inside Fresh.Start.
 */
using Xunit;

namespace Nimbrook.Tests;

public class RemoteConfigTests
{
    [Fact]
    public void The_backend_replaces_defaults_and_nonsense_does_not() => Fresh.Start(static () =>
    {
        Assert.True(RemoteConfigData.GetRemoteConfigBoolean(RemoteConfigKey.click_blank, "show"));
        Assert.Null(RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.island_battlepass, ForceRequst: false, out bool flag));
        Assert.True(flag);

        // Mixes good values with wrong kinds. A "False" in quotes counts as a boolean, while a
        // list read as a whole number gives 0 and a bare 7 read as a boolean gives false.
        Answer("""{"click_blank":{"show":"False"},"life_video":[1],"level":{"show":"false"},"forest":7}""");
        Assert.False(RemoteConfigData.GetRemoteConfigBoolean(RemoteConfigKey.click_blank, "show"));
        Assert.Equal("false", RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.level, ForceRequst: true, out _)!["show"]!.ToString());
        Assert.Equal(0, RemoteConfigData.GetRemoteConfigValueInt(RemoteConfigKey.life_video));
        Assert.False(RemoteConfigData.GetRemoteConfigBoolean(RemoteConfigKey.forest));
        Assert.True(GameCfgC.IsRemoteCfgRequest);
    });

    [Fact]
    public void An_entry_with_variants_reads_as_the_players_own() => Fresh.Start(static () =>
    {
        // An entry with defaultConfig reads as what that holds, even a bare number, and one
        // without it reads whole. A string keeps its quotes, and an unknown name gives an empty
        // text.
        Answer("""{"shop":{"defaultConfig":{"price":1},"rich":"dear"},"plain":{"price":2},"empty":{"defaultConfig":3},"empty_TypeConfig":"no list"}""");
        foreach (var (name, text) in new[] { ("shop", """{"price":1}"""), ("plain", """{"price":2}"""), ("empty", "3"), ("empty_TypeConfig", "\"no list\""), ("none", "") })
            Assert.Equal(text, RemoteCfgC.Instance.TryGetConfigString(name));
        // The request for the common config gets the whole entry, variants included.
        RemoteCfgC.Instance.TryRequestCommonConfig("shop", (isKnown, text) => Assert.True(isKnown && text.Contains("dear")));
    });

    [Theory]
    [InlineData(6, false)]
    [InlineData(7, true)]
    public void The_second_week_of_a_camp_brings_alarm_clocks(int day, bool isOn) => Fresh.Start(day, isOn, static (day, isOn) =>
    {
        // The first login is at eight in the evening, so earlier in the day fewer than seven full
        // days have passed on day 7. The switch must be on all the same, because days are counted
        // by date.
        LocalDB.SetFirstLoginTime(TimeC.Cn.Now.Date.AddDays(-day).AddHours(20));
        // Uses the written switches themselves, so a changed condition in that file shows up here.
        Answer(File.ReadAllText(Array.Find(SourceContent.Files("platform/settings"), static file => file.EndsWith("switches.json"))!));
        Assert.Equal((isOn, false, 2f), (NimbrookAppConfig.ALARM_BONUSES_ENABLED, NimbrookAppConfig.MANUAL_WAKE_SLEEP_ENABLED, NimbrookAppConfig.LOCKED_CHEST_TIER_CONST));
    });

    /// <summary>Each of these once could be turned by nobody.</summary>
    [Fact]
    public void An_operator_turns_every_switch() => Fresh.Start(static () =>
    {
        Answer("""{"switches":{"premium_timed_bundle_chests_state":1,"purple_star_drop_rate":3,"locked_chest_frequency":0.5,"sttg/initialgemamount":40,"child_mode_on":1,"reporting_enabled":false}}""");
        Assert.Equal((1, 3, 0.5f), (NimbrookAppConfig.PREMIUM_TIMED_BUNDLE_CHESTS_STATE, NimbrookAppConfig.PURPLE_STARS_AB_TEST, NimbrookAppConfig.LOCKED_CHEST_FREQUENCY_MULTIPLIER));
        // Has to come after the answer, so that the starting amounts are made with the 40 already
        // known.
        Currencies.Init();
        Assert.Equal((40, false, false), (Currencies.CurrencyNewGameAmounts[CurrencyID.Premium], Game.CanMakePurchase, NimbrookAppConfig.FRIEND_REPORTING_ENABLED));
    });

    [Fact]
    public void Conditions_are_read_from_short_texts()
    {
        var group = new ConfigTypeData();
        // The first number picks the condition and the next two are its bounds. "3,0,50,7" also
        // has a number of days at the end, and "9,-1,3.5" shows that bounds may be negative or
        // broken.
        foreach (string condition in new[] { "3,0,50,7", "2,1", "12,1,2", "9,-1,3.5" }) group.InitUsingType2(condition);
        Assert.Equal((0f, 50f, 7), (group.beforeDayPayment!.Min, group.beforeDayPayment.Max, group.beforeDayPayment.day));
        Assert.Equal((-1f, 3.5f), (group.registerDays!.Min, group.registerDays.Max));
        Assert.Null(group.numPurchases);
    }

    /// <summary>
    /// The cast demands a JSON object at the top; anything else throws.
    /// </summary>
    static void Answer(string entries) => RemoteCfgC.Instance.RequestSuccess((Dictionary<string, object?>)QuenbyJson.Deserialize(entries)!);
}
