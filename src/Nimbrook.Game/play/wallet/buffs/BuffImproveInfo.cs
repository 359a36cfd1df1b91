namespace Nimbrook;

/// <summary>When a buff ends. Saves keep the names.</summary>
public enum BuffTimeTypeID { None, Forever, TimeEnd, NumberOfTimes }

/// <summary>One buff that somebody gave to the player.</summary>
public sealed class BuffImproveInfo
{
    public const string BUFF_SOURCE_BATTLEPASS = "battlePass";

    const float MostSpeed = 5, MostElse = 10;

    public readonly BuffImproveID m_buffID;
    public readonly BuffTimeTypeID m_timeType;
    public readonly TimeStamp m_startTime, m_endTime;
    public readonly int m_numberOfTimes;
    public readonly string m_sourceName;
    public readonly bool IsIncreate;                    // makes those of its kind stronger that run already
    public float m_buffValue;                           // a fraction, for kinds given in percent

    public BuffImproveInfo(BuffImproveID id, int value, BuffTimeTypeID timeType, int secondsFromNow, int number, bool increase, string source)
    {
        (m_buffID, m_timeType, m_numberOfTimes, IsIncreate, m_sourceName) = (id, timeType, number, increase, source);
        m_buffValue = BuffData.GetBuffDataByID(id) is { percentage: true } ? value / 100f : value;
        (m_startTime, m_endTime) = (new(), new(secondsFromNow));
    }

    public BuffImproveInfo(SaveData_BuffImprove data, bool increase = false)
    {
        IsIncreate = increase;
        (m_buffID, m_buffValue, m_timeType, m_numberOfTimes, m_sourceName) = (data.buffId, data.buffValue, data.buffType, data.numberOfTimes, data.sourceName);
        (m_startTime, m_endTime) = (new(data.startTime), new(data.endTime));
    }

    /// <summary>Only one of its kind at a time.</summary>
    public bool IsSingleBuff => m_buffID == BuffImproveID.Dragon_Reduce_Sleep_Time;

    /// <summary>All of a kind together stay below it.</summary>
    public float MaxValue => m_buffID is BuffImproveID.Dragon_Build_Speed or BuffImproveID.Dragon_Move_Speed or BuffImproveID.Dragon_Collection_Speed ? MostSpeed : MostElse;

    public bool IsRunning => m_timeType switch
    {
        BuffTimeTypeID.NumberOfTimes => m_numberOfTimes > 0,
        BuffTimeTypeID.TimeEnd => m_endTime.Going,
        _ => true,
    };

    public SaveData_BuffImprove GetSaveDataObject() => new()
    {
        buffId = m_buffID, buffValue = m_buffValue, buffType = m_timeType, numberOfTimes = m_numberOfTimes, sourceName = m_sourceName,
        startTime = m_startTime.GetSaveDataObject(), endTime = m_endTime.GetSaveDataObject(),
    };
}
