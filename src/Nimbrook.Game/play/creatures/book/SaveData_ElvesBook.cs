using Keys = Nimbrook.SyncData_ElvesBook.Keys;

namespace Nimbrook;

/// <summary>Which breeds the player has met, and whose page he has opened, in a save.</summary>
public sealed partial class SaveData_ElvesBook : SaveRecord<SyncData_ElvesBook>
{
    public List<string> seenBreeds = [], discoveredBreeds = [];

    protected override void Fields(RecordFields f) => f.List(Keys.SeenBreeds, ref seenBreeds).List(Keys.DiscoveredBreeds, ref discoveredBreeds);
}

public sealed class SyncData_ElvesBook : KeyedSyncObject<SyncData_ElvesBook.Keys>
{
    public enum Keys { SeenBreeds, DiscoveredBreeds }
}
