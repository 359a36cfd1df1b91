/*
 * Translates between the numbers of a record's keys and their names in the enum TKeys. The lookups
 * by value and by name also leave the number they found in intKey; one that fails leaves intKey as
 * it was.
 */
using System.Globalization;

namespace Nimbrook;

/// <summary>The tree of one kind of record, which knows the names of its keys.</summary>
public abstract class KeyedSyncObject<TKeys> : QmSyncObject where TKeys : struct, Enum
{
    public override string? GetEnumKeyNameByValue(object? value)
    {
        if (!int.TryParse(Convert.ToString(value, CultureInfo.InvariantCulture), NumberStyles.Integer, CultureInfo.InvariantCulture, out int key)) return null;

        intKey = key;
        // A number without a name still counts as found and comes back as its digits.
        return Enum.GetName(typeof(TKeys), key) ?? IntToString.Get(key);
    }

    public override bool GetEnumKeyValueByName(string name)
    {
        // Digits parse too, so "12" is accepted even where no key has that number.
        if (!Enum.TryParse(name, ignoreCase: true, out TKeys key)) return false;

        intKey = Convert.ToInt32(key);
        return true;
    }

    public override List<string> GetEnumKeyNames() => [.. Enum.GetNames<TKeys>()];
    public override string GetKeyString(string itemKey) => Enum.Parse<TKeys>(itemKey).ToString();
}
