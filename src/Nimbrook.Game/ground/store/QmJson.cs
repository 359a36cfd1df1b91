using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Nimbrook;

/// <summary>JSON of plain objects with public members, for small things that are no records.</summary>
public static class QmJson
{
    static JsonSerializerOptions options = new() { IncludeFields = true };

    /// <summary>
    /// Kinds that the compiler has looked at. All others can be read, too, but getting to know one takes many times as long as reading it.
    /// Also of these a worker looks at the first, where somebody waits.
    /// </summary>
    public static void Know(JsonSerializerContext[] kinds)
    {
        options = new() { IncludeFields = true, TypeInfoResolver = JsonTypeInfoResolver.Combine([.. kinds, new DefaultJsonTypeInfoResolver()]) };
        if (App.HasAudience) Tasks.Run(() => KindsOf(kinds).Count(static kind => JsonSerializer.Serialize((object?)null, kind, options) != "")).Forget();
    }

    /// <summary>Those that are named above them.</summary>
    internal static IEnumerable<Type> KindsOf(params JsonSerializerContext[] known) =>
        known
            .SelectMany(static one => one.GetType().GetCustomAttributesData())
            .Where(static data => data.AttributeType == typeof(JsonSerializableAttribute))
            .Select(static data => (Type)data.ConstructorArguments[0].Value!);

    public static string? Serialize(object? i_object)
    {
        try { return JsonSerializer.Serialize(i_object, options); }
        catch (Exception error)
        {
            Log.Error("Exception while serializing data: " + error);
            return null;
        }
    }

    public static T? Deserialize<T>(string? i_jsonString)
    {
        try { return JsonSerializer.Deserialize<T>(i_jsonString ?? "", options); }
        catch (Exception error)
        {
            Log.Error("Exception while deserialing data: " + error);
            return default;
        }
    }
}
