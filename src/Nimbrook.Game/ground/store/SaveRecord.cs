namespace Nimbrook;

/// <summary>
/// What records have in common. A record lists its values in <see cref="Fields"/>, and that is all: one more value is one more line.
/// </summary>
public abstract class SaveRecord<TTree> : ISyncFields where TTree : QmSyncObject, new()
{
    protected virtual void Fields(RecordFields f) { }

    // Records of their own kind write and read by themselves.
    public virtual void Put(SyncWriter to) => Fields(to.Fields);
    public virtual void Import(QmSyncObject data) => Fields(new(data));

    public QmSyncObject Export() => SyncTree.Of<TTree>(this);
}
