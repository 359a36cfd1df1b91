using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class BookTests
{
    const string Young = "Dragon_Green_1_Root", Grown = "Dragon_Green_2_Root";

    static List<Monster> Camp(int count)
    {
        MatchRecipe.Load(DrawnSheet.Of($"Match Input Item | Default Output\n{Young} | {Grown}"));
        foreach (string name in new[] { Young, Grown })
            MatchObjectDefinition.Definitions[name] = new MonsterDefinition
            {
                PrefabName = name, Categories = [CategoryID.Dragons], RequiresCellPlacement = false, Saves = true, Draggable = true, Selectable = true, WalkSpeed = 2, CarrySpeed = 2, WorkCapacity = 5,
                MatchRecipe = MatchRecipe.MatchRecipes.GetValueOrDefault(name),
            };
        var board = new PlayedBoard(". . . . .\n. . . . .");
        (Game.Instance.CurrentLevel!.Data!.IsAHomeArea, Game.Instance.CurrentLevel.Data.LevelID) = (true, Consts.LEVEL_HOME);
        List<Monster> creatures = [.. Enumerable.Range(0, count).Select(static _ =>
        {
            var made = (Monster)DrawnObject.Create(Young).Result!;
            made.SetRootPosition(Board.MapGridToWorld(0.5f, 0.5f));
            made.Initialize();
            return made;
        })];
        board.Frames(2);
        return creatures;
    }

    /// <summary>How many are here, whether the player waits for five, and how many the book merges.</summary>
    [Theory]
    [InlineData(2, false, 0)]
    [InlineData(4, false, 3)]
    [InlineData(4, true, 0)]
    [InlineData(6, false, 5)]
    public void The_book_merges_three_or_five(int here, bool prefersFive, int merged) => Fresh.Start(here, prefersFive, merged, static (here, prefersFive, merged) =>
    {
        var creatures = Camp(here);
        Game.PreferDragonMerge5 = prefersFive;
        bool isMerging = ElvesBook.Merge(creatures[0].Definition!) != null;
        Assert.Equal((merged != 0, merged), (isMerging, creatures.Count(static one => one.MatchState == MatchStateID.Matching)));
    });

    [Fact]
    public void Whoever_is_busy_elsewhere_is_left_alone() => Fresh.Start(static () =>
    {
        var creatures = Camp(3);
        creatures[1].m_homeLevelID = "Level_Elsewhere";
        Assert.Null(ElvesBook.Merge(creatures[0].Definition!));
        Assert.All(creatures, static one => Assert.Equal((MatchStateID.Idle, true), (one.MatchState, one.MatchPartners is null or [])));
    });

    /// <summary>Somebody else may have written the save.</summary>
    [Fact]
    public void A_picture_of_ones_own_goes_with_its_file_and_never_with_another()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            App.DataFolder = Path.Combine(folder, "game");
            Directory.CreateDirectory(Path.Combine(folder, "game", "images"));
            string own = Path.Combine(folder, "game", "images", "own.png"), letter = Path.Combine(folder, "letter.txt");
            foreach (string file in new[] { own, letter }) File.WriteAllText(file, "");
            foreach (string path in new[] { "/images/own.png", "/../letter.txt" })
            {
                Monster.SetUploadPicDictMap(Young, path);
                Monster.SetUploadPicDictMap(Young, "");
            }
            Assert.Equal((false, true), (File.Exists(own), File.Exists(letter)));
        });
    }
}
