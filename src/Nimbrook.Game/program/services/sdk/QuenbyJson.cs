/*
 * Turns JSON text into plain values and back without declared types. Deserialize walks the tokens
 * with one reader, passed by reference through the recursive Read, and gives null for anything it
 * cannot parse. Serialize does the reverse with Write, which handles the common types itself and
 * leaves the others to JsonSerializer. Both work on UTF-8 bytes in between and keep no state
 * between calls.
 */
using System.Buffers;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Nimbrook;

/// <summary>JSON as plain values: objects are dictionaries, arrays lists, numbers long or, with a point, double.</summary>
public static class QuenbyJson
{
    static readonly JavaScriptEncoder plainText = JavaScriptEncoder.UnsafeRelaxedJsonEscaping;
    static readonly JsonSerializerOptions forOthers = new() { Encoder = plainText };

    /// <summary>Null for a text that is not JSON.</summary>
    public static object? Deserialize(string? text)
    {
        // A blank text gives null just as the JSON word null does, so a caller cannot tell them
        // apart.
        if (string.IsNullOrWhiteSpace(text)) return null;

        try
        {
            var reader = new Utf8JsonReader(Encoding.UTF8.GetBytes(text));
            // The reader starts before the first token, and Read expects to stand on one.
            reader.Read();
            object? value = Read(ref reader);
            reader.Read();                              // fails when something follows
            return value;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException) { return null; }     // the latter for half a character
    }

    /// <summary>
    /// Starts on the first token of a value and ends on its last, so the loops below can simply
    /// read on to the next member or item.
    /// </summary>
    static object? Read(ref Utf8JsonReader reader)
    {
        switch (reader.TokenType)
        {
            case JsonTokenType.StartObject:
                var members = new Dictionary<string, object?>();
                while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
                {
                    string name = reader.GetString()!;
                    reader.Read();
                    // When a name occurs twice, the last value wins.
                    members[name] = Read(ref reader);
                }
                return members;
            case JsonTokenType.StartArray:
                var list = new List<object?>();
                while (reader.Read() && reader.TokenType != JsonTokenType.EndArray) list.Add(Read(ref reader));
                return list;
            case JsonTokenType.String: return reader.GetString();
            // 3 becomes a long; 3.0, 1e2 and whole numbers too big for a long become doubles.
            // Without the cast to object both branches would be converted to double.
            case JsonTokenType.Number: return reader.TryGetInt64(out long whole) ? (object)whole : reader.GetDouble();
            case JsonTokenType.True: return true;
            case JsonTokenType.False: return false;
            default: return null;
        }
    }

    public static string Serialize(object? value)
    {
        var text = new ArrayBufferWriter<byte>();
        // The writer must be disposed before the buffer is read, as that flushes its last bytes.
        using (var writer = new Utf8JsonWriter(text, new() { Encoder = plainText })) Write(writer, value);
        return Encoding.UTF8.GetString(text.WrittenSpan);
    }

    static void Write(Utf8JsonWriter writer, object? value)
    {
        switch (value)
        {
            case null: writer.WriteNullValue(); break;
            case string text: writer.WriteStringValue(text); break;
            case bool flag: writer.WriteBooleanValue(flag); break;
            case int number: writer.WriteNumberValue(number); break;
            case long number: writer.WriteNumberValue(number); break;
            // 3.0 is written as 3 and is therefore read back as a long. NaN and the infinities
            // throw, for JSON has no form for them.
            case double number: writer.WriteNumberValue(number); break;
            case Dictionary<string, object?> members:
                writer.WriteStartObject();
                foreach (var (name, member) in members)
                {
                    writer.WritePropertyName(name);
                    Write(writer, member);
                }
                writer.WriteEndObject();
                break;
            case List<object?> list:
                writer.WriteStartArray();
                foreach (object? item in list) Write(writer, item);
                writer.WriteEndArray();
                break;
            case IEnumerable<string> texts:
                writer.WriteStartArray();
                foreach (string text in texts) writer.WriteStringValue(text);
                writer.WriteEndArray();
                break;
            // Other dictionaries, other numeric types and classes come here and are written by
            // their runtime type.
            default: JsonSerializer.Serialize(writer, value, value.GetType(), forOthers); break;
        }
    }
}
