/*
 * Copies the keys into a new array of texts.
 */
namespace Nimbrook;

public partial class UberDictionary<TKey, TValue>
{
    public string[] GetKeysAsStrings() => [.. entries.Keys.Select(key => key.ToString() ?? "")];
}
