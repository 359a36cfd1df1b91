using Keys = Nimbrook.SyncData_ObjectLabelComponent.Keys;

namespace Nimbrook;

/// <summary>The text that floats over an object, in a save.</summary>
public sealed partial class SaveData_ObjectLabelComponent : SaveRecord<SyncData_ObjectLabelComponent>
{
    public string? m_labelText;   // a text key, or the words themselves

    protected override void Fields(RecordFields f) => f.Value(Keys.LabelText, ref m_labelText);
}

public sealed class SyncData_ObjectLabelComponent : KeyedSyncObject<SyncData_ObjectLabelComponent.Keys>
{
    public enum Keys { LabelText }
}
