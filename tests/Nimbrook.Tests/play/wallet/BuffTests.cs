/*
 * Feeds buffs of one kind to the shared BuffImproveManager and compares the total it reports with
 * the total a row expects. The same total must then survive a trip through saved data, and it must
 * fall to zero once the newcomers' buffs are ended.
 */
using Xunit;

namespace Nimbrook.Tests;

public class BuffTests
{
    static BuffImproveInfo Buff(BuffImproveID kind, float value, int seconds = 60, bool increase = false) =>
        new(new SaveData_BuffImprove { buffId = kind, buffValue = value, buffType = BuffTimeTypeID.TimeEnd, endTime = new TimeStamp(seconds).GetSaveDataObject() }, increase);

    /// <summary>Buffs in their order, "+" raises those that run, "!" is over already → all of the kind together.</summary>
    [Theory]
    [InlineData("Dragon_Move_Speed 0.1 0.2", 0.3f)]
    [InlineData("Dragon_Move_Speed 3 2.5 1", 4)]            // never five times as fast
    [InlineData("Dragon_Move_Speed 0.1 0.3 +0.2", 0.5f)]
    [InlineData("Dragon_Move_Speed +0.2", 0)]
    [InlineData("Dragon_Move_Speed 0.1 !0.5", 0.1f)]
    [InlineData("Dragon_Reduce_Sleep_Time 0.3 0.2", 0.3f)]  // only the strongest one
    [InlineData("Dragon_Reduce_Sleep_Time 0.2 0.3", 0.3f)]
    public void Buffs_together(string buffs, float total) => Fresh.Start(buffs, total, static (buffs, total) =>
    {
        string[] parts = buffs.Split(' ');
        var kind = Enum.Parse<BuffImproveID>(parts[0]);
        // The mark is cut off before the number is read: "+0.2" becomes 0.2 with increase set and
        // 60 seconds to run, while "!0.5" becomes 0.5 with an end one second in the past.
        foreach (string buff in parts[1..])
            BuffImproveManager.Instance.AddBuff(Buff(kind, float.Parse(buff.TrimStart('+', '!')), buff[0] == '!' ? -1 : 60, buff[0] == '+'));
        Assert.Equal(total, BuffImproveManager.GetBuffValue(kind), 0.001f);

        // Emptying the manager in between matters, since without the zero check a load that does
        // nothing would still show the old total.
        var saved = new SaveData_BuffImproveManager();
        saved.Import(BuffImproveManager.Instance.GetSaveDataObject().Export());
        BuffImproveManager.Instance.InitFromSaveData(null);
        Assert.Equal(0, BuffImproveManager.GetBuffValue(kind));

        BuffImproveManager.Instance.InitFromSaveData(saved);
        Assert.Equal(total, BuffImproveManager.GetBuffValue(kind), 0.001f);

        BuffImproveManager.Instance.EndThoseOfNewcomers();
        Assert.Equal(0, BuffImproveManager.GetBuffValue(kind));
    });
}
