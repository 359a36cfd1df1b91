/*
 * Describes changes to stored records in two shapes. Server actions are ISyncCommands that carry
 * key and value texts, and a sequence groups several of them by name. SyncActions instead carry a
 * patch tree for one file id. Both mark their kind with SyncCommandType, which each subclass
 * passes to its base or returns itself.
 */
namespace Nimbrook;

/// <summary>How stored records change.</summary>
public enum SyncCommandType { Undefined, save, patch, unsafe_patch, clear_file, sequence }

public interface ISyncCommand
{
    SyncCommandType ActionID { get; }
}

public record struct QmKeyValuePair(string key, string value);

/// <summary>A change that is told to a server in texts.</summary>
public abstract class TextServerAction(SyncCommandType actionID) : ISyncCommand
{
    public SyncCommandType ActionID => actionID;
    public QmKeyValuePair[] Data { get; set; } = [];
}

public sealed class SaveServerAction() : TextServerAction(SyncCommandType.save);
public sealed class PatchServerAction() : TextServerAction(SyncCommandType.patch);
public sealed class UnsafePatchServerAction() : TextServerAction(SyncCommandType.unsafe_patch);
public sealed class ClearFileServerAction() : TextServerAction(SyncCommandType.clear_file);

public sealed class SequenceServerAction : ISyncCommand
{
    public SyncCommandType ActionID => SyncCommandType.sequence;
    /// <summary>
    /// The items are commands of either kind, so a sequence can hold further sequences.
    /// </summary>
    public Dictionary<string, ISyncCommand> Items { get; set; } = [];
}

/// <summary>A change as what a record is patched with. An empty patch clears it.</summary>
public abstract class SyncAction(SyncCommandType type, string fileId, QmSyncObject patch)
{
    /// <summary>
    /// Taken from the enum member, such as "clear_file", so renaming a member changes this text.
    /// </summary>
    public string Name => type.ToString();
    public SyncCommandType ServerActionType => type;
    /// <summary>
    /// Starts with a single entry, the patch under its file id.
    /// </summary>
    public Dictionary<string, QmSyncObject> Patch { get; } = new() { [fileId] = patch };
}

/// <summary>
/// The new tree has no entries, which is what makes this patch a clearing one.
/// </summary>
public sealed class SyncAction_ClearFile(string fileId) : SyncAction(SyncCommandType.clear_file, fileId, new());
/// <summary>
/// The patch data goes through a QmSyncObject constructor, so Patch holds a new object and not the
/// caller's own.
/// </summary>
public sealed class SyncAction_PatchFile(string fileId, QmSyncObject patchData) : SyncAction(SyncCommandType.patch, fileId, new(patchData));
public sealed class SyncAction_UnsafePatchFile(string fileId, QmSyncObject patchData) : SyncAction(SyncCommandType.unsafe_patch, fileId, new(patchData));
