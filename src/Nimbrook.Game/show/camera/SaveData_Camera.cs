using Keys = Nimbrook.SyncData_Camera.Keys;

namespace Nimbrook;

/// <summary>Where the player was looking, in a save.</summary>
public sealed partial class SaveData_Camera : SaveRecord<SyncData_Camera>
{
    public Vector3 m_position;
    public float m_orthographicSize;

    public override void Put(SyncWriter to)
    {
        SyncData_Vector3.Put(to, Keys.Position, m_position);
        to.Set(Keys.OrthoSize, m_orthographicSize);
    }

    public override void Import(QmSyncObject data)
    {
        m_position = SyncData_Vector3.Read(data.Node(Keys.Position));
        m_orthographicSize = data.GetFloat(Keys.OrthoSize);
    }
}

public sealed class SyncData_Camera : KeyedSyncObject<SyncData_Camera.Keys>
{
    public enum Keys { Position, OrthoSize }
}
