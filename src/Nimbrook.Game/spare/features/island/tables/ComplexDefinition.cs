/*
 * Parses a prefab name, giving back the value itself where that fails, and tells whether a value
 * is known.
 */
namespace Nimbrook;

public partial record ComplexDefinition
{
    public static string TryGetParsePrefabNameSafe(string value, MatchObjectDefinition? source) => TryGetParsePrefabName(value, source) ?? value;

    public static bool HasKey(string value) => TryGetValue(value, out _);
}
