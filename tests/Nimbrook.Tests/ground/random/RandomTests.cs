/*
 * Checks the weighted and the plain random draws by counting many results and comparing their
 * shares with the expected ones. All draws are meant to come from the static generator in Globals,
 * which the constructor seeds.
 */
using Xunit;

namespace Nimbrook.Tests;

public class RandomTests
{
    const int Draws = 100_000;

    /// <summary>
    /// xUnit makes a new instance for each case, so each starts from the same seed and its shares
    /// don't vary from run to run.
    /// </summary>
    public RandomTests() => Globals.s_randomNumberGenerator = new(7);

    [Theory]
    [InlineData(0, 1, 2, 5)]
    [InlineData(1, 0, 0, 0)]
    [InlineData(0.3, 0.5, 0.7, 0)]
    public void Picks_follow_the_weights(float a, float b, float c, float d)
    {
        // Only the proportions matter: 0, 1, 2, 5 must give shares of 0, 0.125, 0.25 and 0.625.
        float[] weights = [a, b, c, d];
        var bag = new ChanceBag<int>();
        var list = new WeightedList<int>();
        var names = new WeightDefinitionList();
        var drawn = new int[3, 4];
        for (int i = 0; i < 4; i++)
        {
            bag.Add(i, weights[i]);
            list.Add(i, weights[i]);
            // This list takes whole weights, so they are multiplied by ten: 0.3, 0.5, 0.7 go in as
            // 3, 5, 7.
            names.Add($"{i}", (int)(weights[i] * 10));
        }
        for (int i = 0; i < Draws; i++)
        {
            drawn[0, bag.Random()]++;
            drawn[1, list.GetRandomElementWeighted()]++;
            drawn[2, int.Parse(names.GetRandomElementWeighted())]++;
        }

        for (int kind = 0; kind < 3; kind++)
            for (int i = 0; i < 4; i++)
                Assert.Equal(weights[i] / weights.Sum(), drawn[kind, i] / (float)Draws, 0.01f);
    }

    [Fact]
    public void Without_weights_the_first_is_drawn_and_a_name_never()
    {
        var names = new WeightDefinitionList();
        // A negative weight is accepted, but a name that is already there is refused.
        Assert.Equal((true, false), (names.Add("Acorn", -3), names.Add("Acorn", 0)));
        // When all weights are zero the bag gives its first entry and the list of names an empty
        // string. A bag without entries gives null.
        Assert.Equal(("a", "", null), (new ChanceBag<string>("a", 0, "b", 0).Random(), names.GetRandomElementWeighted(), new ChanceBag<string>().Random()));
    }

    [Fact]
    public void Each_is_drawn_once_also_after_a_save()
    {
        var drawn = new HashSet<string?>();
        var list = Make([0, 0, 0]);
        drawn.Add(list.GetRandomUnSelectElementWeighted());
        drawn.Add(list.GetRandomUnSelectElementWeighted());
        // The counts of earlier draws are all that is carried over to the new list. The third draw
        // must find the one left, and a fourth gets null.
        list = Make(list.SelectTimeList);
        drawn.Add(list.GetRandomUnSelectElementWeighted());
        Assert.Equal((3, null), (drawn.Count, list.GetRandomUnSelectElementWeighted()));

        static WeightedList<string> Make(List<int> times)
        {
            var list = new WeightedList<string>();
            for (int i = 0; i < 3; i++) list.Add($"{i}", i + 1, times[i]);
            return list;
        }
    }

    [Theory]
    [InlineData(0, 9)]
    [InlineData(4, 4)]
    [InlineData(-3, -1)]
    [InlineData(-1, 1)]
    public void Whole_numbers_are_equally_likely(int min, int max)
    {
        var counts = new Dictionary<int, int>();
        for (int i = 0; i < Draws; i++)
        {
            int drawn = Globals.RandomInt(min, max);
            counts[drawn] = counts.GetValueOrDefault(drawn) + 1;
        }
        // Both ends can be drawn, and nothing outside them: 0 to 9 has ten values, each with a
        // share of about 0.1.
        Assert.Equal(Enumerable.Range(min, max - min + 1), counts.Keys.Order());
        Assert.All(counts.Values, count => Assert.Equal(1f / (max - min + 1), count / (float)Draws, 0.01f));
    }

    /// <summary>
    /// The second case repeats 3 and has a 9 outside the range, so five exclusions still leave 0.
    /// In the third case nothing is left, and the exclusions are dropped.
    /// </summary>
    [Theory]
    [InlineData(0, 3, new[] { 1, 2 }, new[] { 0, 3 })]
    [InlineData(0, 3, new[] { 1, 2, 3, 3, 9 }, new[] { 0 })]
    [InlineData(0, 1, new[] { 0, 1 }, new[] { 0, 1 })]
    public void Excluded_numbers_are_drawn_only_when_no_other_is_left(int min, int max, int[] excluded, int[] possible) =>
        Assert.Equal(possible, Enumerable.Range(0, 200).Select(_ => Globals.RandomIntNoRepeat(min, max, excluded)).Distinct().Order());
}
