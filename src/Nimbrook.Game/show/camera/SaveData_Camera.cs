using Keys = Nimbrook.SyncData_Camera.Keys;

namespace Nimbrook;

/// <summary>Where the player was looking, in a save.</summary>
public sealed class SaveData_Camera : SaveRecord<SyncData_Camera>, IBinarySerialization
{
    public Vector3 m_position;
    public float m_orthographicSize;

    protected override void Fields(RecordFields f) => f.Format(1).Value(Keys.Position, ref m_position).Value(Keys.OrthoSize, ref m_orthographicSize);
}

public sealed class SyncData_Camera : KeyedSyncObject<SyncData_Camera.Keys>
{
    public enum Keys { Position, OrthoSize }
}
