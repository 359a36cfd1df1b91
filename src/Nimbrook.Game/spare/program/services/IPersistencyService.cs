namespace Nimbrook;

/// <summary>Typed values by key, to be read. Asked for as another type than it was stored, a key is missing.</summary>
public interface IRDataStore
{
    object? this[object key, object? defaultValue] { get; }

    bool HasKey(object key);
    float GetFloat(object key, float def);
    long GetLong(object key, long def);
    int GetInt(object key, int def);
    string GetString(object key, string def);
    bool GetBool(object key, bool def);
}

/// <summary>The same, to be written. What is flushed is on the disk when the call returns; all else after <see cref="PersistData"/>.</summary>
public interface IWDataStore
{
    object this[object key] { set; }

    void SetFloat(object key, float valueToSet, bool flush);
    void SetInt(object key, int valueToSet, bool flush);
    void SetString(object key, string valueToSet, bool flush);
    void SetBool(object key, bool valueToSet, bool flush);
    void Remove(object key);
    void DeleteAll();
    object[] GetKeys();

    void SetLong(object key, long valueToSet, bool flush);
    void PersistData();
}

public interface IPersistencyService : IRDataStore, IWDataStore;

/// <summary>A store behind the service.</summary>
public interface IDataStoreAdapter : IRDataStore, IWDataStore;
