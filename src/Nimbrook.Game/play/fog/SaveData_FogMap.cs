using Keys = Nimbrook.SyncData_FogMap.Keys;

namespace Nimbrook;

/// <summary>Which fog lies on each cell of a board, in a save.</summary>
public sealed partial class SaveData_FogMap : SaveRecord<SyncData_FogMap>
{
    public FogGroupID[]?[]? m_fogGroupIDMap;   // columns of rows; a copy, for the fog changes while this is written

    public override void Put(SyncWriter to)
    {
        if (m_fogGroupIDMap == null) return;

        to.Open(Keys.Map);
        for (int x = 0; x < m_fogGroupIDMap.Length; x++)
        {
            if (m_fogGroupIDMap[x] is not { } column) continue;

            to.Open(IntToString.Get(x));
            for (int y = 0; y < column.Length; y++) to.Set(IntToString.Get(y), Enum.GetName(column[y]) ?? column[y].ToString());
            to.Close();
        }
        to.Close();
    }

    public override void Import(QmSyncObject data)
    {
        if (!data.Has(Keys.Map)) return;

        var map = data.Node(Keys.Map);
        m_fogGroupIDMap = new FogGroupID[map.IntKeyDataCount][];
        for (int x = 0; x < m_fogGroupIDMap.Length; x++)
        {
            var column = map.GetSyncObjectReference(x);
            var groups = m_fogGroupIDMap[x] = new FogGroupID[column.IntKeyDataCount];
            for (int y = 0; y < groups.Length; y++)
                if (!Enum.TryParse(column.GetString(y), out groups[y])) Log.Error($"Failed to import FogGroupID[{x}][{y}] : {column.GetString(y)}");
        }
    }
}

public sealed class SyncData_FogMap : KeyedSyncObject<SyncData_FogMap.Keys>
{
    public enum Keys { Map }
}
