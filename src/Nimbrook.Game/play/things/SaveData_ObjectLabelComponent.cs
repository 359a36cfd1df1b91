using Keys = Nimbrook.SyncData_ObjectLabelComponent.Keys;

namespace Nimbrook;

/// <summary>The text that floats over an object, in a save.</summary>
public sealed class SaveData_ObjectLabelComponent : SaveRecord<SyncData_ObjectLabelComponent>, IBinarySerialization
{
    public string? m_labelText;   // a text key, or the words themselves

    protected override void Fields(RecordFields f) => f.Format(1).Value(Keys.LabelText, ref m_labelText);
}

public sealed class SyncData_ObjectLabelComponent : KeyedSyncObject<SyncData_ObjectLabelComponent.Keys>
{
    public enum Keys { LabelText }
}
