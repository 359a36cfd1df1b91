/*
 * Describes an object label at format 1, with its text as the only field.
 */
namespace Nimbrook;

public sealed partial class SaveData_ObjectLabelComponent : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1).Value(ref m_labelText);
}
