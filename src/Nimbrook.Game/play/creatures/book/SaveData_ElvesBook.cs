using Keys = Nimbrook.SyncData_ElvesBook.Keys;

namespace Nimbrook;

/// <summary>Which breeds the player has met, and whose page he has opened, in a save.</summary>
public sealed partial class SaveData_ElvesBook : SaveRecord<SyncData_ElvesBook>
{
    public List<string> seenBreeds = [], discoveredBreeds = [];

    public override void Put(SyncWriter to)
    {
        to.SetList(Keys.SeenBreeds, seenBreeds);
        to.SetList(Keys.DiscoveredBreeds, discoveredBreeds);
    }

    public override void Import(QmSyncObject data)
    {
        seenBreeds = data.GetTexts(Keys.SeenBreeds);
        discoveredBreeds = data.GetTexts(Keys.DiscoveredBreeds);
    }
}

public sealed class SyncData_ElvesBook : KeyedSyncObject<SyncData_ElvesBook.Keys>
{
    public enum Keys { SeenBreeds, DiscoveredBreeds }
}
