namespace Nimbrook;

/// <summary>A record. Export reads nothing but the record itself, because it may run on another thread.</summary>
public interface ISyncObject
{
    QmSyncObject Export();
    void Import(QmSyncObject data);
}

/// <summary>A record that lists its values once, for the tree of <see cref="ISyncObject.Export"/> and for a text made without one.</summary>
public interface ISyncFields : ISyncObject
{
    void Put(SyncWriter to);
}
