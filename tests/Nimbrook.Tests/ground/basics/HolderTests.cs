using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class HolderTests
{
    /// <summary>Code that asks for a manager which no scene holds fails in the middle of what it does.</summary>
    [Fact]
    public void The_running_game_has_all_its_managers()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), DataFolder = folder });
            game.Tap("Btn_Enter");
            Assert.True(game.Until(static () => Game.GameState == GameStateID.InLevel, atMostSeconds: 30));
            var missing = from type in typeof(Game).Assembly.GetTypes()
                where type.BaseType is { IsGenericType: true } holder && holder.GetGenericTypeDefinition() == typeof(Singleton<>)
                where type.BaseType!.GetProperty("Exists")!.GetValue(null) is false
                select type.Name;
            Assert.Equal("", string.Join(' ', missing));
        });
    }

    [Fact]
    public void A_missing_key_is_answered_by_the_default_key()
    {
        var definitions = new UberDictionary<string, string>("Definitions", "here", "Stump") { ["Stump"] = "a stump", ["Acorn"] = "an acorn" };
        Assert.Equal(("an acorn", "a stump", false), (definitions["Acorn"], definitions["Lantern"], definitions.TryGetValue("Lantern", out _)));

        var amounts = new UberDictionary<CurrencyID, int>("Amounts", "here", CurrencyID.NONE) { [CurrencyID.Premium] = 5 };
        Assert.Equal((5, 0), (amounts[CurrencyID.Premium], amounts[CurrencyID.Energy]));
        Assert.Equal(["Premium"], amounts.GetKeysAsStrings());
    }

    [Fact]
    public void A_key_that_is_added_again_is_replaced_and_reported()
    {
        var logged = new List<string>();
        Action<string> listen = logged.Add;
        Log.Written += listen;
        var tables = new UberDictionary<string, int>("LootTables", "here") { { "Chest", 1 }, { "Chest", 2 } };
        Log.Written -= listen;
        Assert.Equal((1, 2), (tables.Count, tables["Chest"]));
        Assert.Contains(logged, line => line.Contains("LootTables--- key repeat error!!!!key:Chest"));
    }

    [Theory]
    [InlineData(null, -1)]
    [InlineData(" 12 ", 12)]
    [InlineData(2.5, 2)]
    [InlineData(3.5, 4)]
    [InlineData(true, 1)]
    [InlineData("abc", 0)]
    [InlineData("99999999999", 0)]
    public void Reads_loose_values_as_whole_numbers(object? value, int expected) => Assert.Equal(expected, value.Int32());

    [Fact]
    public void Reads_lists_of_rewards()
    {
        Assert.Equal([new("A", 2), new("D", 1)], DefinitionUtils.SplitGiftRewardsBySign("A,2;B,0;,5;C,x;D,1"));
        Assert.Equal(["A 2", "B 3"], DefinitionUtils.SplitRewards("A,2;;B,3;").Select(reward => $"{reward.PrefabName} {reward.Num}"));
        Assert.Null(DefinitionUtils.SplitItem("a,b,c"));
    }

    [Fact]
    public void Reads_weights_up_to_the_first_empty_column()
    {
        var row = DrawnSheet.Of("Step1 | Step2 | Step3 | Step4\nX,5 | Y,-3 | | Z,1")[0];
        var list = new WeightDefinitionList();
        list.Add("Old", 1);
        DefinitionUtils.TryParseWeightDefinitionList(list, row, "Step", 4);
        Assert.Equal(["X 5", "Y 0"], list.Elements.Select(pair => $"{pair.Element} {pair.Weight}"));
    }
}
