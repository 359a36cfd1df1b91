using System.Globalization;
using Keys = Nimbrook.SyncData_MonsterHome.Keys;

namespace Nimbrook;

/// <summary>Who sleeps and who rests in a home of creatures, in a save.</summary>
public sealed partial class SaveData_MonsterHome : SaveRecord<SyncData_MonsterHome>
{
    public List<ulong>? m_sleeperGuids, m_relaxerGuids;
    public bool m_existsSleepAppt;
    public SaveData_TimeStamp? m_sleepTimeAppointment;   // when the sleep ends

    public override void Put(SyncWriter to)
    {
        Put(to, Keys.SleeperGuids, m_sleeperGuids);
        Put(to, Keys.RelaxerGuids, m_relaxerGuids);
        if (m_existsSleepAppt && m_sleepTimeAppointment != null) to.Set(Keys.SleepTimeAppointment, m_sleepTimeAppointment);
    }

    public override void Import(QmSyncObject data)
    {
        m_sleeperGuids = Read(data.Node(Keys.SleeperGuids), "sleeper");
        m_relaxerGuids = Read(data.Node(Keys.RelaxerGuids), "relaxer");
        m_existsSleepAppt = data.TryGetRecord(Keys.SleepTimeAppointment, out m_sleepTimeAppointment);
    }

    static void Put(SyncWriter to, Keys key, List<ulong>? guids)
    {
        to.Open(key);
        for (int i = 0; i < (guids?.Count ?? 0); i++) to.Set(IntToString.Get(i), guids![i].ToString(CultureInfo.InvariantCulture));
        to.Close();
    }

    static List<ulong> Read(QmSyncObject list, string who)
    {
        var guids = new List<ulong>();
        for (int i = 0; i < list.IntKeyDataCount; i++)
        {
            string? text = list.GetString(i);
            if (ulong.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out ulong guid)) guids.Add(guid);
            else Log.Error($"Failed to import {who} guid: {text}");
        }
        return guids;
    }
}

public sealed class SyncData_MonsterHome : KeyedSyncObject<SyncData_MonsterHome.Keys>
{
    public enum Keys { SleeperGuids, RelaxerGuids, SleepTimeAppointment }
}
