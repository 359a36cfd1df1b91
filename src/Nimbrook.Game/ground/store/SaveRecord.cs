namespace Nimbrook;

/// <summary>
/// What records have in common. A record lists its values in <see cref="Fields"/>, and that is all: one more value is one more line.
/// It is an <see cref="IBinarySerialization"/> when saves of it in the older form are still read.
/// </summary>
public abstract class SaveRecord<TTree> : ISyncFields where TTree : QmSyncObject, new()
{
    protected virtual void Fields(RecordFields f) { }

    // Records of their own kind write and read by themselves.
    public virtual void Put(SyncWriter to) => Fields(to.Fields);
    public virtual void Import(QmSyncObject data) => Fields(new(data));
    public virtual void Write(QmBinaryWriter w) => Fields(new(w));
    public virtual void Read(QmBinaryReader r) => Fields(new(r, this));

    public QmSyncObject Export() => SyncTree.Of<TTree>(this);
}
