using System.Globalization;
using System.Text.RegularExpressions;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class LootInfoTests
{
    /// <summary>Of whatever is in the game: one of these things comes, and nobody is promised more than there is.</summary>
    [Fact]
    public void Chances_of_one_thing_add_up_to_a_hundred() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, new(2026, 3, 2, 9, 0, 0));
        int told = 0;
        foreach (var kind in MatchObjectDefinition.Definitions.Values)
            foreach (string draw in Component_Vexa_LootInfoButton.GetObjectLootInfo(kind).Split("[b]×")[1..])
            {
                var chances = Regex.Matches(draw, @"(?m)^([\d.]+)%").Select(static chance => double.Parse(chance.Groups[1].Value, CultureInfo.InvariantCulture)).ToList();
                Assert.True(Math.Abs(chances.Sum() - 100) < 0.06 * chances.Count, $"{kind.PrefabName}: {draw}");
                told++;
            }
        Assert.True(told > 10);
    });
}
