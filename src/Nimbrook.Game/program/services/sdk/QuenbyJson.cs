using System.Text.Encodings.Web;
using System.Text.Json;

namespace Nimbrook;

/// <summary>JSON as plain values: objects are dictionaries, arrays lists, numbers long or, with a point, double.</summary>
public static class QuenbyJson
{
    static readonly JsonSerializerOptions plainText = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Null for a text that is not JSON.</summary>
    public static object? Deserialize(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return null;

        try
        {
            using var document = JsonDocument.Parse(text);
            return Plain(document.RootElement);
        }
        catch (JsonException) { return null; }
    }

    static object? Plain(JsonElement value)
    {
        switch (value.ValueKind)
        {
            case JsonValueKind.Object:
                var members = new Dictionary<string, object?>();
                foreach (var member in value.EnumerateObject()) members[member.Name] = Plain(member.Value);
                return members;
            case JsonValueKind.Array: return value.EnumerateArray().Select(Plain).ToList();
            case JsonValueKind.String: return value.GetString();
            case JsonValueKind.Number: return value.TryGetInt64(out long whole) ? (object)whole : value.GetDouble();
            case JsonValueKind.True: return true;
            case JsonValueKind.False: return false;
            default: return null;
        }
    }

    public static string Serialize(object? value) => JsonSerializer.Serialize(value, plainText);
}
