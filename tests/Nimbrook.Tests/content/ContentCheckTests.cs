using System.Diagnostics;
using Xunit;

namespace Nimbrook.Tests;

public class ContentCheckTests
{
    static readonly string[] read =
    [
        "content/fonts", "content/lessons", "content/maps", "content/names", "content/platform", "content/sheets", "content/sounds", "content/templates", "content/texts", "docs",
        "src/Nimbrook.Desktop", "src/Nimbrook.Engine", "src/Nimbrook.Game", "src/Nimbrook.Local", "tools",
    ];

    [Fact]
    public void A_thing_that_merges_is_a_row_and_its_texts()
    {
        using var folder = Content();
        string things = Path.Combine(folder.Path, "content/sheets/Object_Definitions.tsv");
        string last = File.ReadLines(things).First(static row => row.StartsWith("Shell_7\t"));
        File.AppendAllText(things, last.Replace("Shell_7\tshell_7", "Shell_8\tgem_6").Replace("Obj/Chain/Shells\t\t7", "Obj/Chain/Shells\t\t8") + "\n");
        File.AppendAllText(Path.Combine(folder.Path, "content/texts/en.tsv"), "Obj/Name/Shell_8\tCrown\nObj/Plural/Shell_8\tCrowns\nObj/Desc/Shell_8\tOf pearls.\n");
        Assert.Equal("all good", Check(folder.Path)[^1]);
    }

    [Fact]
    public void The_check_names_every_fault_with_its_place()
    {
        using var folder = Content();
        Change("content/sheets/Combos.tsv", "Dreamflower_1\t", "Dreamflower_l\t");
        Change("content/sheets/Globals.tsv", "Premium Cost per Bomb\t", "Premium Cost per Bombs\t");
        Change("content/sheets/Enemy_Scenarios.tsv", "\t0.15,0.9\t1,2", "\t0.15,0.9\t0,2");
        Change("content/sheets/LevelIndex.tsv", "Level_4_6\t", "Level_4_5\t");
        Change("content/sheets/Levels.tsv", "\tLevel_4_6\t", "\tLevel_4_5\t");
        Change("content/sheets/DailyTaskData.tsv", "0\t1\tMergeItem", "0\t0\tMergeItem");
        Change("content/sheets/DailyTaskData.tsv", "\tCoins\t", "\tPennies\t");
        Change("content/sheets/Object_Definitions.tsv", "Obj/Chain/Shells\t\t7\t", "Obj/Chain/Shells\t\t6\t");
        Change("content/sheets/Object_Definitions.tsv", "\tshell_6\t", "\tshel_6\t");
        Change("content/sheets/Object_Definitions.tsv", "\tshell_5\t", "\t\t");
        Change("content/sheets/Object_Definitions.tsv", "\t900\n", "\t\n");
        Change("content/lessons/later.txt", "leadsTo=victoryChestsInventory", "leadsTo=victoryChests");
        Change("src/Nimbrook.Game/program/developer/Cheats.cs", "Life_Orb_9_Root", "Life_Orb_99_Root");
        File.AppendAllText(Path.Combine(folder.Path, "content/sheets/FGameNameDict.tsv"), "Level_Home_Ex\tLevel_Home\nOld\tNew\tNewer\n");
        File.AppendAllText(Path.Combine(folder.Path, "content/sheets/Object_Definitions.tsv"), "Paper_Boat_1\t1\n");
        Change("content/names/columns.tsv", "\tnames of islets need no number", "");
        File.WriteAllText(Path.Combine(folder.Path, "content/sheets/Kites.tsv"), "Item\nDreamflower_1\n");
        File.AppendAllText(Path.Combine(folder.Path, "content/names/pictures.tsv"), "flower_1\tanother one\n");
        Change("content/texts/en.tsv", "Obj/Name/Dreamflower_2\t", "Obj/Name/Dreamflower\t");
        File.AppendAllText(Path.Combine(folder.Path, "content/texts/en.tsv"), "Nobody/Asks\tHello\n");
        Change("content/templates/victory/ball.txt", "template Element_LootBall_Reward <", "template Ball <");
        File.WriteAllText(Path.Combine(folder.Path, "content/templates/new.txt"), "template New\n    Body: Sprite lantern_99 at=0,1 tap=Nobody\n    Time: Label @No/Such/Text\ninto Nowhere");
        File.WriteAllText(Path.Combine(folder.Path, "src/Nimbrook.Game/AudioManager.New.cs"), "partial class AudioManager { Sound SFX_Silence; }\nGetText(isLate ? \"Bag/Days\" : \"Bag/Gone\") + 5");
        string[] faults = Check(folder.Path);

        foreach (string fault in new[]
        {
            "content/templates/new.txt(2,18): nobody draws lantern_99", "content/templates/new.txt(2,40): no class answers Nobody", "content/templates/new.txt(3,18): there is no text No/Such/Text",
            "content/templates/new.txt(4,6): there is no template Nowhere",
            "src/Nimbrook.Game/AudioManager.New.cs(1,36): there is no sound SFX_Silence", "src/Nimbrook.Game/AudioManager.New.cs(2,19): only GetText(KEY).With(NUMBER) can say Bag/Days",
            "content/sheets/Enemy_Scenarios.tsv(2,1): in Sleepy nobody ever comes",
            "content/sheets/FGameNameDict.tsv(2,1): Level_Home_Ex has one name for ever: copies of saved games are found by it", "content/sheets/FGameNameDict.tsv(3,1): Old has more cells than there are columns",
        }) Assert.Contains(fault, faults);
        Assert.Contains(faults, fault => fault.StartsWith("content/names/pictures.tsv(") && fault.EndsWith(": flower_1 is there twice"));
        foreach (string fault in new[]
        {
            "Level_4_6 has no place on the map: LevelIndex.tsv does not name it", "nothing opens Level_4_6: it stands in no row under LevelUnlocks",
            "nobody draws shel_6", "Shell_5 has neither a picture under \"# picture\" nor a template in content/templates",
            "there is no object Life_Orb_99_Root", "Shell_7 takes the place of Shell_6 in their chain", "there is no button victoryChests",
            "TargetCategory: \"Pennies\" is no category; content/names/values.tsv has them all",
        })
            Assert.Contains(faults, found => found.EndsWith(fault));
        Assert.Contains(faults, fault => fault.StartsWith("content/sheets/Object_Definitions.tsv(") && fault.Contains(": nobody can get Paper_Boat_1: "));
        Assert.Contains(faults, fault => fault.Contains("(2,107): the book asks for all that comes of Dreamflower_1, and the camp never wishes for it"));
        Assert.Contains(faults, fault => fault.StartsWith("content/names/columns.tsv(") && fault.Contains(": the code reads Chain # of Levels, and no row has it"));
        Assert.Contains(faults, fault => fault.StartsWith("content/sheets/DailyTaskData.tsv(3,2): another task of this day has the Id \"0\""));
        Assert.Contains(faults, fault => fault.StartsWith("content/sheets/Kites.tsv: content/names/sheets.tsv does not name it"));
        Assert.Contains(faults, fault => fault.EndsWith("there is no variable Premium Cost per Bomb"));
        Assert.Contains(faults, fault => fault.EndsWith("nobody says Nobody/Asks"));
        Assert.Contains(faults, fault => fault.StartsWith("content/sheets/Object_Definitions.tsv(") && fault.Contains(": Element_LootBall_Reward has neither a picture "));
        Assert.Contains(faults, fault => fault.StartsWith("content/sheets/Combos.tsv(2,1): ") && fault.Contains("Dreamflower_l"));
        Assert.Contains(faults, fault => fault.StartsWith("content/sheets/Object_Definitions.tsv(3,") && fault.Contains("Obj/Name/Dreamflower_2"));

        void Change(string file, string from, string to)
        {
            string path = Path.Combine(folder.Path, file), text = File.ReadAllText(path);
            Assert.Contains(from, text);
            File.WriteAllText(path, text.Replace(from, to));
        }
    }

    static TemporaryFolder Content()
    {
        var folder = new TemporaryFolder();
        foreach (string part in read) Copy(Path.Combine(SourceContent.Repository, part), Path.Combine(folder.Path, part));
        return folder;
    }

    static string[] Check(string folder)
    {
        string tool = Path.Combine(SourceContent.Repository, "artifacts/pack/pack.dll");
        using var check = Process.Start(new ProcessStartInfo("dotnet", [tool, "check", "--games", "0"]) { WorkingDirectory = folder, RedirectStandardOutput = true })!;
        string said = check.StandardOutput.ReadToEnd();
        check.WaitForExit();
        return said.Split('\n', StringSplitOptions.RemoveEmptyEntries);
    }

    static void Copy(string from, string to)
    {
        foreach (string file in Directory.GetFiles(from, "*", SearchOption.AllDirectories).Where(file => !file.Contains("/obj/") && !file.Contains("/bin/")))
        {
            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }
}
