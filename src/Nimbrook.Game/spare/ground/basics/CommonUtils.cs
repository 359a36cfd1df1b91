/*
 * Turns enums into text and back, and reads values from the attributes of a type.
 */
using System.Reflection;

namespace Nimbrook;

public static class CommonUtils
{
    /// <summary>
    /// Null stays null; small letters do not depend on the player's language.
    /// </summary>
    public static string? EnumToString(Enum? i_enum, bool i_toLower = false) => i_toLower ? i_enum?.ToString().ToLowerInvariant() : i_enum?.ToString();

    /// <summary>Capital or small letters, but it must be a name of the enum.</summary>
    public static T ParseEnum<T>(string i_strValue) where T : struct, Enum => Enum.Parse<T>(i_strValue, ignoreCase: true);
}

public static class AttributeExtensions
{
    /// <summary>
    /// Inherited attributes count and the first one found decides; without any, the default comes
    /// back, such as 0 for an int.
    /// </summary>
    public static TValue? GetAttributeValue<TAttribute, TValue>(this Type type, Func<TAttribute, TValue> valueSelector) where TAttribute : Attribute =>
        type.GetCustomAttributes<TAttribute>(inherit: true).FirstOrDefault() is { } attribute ? valueSelector(attribute) : default;
}
