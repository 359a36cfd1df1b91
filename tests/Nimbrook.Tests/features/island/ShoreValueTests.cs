using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class ShoreValueTests
{
    static readonly KeptValue[] values =
    [
        new(static () => { LocalDB.UpdateDemonIslandExWorkerTime(5, false); LocalDB.UpdateDemonIslandExWorkerTime(9, false); }, "Key_DIEWBT=2", static () => LocalDB.ExWorkerTime, 9L),
        new(static () => LocalDB.UpdateIslandEnergySpendInOneDay(IslandEnergySpendTo.Mine, 30), "IEn.Spend1=30", static () => LocalDB.GetIslandEnergySpendInOneDay(IslandEnergySpendTo.Mine), 30),
    ];

    [Fact]
    public void Small_values_outlive_the_program()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static path => KeptValue.Write(path, values));
        Fresh.Start(folder.Path, static path => KeptValue.Read(path, values));
    }

    [Fact]
    public void Three_things_are_sped_up_in_one_visit_of_the_island() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        foreach (string thing in new[] { "1", "2", "3" })
        {
            Assert.True(LocalDB.CanSpeedUpIslandAD(thing));
            LocalDB.RecordIslandSpeedAD(thing);
            Assert.False(LocalDB.CanSpeedUpIslandAD(thing));
        }
        Assert.False(LocalDB.CanSpeedUpIslandAD("4"));
        LocalDB.ResetIslandADRecord();
        Assert.True(LocalDB.CanSpeedUpIslandAD("1"));

        Assert.True(LocalDB.IsIslandNewDay());
        LocalDB.UpdateIslandTime();
        Assert.False(LocalDB.IsIslandNewDay());
    });
}
