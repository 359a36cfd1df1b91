using Nimbrook;
using Keys = CorvaneGames.Nimbrook.Activity.SyncData_CompetitionSeason.Keys;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>From when to when a season of the pass runs, in a save.</summary>
public sealed class SaveData_CompetitionSeason : SaveRecord<SyncData_CompetitionSeason>, IBinarySerialization
{
    public SaveData_TimeStamp startTime = new(), endTime = new();

    protected override void Fields(RecordFields f) => f.Format(27, first: 0).Record(Keys.startTime, ref startTime).Record(Keys.endTime, ref endTime);
}

public sealed class SyncData_CompetitionSeason : KeyedSyncObject<SyncData_CompetitionSeason.Keys>
{
    public enum Keys { startTime, endTime }
}
