using System.Globalization;
using Keys = Nimbrook.SyncData_BringHome.Keys;

namespace Nimbrook;

public enum BringHomeFromType { Level, DemonIsland }

/// <summary>Rewards that wait until the home camp is next loaded, in a save.</summary>
public sealed partial class SaveData_BringHome : SaveRecord<SyncData_BringHome>
{
    public const string k_saveFileName = "_BringHome";

    public List<SaveData_DrawnObject> m_drawnObjectsData = [];
    public BringHomeFromType m_fromType;   // of the last one; not saved

    protected override void Fields(RecordFields f) => f.List(Keys.DrawnObjects, ref m_drawnObjectsData, static thing => thing.m_guid.ToString(CultureInfo.InvariantCulture));
}

public sealed class SyncData_BringHome : KeyedSyncObject<SyncData_BringHome.Keys>
{
    public enum Keys { DrawnObjects }
}
