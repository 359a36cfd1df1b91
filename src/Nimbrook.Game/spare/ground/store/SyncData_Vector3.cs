/*
 * Builds a node from three floats under the keys x, y and z, and reads one as a Vector3.
 */
namespace Nimbrook;

public partial class SyncData_Vector3
{
    public static SyncData_Vector3 Migrate(float x, float y, float z)
    {
        var data = new SyncData_Vector3();
        data.SetValue("x", x);
        data.SetValue("y", y);
        data.SetValue("z", z);
        return data;
    }

    public Vector3 ToVector3() => Read(this);
}
