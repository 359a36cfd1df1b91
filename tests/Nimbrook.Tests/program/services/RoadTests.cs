using System.Text.RegularExpressions;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>The edition for mini-game platforms is the same game, on another road to its services.</summary>
public class RoadTests
{
    const string First = "first", Mini = "mini";
    const float MostSeconds = 3;                            // that one start may take longer

    /// <summary>Of one road only: the terms on the start screen, the starts that the publisher's own edition counts, and when they were.</summary>
    static readonly string[] ofOneRoad = ["unique_policy", "rd_open_time", "Endings"];

    [Fact]
    public void Both_roads_leave_the_same_records()
    {
        using var folder = new TemporaryFolder();
        Fresh.StartEach([folder[First], folder[Mini]], static folder =>
        {
            using var game = PlayedStart.Begin(folder, "shop=buy", isMini: folder.EndsWith(Mini));
            if (!folder.EndsWith(Mini)) PlayedStart.Enter(game);
            Assert.True(game.Until(PlayedStart.IsHome));
            PlayedStart.SkipLessons(game);
            JourneyTests.PlayToTheEnd(game);
            Billing.Instance.TryMakePurchase(PremiumCurrencyPackDefinition.GetPackDefinition(1)!);
            Assert.True(game.Until(static () => InnerMetrics.NumPurchasesMade == 1));
            QmSaveLoad.SaveEssentials();
            Assert.Empty(game.Errors);
            var store = (MemoryStore)App.Settings;
            File.WriteAllLines(folder + ".txt", store.Entries().Where(static entry => !ofOneRoad.Contains(entry.Key)).OrderBy(static entry => entry.Key, StringComparer.Ordinal)
                .Select(entry => $"{entry.Key}: {entry.Type switch { StoredType.Int => store.GetInt(entry.Key, 0), StoredType.Float => store.GetFloat(entry.Key, 0), _ => store.GetText(entry.Key, "") }}"));
        });

        string[] first = Records(folder[First]), mini = Records(folder[Mini]);
        Assert.Equal(first.Length, mini.Length);
        foreach (var (one, other) in first.Zip(mini))
            if (!AreAlike(one, other)) Assert.Equal(one, other);
    }

    static string[] Records(string folder) => [.. File.ReadLines(folder + ".txt").Select(static record => Regex.Replace(record, @"rd_open_time,1;|(?<=^OrdersDone: )[\w-]+|(?<=""5"":\{""0"":)[\d.]+", ""))];

    /// <summary>But for how long he has been there, and for times, which are as far apart as the two starts.</summary>
    static bool AreAlike(string one, string other)
    {
        string[] parts = Regex.Split(one, @"(\d{10,})"), others = Regex.Split(other, @"(\d{10,})");
        return parts.Length == others.Length
            && parts.Zip(others).All(static pair => pair.First == pair.Second
                || pair.First.Length == pair.Second.Length && Math.Abs(Seconds(pair.First) - Seconds(pair.Second)) < MostSeconds);

        static double Seconds(string time) => double.TryParse(time, out double number) ? number / time.Length switch { 10 => 1, 13 => 1e3, _ => 1e7 } : double.NaN;
    }

    [Fact]
    public void The_copy_and_the_orders_of_one_road_serve_the_other()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder, "shop=buy pay_confirmOrder=none", isMini: true);
            Assert.True(game.Until(PlayedStart.IsHome));
            Billing.Instance.TryMakePurchase(PremiumCurrencyPackDefinition.GetPackDefinition(1)!);
            game.Seconds(5);
            Assert.Equal(0, InnerMetrics.NumPurchasesMade);
            PlayedStart.Remember(folder);
        });
        Directory.Delete(folder["save"], recursive: true);
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            PlayedStart.Compare(folder);
            Assert.True(game.Until(static () => InnerMetrics.NumPurchasesMade == 1));
        });
    }

    // what the services do, what is pressed on the way, and whether the camp is there in the end
    [Theory]
    [InlineData("login=fail|ok", "try again")]
    [InlineData("user_get=none|ok", "try again")]
    [InlineData("user_get=401|ok born=2013-05-01", "")]
    public void A_start_without_a_start_screen_can_be_tried_again_and_asks_for_no_age(string service, string pressed)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, service, pressed, static (folder, service, pressed) =>
        {
            using var game = PlayedStart.Begin(folder, service, isMini: true);
            Assert.Equal(pressed, PlayedStart.PlayUntilHome(game));
            Assert.Equal(1997, new DateTime(GameLoginC.birthDate).Year);
        });
    }

    /// <summary>Of those that start alike, one.</summary>
    [Fact]
    public void Every_channel_reaches_the_camp()
    {
        using var folder = new TemporaryFolder();
        Fresh.StartEach(new[] { "Ios enter", "Oppo enter", "Bilibili enter", "Yofun enter", "Douyin", "QQ", "Honor", "Web" }.Select(start => folder[start]), static folder =>
        {
            string[] start = Path.GetFileName(folder).Split(' ');
            using var game = PlayedStart.Begin(folder, channel: Enum.Parse<AppId>(start[0]));
            Assert.Equal(start.ElementAtOrDefault(1) ?? "", PlayedStart.PlayUntilHome(game));
            Assert.Empty(game.Errors);
        });
    }
}
