namespace Nimbrook;

/// <summary>A position in a save, under the names x, y and z.</summary>
public sealed partial class SyncData_Vector3 : KeyedSyncObject<SyncData_Vector3.Keys>
{
    public enum Keys { x, y, z }

    public static Vector3 Read(QmSyncObject data) => new(data.GetFloat("x"), data.GetFloat("y"), data.GetFloat("z"));

    public static void Put<TKey>(SyncWriter to, TKey key, Vector3 position) where TKey : struct, Enum
    {
        to.Open(key);
        to.Set("x", position.X);
        to.Set("y", position.Y);
        to.Set("z", position.Z);
        to.Close();
    }
}
