using Keys = Nimbrook.SyncData_Cell.Keys;

namespace Nimbrook;

/// <summary>One cell of a board, in a save.</summary>
public sealed partial class SaveData_Cell : SaveRecord<SyncData_Cell>
{
    public int m_xIndex, m_yIndex;
    public bool m_exists_deathComponent;
    public SaveData_DeathComponent? m_deathSaveData;
    public bool m_isKeyhole, m_isUnlocked;
    public string? m_keyedFogGroupIdName, m_keyObjectPrefabName;   // only for keyholes: what it opens, and what fits

    (int X, int Y, string? Guid) named;   // the record is filled for the same cell again and again

    public string GUID
    {
        get
        {
            if (named.Guid == null || (named.X, named.Y) != (m_xIndex, m_yIndex)) named = (m_xIndex, m_yIndex, GetGuidForIndex(m_xIndex, m_yIndex));
            return named.Guid!;
        }
    }

    public static string GetGuidForIndex(int x, int y) => $"{x}_{y}";

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.XIndex, m_xIndex);
        to.Set(Keys.YIndex, m_yIndex);
        to.Set(Keys.Death, m_exists_deathComponent ? m_deathSaveData : null);
        to.Set(Keys.IsKeyhole, m_isKeyhole);
        to.Set(Keys.IsUnlocked, m_isUnlocked);
        to.Set(Keys.FogGroupID, m_keyedFogGroupIdName);
        to.Set(Keys.KeyPrefabName, m_keyObjectPrefabName);
    }

    public override void Import(QmSyncObject data)
    {
        m_xIndex = data.GetInt(Keys.XIndex);
        m_yIndex = data.GetInt(Keys.YIndex);
        m_exists_deathComponent = data.TryGetFilledRecord(Keys.Death, out m_deathSaveData);
        m_isKeyhole = data.GetBool(Keys.IsKeyhole);
        m_isUnlocked = data.GetBool(Keys.IsUnlocked);
        m_keyedFogGroupIdName = data.GetString(Keys.FogGroupID);
        m_keyObjectPrefabName = data.GetString(Keys.KeyPrefabName);
    }
}

public sealed class SyncData_Cell : KeyedSyncObject<SyncData_Cell.Keys>
{
    public enum Keys { XIndex, YIndex, Death, IsKeyhole, IsUnlocked, FogGroupID, KeyPrefabName }
}
