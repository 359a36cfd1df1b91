namespace Nimbrook;

public partial interface IWDataStore
{
    void SetLong(object key, long valueToSet, bool flush);
    void PersistData();
}

/// <summary>A store behind the service.</summary>
public interface IDataStoreAdapter : IRDataStore, IWDataStore;
