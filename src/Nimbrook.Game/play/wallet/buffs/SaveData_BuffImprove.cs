/*
 * Holds one buff as plain data, which BuffImproveInfo fills from itself and is built from again on
 * loading. Fields ties each value to its key.
 */
using Keys = Nimbrook.SyncData_BuffImprove.Keys;

namespace Nimbrook;

/// <summary>One buff in a save.</summary>
public sealed partial class SaveData_BuffImprove : SaveRecord<SyncData_BuffImprove>
{
    public BuffImproveID buffId;
    public float buffValue;
    public BuffTimeTypeID buffType;
    public SaveData_TimeStamp startTime = new(), endTime = new();
    public int numberOfTimes;
    /// <summary>
    /// Stays when a binary record of format 20 is read, so that buff counts as one of the pass and
    /// ClearAllBattlePassBuff removes it.
    /// </summary>
    public string sourceName = BuffImproveInfo.BUFF_SOURCE_BATTLEPASS;

    /// <summary>A kind that nobody knows makes nothing better.</summary>
    protected override void Fields(RecordFields f) => f
        .Name(Keys.BuffId, ref buffId).Value(Keys.BuffValue, ref buffValue).Name(Keys.BuffType, ref buffType)
        .Record(Keys.StartTime, ref startTime).Record(Keys.EndTime, ref endTime).Value(Keys.NumberOfTimes, ref numberOfTimes)
        .Value(Keys.SourceName, ref sourceName);
}

public sealed class SyncData_BuffImprove : KeyedSyncObject<SyncData_BuffImprove.Keys>
{
    public enum Keys { BuffId, BuffValue, BuffType, StartTime, EndTime, NumberOfTimes, SourceName }
}
