using Xunit;

namespace Nimbrook.Tests;

public class GameFilesTests
{
    [Theory]
    [InlineData("nothing", null)]
    [InlineData("a table is missing", "Data/Levels")]
    [InlineData("a table has another letter", "Data/Levels")]
    [InlineData("a picture ends early", "pictures/board.png")]
    public void Damage_is_found_before_the_game_begins(string damage, string? found)
    {
        using var folder = new TemporaryFolder();
        Directory.CreateDirectory(folder["Data"]);
        Directory.CreateDirectory(folder["pictures"]);
        File.WriteAllText(folder["Data/Levels"], "Level_1_1");
        File.WriteAllText(folder["pictures/board.png"], "a long picture");
        GameFiles.Note(folder.Path);
        switch (damage)
        {
            case "a table is missing": File.Delete(folder["Data/Levels"]); break;
            case "a table has another letter": File.WriteAllText(folder["Data/Levels"], "Level_1_2"); break;
            case "a picture ends early": File.WriteAllText(folder["pictures/board.png"], "a long"); break;
        }
        Assert.Equal(found, GameFiles.FindDamaged(folder.Path));
    }

    [Fact]
    public void Only_where_the_game_is_made_a_damaged_part_is_made_anew()
    {
        using var folder = new TemporaryFolder();
        foreach (string part in (string[])["made/Data-1", "made/Texts-1", "made/content-1", "copied/Data"]) File.WriteAllText(Path.Combine(Directory.CreateDirectory(folder[part]).FullName, "table"), "");
        Directory.CreateSymbolicLink(folder["made/content-1/Data"], "../Data-1");
        Directory.CreateSymbolicLink(folder["made/content-1/Texts"], "../Texts-1");
        Assert.False(GameFiles.Discard(folder["copied"], "Data/table"));
        Assert.True(GameFiles.Discard(folder["made/content-1"], "Data/table"));
        Assert.Equal(["Texts-1"], Directory.GetDirectories(folder["made"]).Select(Path.GetFileName));
        Assert.True(File.Exists(folder["copied/Data/table"]));
    }
}
