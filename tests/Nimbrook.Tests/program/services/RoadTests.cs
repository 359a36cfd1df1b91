using System.Text.RegularExpressions;
using Brevin.MiniGame;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>The edition for mini-game platforms is the same game, on another road to its services.</summary>
public class RoadTests
{
    const string First = "first", Mini = "mini";
    const float MostSeconds = 3;                            // that one start may take longer

    /// <summary>Of one road only: the terms on the start screen, and the starts that the publisher's own edition counts.</summary>
    static readonly string[] ofOneRoad = ["unique_policy", "rd_open_time"];

    [Fact]
    public void Both_roads_leave_the_same_records()
    {
        using var folder = new TemporaryFolder();
        Fresh.StartEach([folder[First], folder[Mini]], static folder =>
        {
            using var game = Start(folder, "shop=buy", isMini: folder.EndsWith(Mini));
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

    static string[] Records(string folder) => [.. File.ReadLines(folder + ".txt").Select(static record => Regex.Replace(record, @"rd_open_time,1;|(?<=^OrdersDone: )[\w-]+", ""))];

    /// <summary>But for times, which are as far apart as the two starts.</summary>
    static bool AreAlike(string one, string other)
    {
        string[] parts = Regex.Split(one, @"(\d{10,})"), others = Regex.Split(other, @"(\d{10,})");
        return parts.Length == others.Length && parts.Zip(others).All(static pair => pair.First == pair.Second || pair.First.Length == pair.Second.Length && Math.Abs(Seconds(pair.First) - Seconds(pair.Second)) < MostSeconds);

        static double Seconds(string time) => double.TryParse(time, out double number) ? number / time.Length switch { 10 => 1, 13 => 1e3, _ => 1e7 } : double.NaN;
    }

    static GameHost Start(string folder, string service, bool isMini = true)
    {
        var options = new LocalOptions();
        foreach (string option in service.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Assert.True(option.Split('=', 2) is [var name, var value] && options.TrySet(name, value));
        var local = new LocalSdk(Path.Combine(folder, "platform"), options);
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = isMini ? new MiniRoad(local) : local, DataFolder = folder, Seed = 5 });
        if (!isMini) PlayedStart.Enter(game);
        Assert.True(game.Until(static () => Game.InAHomeArea && Game.HasResetMainPanel));
        return game;
    }
}
