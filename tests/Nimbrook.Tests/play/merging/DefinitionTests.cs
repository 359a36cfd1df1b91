using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class DefinitionTests
{
    [Fact]
    public void A_row_says_what_an_object_is() => Fresh.Start(static () =>
    {
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | iLvl | W | H | Off-Grid | Can Drag | Can Select | Categories  | Unlock Hours | Sell Value | HP | On Tap: Num Taps | On Tap: Die
            house  | 2    | 2 | 3 |          | x        |            | Nests, Eggs | 1.5          |            |    |                  |
            orb    | 1    |   |   | no       |          |            |             |              | 0          | 5  | 1,3              | x
                   | 9    |   |   |          |          |            |             |              |            |    |                  |
            """));
        Assert.Equal(2, MatchObjectDefinition.Definitions.Count);
        var house = MatchObjectDefinition.Definitions["house"]!;
        Assert.Equal((2, 6, true, true, 5400f), (house.ItemLevel, house.AreaInTiles, house.RequiresCellPlacement, house.Selectable, house.TimedUnlockSeconds));
        Assert.True(house.HasCategory(CategoryID.Nests) && house.HasCategory(CategoryID.Eggs));
        Assert.Equal((false, true, false), (house.GetIsSellable(false), house.InfiniteTaps, house.HasHP));
        Assert.Null(house.TapBehavior);

        var orb = MatchObjectDefinition.Definitions["orb"]!;
        Assert.Equal((1, false, false), (orb.AreaInTiles, orb.RequiresCellPlacement, orb.Selectable));
        Assert.Equal((true, false, true), (orb.GetIsSellable(false), orb.InfiniteTaps, orb.HasHP));
        Assert.True(orb.TapBehavior!.DieOnTap);
    });

    [Fact]
    public void A_rejected_row_leaves_no_trace() => Fresh.Start(static () =>
    {
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | Categories | Key - Chain | Chain Order | iLvl
            seed   | Fruit      | Flowers     | 1           | 1
            seed   | Fruit      | Flowers     | 2           | 7
            bloom  | Fruit      | Flowers     | 3           | 3
            weed   | Fruit      | Flowers     | 3           | 3
            stray  | Fruit      | Mushrooms   | 2           | 3
            """));
        var (seed, bloom) = (MatchObjectDefinition.Definitions["seed"]!, MatchObjectDefinition.Definitions["bloom"]!);
        Assert.Equal(1, seed.ItemLevel);
        Assert.Equal(4, MatchObjectDefinition.CategoryObjects["Fruit"].Count);
        Assert.Equal([seed, bloom], DiscoveryChain.GetChainsListByChainName("Flowers"));
        Assert.Null(DiscoveryChain.GetChainsListByChainName("Mushrooms"));
        Assert.Same(seed, seed.ChainObj!.GetPreNotNullBegin(bloom));
        Assert.Null(seed.ChainObj.GetPreNotNullBegin(seed));
        Assert.Null(seed.ChainObj.GetNextAfter(seed));
    });

    [Fact]
    public void A_merge_gives_what_its_row_says() => Fresh.Start(static () =>
    {
        MatchObjectDefinition.Load(DrawnSheet.Of("Prefab\nbloom\nspark\ngem"));
        MatchRecipe.Load(DrawnSheet.Of("""
            Match Input Item | Default Output | Also Drop Default Even if Chance Drops | Chance of a Chance Drop | Chance Item 1 | Weight 1 | Drop Count 1 | Chance Item 2 | Weight 2
            plain            | bloom          |                                        |                         |               |          |              |               |
            instead          | bloom          |                                        | 1                       | spark         |          | 2            |               |
            besides          | bloom          | x                                      | 1                       | spark         | 1        | 3            | gem           | many
            nothing          | bloom          |                                        | 1                       | spark         |          | 0            |               |
            """));
        static string Merge(string input) => string.Join(' ', MatchRecipe.MatchRecipes[input].GetPrefabsOfOutputs());
        Assert.Equal("bloom", Merge("plain"));
        Assert.Equal("spark spark", Merge("instead"));
        Assert.Equal("bloom spark spark spark", Merge("besides"));
        Assert.Equal("bloom", Merge("nothing"));
    });

    [Fact]
    public void The_shipped_sheets_fit_together() => Fresh.Start(static () =>
    {
        var faults = new List<string>();
        Log.Written += faults.Add;
        LootTable.LoadLootTables();
        LootListDefinition.LoadPredefinedBundles();
        MatchRecipe.LoadRecipes();
        MatchObjectDefinition.LoadMatchObjectDefs();
        MonsterDefinition.LoadMonsterDefs();
        Assert.True(MatchObjectDefinition.Definitions.Count > 100);
        Assert.Contains("Temporary_Object_1x1", MatchObjectDefinition.Definitions.Keys);
        foreach (var (input, recipe) in MatchRecipe.MatchRecipes)
        {
            Assert.Same(recipe, MatchObjectDefinition.GetDefinition(input)?.MatchRecipe);
            Assert.All(recipe.GetPrefabsOfOutputs(), static output => Assert.NotNull(MatchObjectDefinition.GetDefinition(output)));
        }
        Assert.Empty(faults);
    });
}
