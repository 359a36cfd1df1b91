/*
 * Describes the battle pass save for the old binary format, with two times that only formats from
 * 24 on contain.
 */
namespace CorvaneGames.Nimbrook.Activity;

[OldFile(QmSaveLoad.Activity_BattlePass)]
public sealed partial class SaveData_BattlePassActivity : IOldRecord
{
    void IOldRecord.Fields(OldFields f)
    {
        f.Format(24, first: 0).Value(ref curentLevel).Value(ref curentScore).List(ref receiveNormal).List(ref receivePay).Value(ref monthly).Value(ref isPayGoldPass).Value(ref nextLevelTimesDoneSoFar)
            .Since(24).Record(ref payGoldTime).Record(ref clearPayTime);
        // The level is not among the fields read, so 0 is raised to 1 here.
        if (f.IsReading) vipLevel = Math.Max(1, vipLevel);
    }
}
