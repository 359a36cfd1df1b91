namespace Nimbrook;

/// <summary>What a buff makes better. Saves keep the names.</summary>
public enum BuffImproveID { None, Dragon_Build_Speed, Dragon_Move_Speed, Dragon_Collection_Speed, Dragon_Reduce_Sleep_Time, Dragon_Energe_Recovery, Dragon_Storage_Capacity }

/// <summary>The buffs that run now.</summary>
public sealed partial class BuffImproveManager
{
    public static readonly BuffImproveManager Instance = new();

    readonly List<BuffImproveInfo> m_BuffList = [];
    readonly float[] m_sceneBuff = new float[Enum.GetValues<BuffImproveID>().Length];   // all of a kind together

    /// <summary>All of a kind together, as a fraction: 0 when none runs. Cheap enough for every frame.</summary>
    public static float GetBuffValue(BuffImproveID id) => Instance.m_sceneBuff[(int)id];

    /// <summary>What it would be with another one that makes all weaker ones as strong as itself.</summary>
    public float ValueWith(BuffImproveID id, float value) => Math.Max(value, m_BuffList.Where(buff => buff.m_buffID == id && buff.IsRunning).Sum(buff => Math.Max(value, buff.m_buffValue)));

    /// <summary>False when it would change nothing.</summary>
    public bool AddBuff(BuffImproveInfo buff)
    {
        if (!(buff.IsIncreate ? AddToBuffValue(buff) : AddBuffList(buff))) return false;

        Changed();
        return true;
    }

    /// <summary>Raises those of its kind that are weaker, until their own end.</summary>
    bool AddToBuffValue(BuffImproveInfo buff)
    {
        if (!buff.IsRunning) return false;

        bool raised = false;
        foreach (var weaker in m_BuffList.Where(other => other.IsRunning && other.m_buffID == buff.m_buffID && other.m_buffValue < buff.m_buffValue))
        {
            weaker.m_buffValue = buff.m_buffValue;
            raised = true;
        }
        return raised;
    }

    /// <summary>Of a single kind the strongest stays.</summary>
    bool AddBuffList(BuffImproveInfo buff)
    {
        if (!buff.IsRunning || buff.IsSingleBuff && buff.m_buffValue < GetBuffValue(buff.m_buffID)) return false;

        if (buff.IsSingleBuff) m_BuffList.RemoveAll(other => !other.IsRunning || other.m_buffID == buff.m_buffID);
        m_BuffList.Add(buff);
        CalculateSceneBuff();
        return true;
    }

    /// <summary>Until then one that is over still counts.</summary>
    public void RemoveFinished()
    {
        if (m_BuffList.RemoveAll(static buff => !buff.IsRunning) > 0) Changed();
    }

    /// <summary>For a new season of the pass.</summary>
    public void ClearAllBattlePassBuff()
    {
        m_BuffList.RemoveAll(static buff => !buff.IsRunning || buff.m_sourceName == BuffImproveInfo.BUFF_SOURCE_BATTLEPASS);
        Changed();
    }

    /// <summary>A newcomer is one no more. Whoever has bought the pass keeps everything.</summary>
    public void EndThoseOfNewcomers()
    {
        if (Globals.TryCheckGoldenBall(false, RewardFromType.BigBattlePass)) return;

        m_BuffList.Clear();
        Changed();
    }

    void Changed()
    {
        CalculateSceneBuff();
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: false);
    }

    void CalculateSceneBuff()
    {
        Array.Clear(m_sceneBuff);
        foreach (var buff in m_BuffList)
        {
            ref float total = ref m_sceneBuff[(int)buff.m_buffID];
            if (total + buff.m_buffValue < buff.MaxValue) total += buff.m_buffValue;
            else Log.Error($"{buff.m_buffID} is too strong: {total} and {buff.m_buffValue} more");
        }
    }

    public SaveData_BuffImproveManager GetSaveDataObject() => new() { m_buffList = [.. m_BuffList.Where(static buff => buff.IsRunning).Select(static buff => buff.GetSaveDataObject())] };

    /// <summary>Those that ended while the game was closed are left out.</summary>
    public void InitFromSaveData(SaveData_BuffImproveManager? data)
    {
        m_BuffList.Clear();
        CalculateSceneBuff();
        foreach (var record in data?.m_buffList ?? []) AddBuffList(new(record));
    }
}
