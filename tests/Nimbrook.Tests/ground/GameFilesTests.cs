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
}
