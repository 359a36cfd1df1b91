namespace Nimbrook;

/// <summary>What records that list their values once have in common.</summary>
public abstract class SaveRecord<TTree> : ISyncFields where TTree : QmSyncObject, new()
{
    public abstract void Put(SyncWriter to);
    public abstract void Import(QmSyncObject data);
    public QmSyncObject Export() => SyncTree.Of<TTree>(this);
}
