/*
 * Lists the profile's fields in file order. Gone keeps the place of values without a field; the
 * last six are handled only when not reading.
 */
namespace Nimbrook;

[OldFile(QmSaveLoad.UserModalPlayer)]
public sealed partial class SaveData_UserModalPlayer : IOldRecord
{
    void IOldRecord.Fields(OldFields f)
    {
        f.Format(33, first: 33).Value(ref ProfilePicUrl).Gone<string>().Value(ref CampName).Gone<string>().Value(ref DragonPower).Gone<int>().Value(ref Score).Value(ref StarCount);
        if (!f.IsReading) f.Gone<string>().Gone<string>().Gone<bool>().Gone<string>().Gone<int>().Gone<int>();
    }
}
