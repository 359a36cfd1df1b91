/*
 * Starts child programs that save without end, kills them after a random time and opens what they
 * left. The child prints a number once Flush has finished for it, and the parent takes the last
 * one printed as the least it must find. All keys must also hold the same number, since each save
 * writes them in one transaction.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>More kills: NIMBROOK_KILLS=500.</summary>
public class KillTests
{
    static readonly int kills = int.Parse(Environment.GetEnvironmentVariable("NIMBROOK_KILLS") ?? "24");
    static readonly string[] keys = ["_playerData", "Level_Home_Ex", "Level_Home_Ex_stats", "loose"];

    [Fact]
    public void A_program_killed_at_any_moment_leaves_its_last_save_whole()
    {
        // The fixed seed gives the same delays, 0 to 119 milliseconds, in each run.
        var random = new Random(5);
        Parallel.ForEach(Enumerable.Range(0, kills).Select(_ => random.Next(120)).ToArray(), new ParallelOptions { MaxDegreeOfParallelism = 3 }, milliseconds =>
        {
            using var folder = new TemporaryFolder();
            int reported = 0;
            using (var child = Child.Start(SaveForEver, folder.Path))
            {
                // Waits for "ready", so the delay starts with an open store.
                child.StandardOutput.ReadLine();
                child.WaitForExit(milliseconds);
                child.Kill();
                while (child.StandardOutput.ReadLine() is { } line) reported = int.TryParse(line, out int number) ? number : reported;
                child.WaitForExit();
            }

            using var store = new JournalStore(folder.Path);
            // A missing key counts as 0.
            int[] found = [.. keys.Select(key => int.Parse(store.GetText(key, "0 ").Split(' ')[0]))];
            Assert.All(found, number => Assert.Equal(found[0], number));
            // More than reported is fine: the kill may fall between the flush and the line that
            // tells it.
            Assert.True(found[0] >= reported, $"{found[0]} was found, {reported} had been reported");
        });
    }

    /// <summary>Writes its number into every key and says it when that is on the disk. Now and then everything is replaced, as by a cloud copy.</summary>
    static void SaveForEver(string folder)
    {
        using var store = new JournalStore(folder);
        Console.WriteLine("ready");
        string filling = new('x', 5000);
        for (int number = 1; ; number++)
        {
            // A for loop has one variable for all its rounds. A text made later would otherwise
            // take a later number.
            int now = number;
            store.Transaction(() =>
            {
                if (number % 5 == 0) store.DeleteAll();
                foreach (string key in keys) store.Set(key, () => $"{now} {filling}");
            }, keepBefore: number % 5 == 0);
            store.Flush().Wait();
            Console.WriteLine(number);
        }
    }
}
