using Keys = Nimbrook.SyncData_Camera.Keys;

namespace Nimbrook;

/// <summary>Where the player was looking, in a save.</summary>
public sealed partial class SaveData_Camera : SaveRecord<SyncData_Camera>
{
    public Vector3 m_position;
    public float m_orthographicSize;

    protected override void Fields(RecordFields f) => f.Value(Keys.Position, ref m_position).Value(Keys.OrthoSize, ref m_orthographicSize);
}

public sealed class SyncData_Camera : KeyedSyncObject<SyncData_Camera.Keys>
{
    public enum Keys { Position, OrthoSize }
}
