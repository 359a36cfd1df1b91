using Nimbrook;
using Keys = CorvaneGames.Nimbrook.Activity.SyncData_CompetitionSeason.Keys;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>From when to when a season of the pass runs, in a save.</summary>
public sealed partial class SaveData_CompetitionSeason : SaveRecord<SyncData_CompetitionSeason>
{
    public SaveData_TimeStamp startTime = new(), endTime = new();

    protected override void Fields(RecordFields f) => f.Record(Keys.startTime, ref startTime).Record(Keys.endTime, ref endTime);
}

public sealed class SyncData_CompetitionSeason : KeyedSyncObject<SyncData_CompetitionSeason.Keys>
{
    public enum Keys { startTime, endTime }
}
