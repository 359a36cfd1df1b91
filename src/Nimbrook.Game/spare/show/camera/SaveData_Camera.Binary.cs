/*
 * Passes the camera's position and then its orthographic size to the old record's fields, under
 * format 1.
 */
namespace Nimbrook;

public sealed partial class SaveData_Camera : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1).Value(ref m_position).Value(ref m_orthographicSize);
}
