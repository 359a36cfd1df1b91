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
    public string sourceName = BuffImproveInfo.BUFF_SOURCE_BATTLEPASS;

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.BuffId, buffId.ToString());
        to.Set(Keys.BuffValue, buffValue);
        to.Set(Keys.BuffType, buffType.ToString());
        to.Set(Keys.StartTime, startTime);
        to.Set(Keys.EndTime, endTime);
        to.Set(Keys.NumberOfTimes, numberOfTimes);
        to.Set(Keys.SourceName, sourceName);
    }

    /// <summary>A kind that nobody knows makes nothing better.</summary>
    public override void Import(QmSyncObject data)
    {
        if (Enum.TryParse(data.GetString(Keys.BuffId), out BuffImproveID id) && Enum.IsDefined(id)) buffId = id;
        buffValue = data.GetFloat(Keys.BuffValue);
        if (Enum.TryParse(data.GetString(Keys.BuffType), out BuffTimeTypeID type)) buffType = type;
        if (data.TryGetRecord(Keys.StartTime, out SaveData_TimeStamp? start)) startTime = start;
        if (data.TryGetRecord(Keys.EndTime, out SaveData_TimeStamp? end)) endTime = end;
        numberOfTimes = data.GetInt(Keys.NumberOfTimes);
        sourceName = data.GetString(Keys.SourceName) ?? "";
    }
}

public sealed class SyncData_BuffImprove : KeyedSyncObject<SyncData_BuffImprove.Keys>
{
    public enum Keys { BuffId, BuffValue, BuffType, StartTime, EndTime, NumberOfTimes, SourceName }
}
