/*
 * Stores the season's start and end as two records, the start first.
 */
namespace CorvaneGames.Nimbrook.Activity;

[OldFile(QmSaveLoad.CompetitionSeason)]
public sealed partial class SaveData_CompetitionSeason : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(27, first: 0).Record(ref startTime).Record(ref endTime);
}
