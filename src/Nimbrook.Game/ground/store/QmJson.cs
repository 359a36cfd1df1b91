using System.Text.Json;

namespace Nimbrook;

/// <summary>JSON of plain objects with public members, for small things that are no records.</summary>
public static class QmJson
{
    static readonly JsonSerializerOptions options = new() { IncludeFields = true };

    /// <summary>Has a worker get to know kinds of objects: reading the first one of a kind takes many times as long as all others.</summary>
    public static void Prepare(Type[] kinds)
    {
        if (!App.HasAudience) return;       // nobody waits for it

        Tasks.Run(() =>
        {
            foreach (var kind in kinds) JsonSerializer.Serialize((object?)null, kind, options);
            return true;
        }).Forget();
    }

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
