using Nimbrook;
using Keys = CorvaneGames.Nimbrook.Activity.SyncData_CompetitionSeason.Keys;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>From when to when a season of the pass runs, in a save.</summary>
public sealed partial class SaveData_CompetitionSeason : SaveRecord<SyncData_CompetitionSeason>
{
    public SaveData_TimeStamp startTime = new(), endTime = new();

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.startTime, startTime);
        to.Set(Keys.endTime, endTime);
    }

    public override void Import(QmSyncObject data)
    {
        if (data.TryGetRecord(Keys.startTime, out SaveData_TimeStamp? start)) startTime = start;
        if (data.TryGetRecord(Keys.endTime, out SaveData_TimeStamp? end)) endTime = end;
    }
}

public sealed class SyncData_CompetitionSeason : KeyedSyncObject<SyncData_CompetitionSeason.Keys>
{
    public enum Keys { startTime, endTime }
}
