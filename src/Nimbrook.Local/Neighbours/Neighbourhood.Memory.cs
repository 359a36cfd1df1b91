using System.Text.Json.Nodes;

namespace Nimbrook.Local;

// Which gifts were sent and taken, the player's save remembers too: whoever goes back to an earlier camp finds those again that came after it.
sealed partial class Neighbourhood
{
    static readonly string[] ofGifts = [Sent, Taken, Jar, GivenNow];

    static bool IsOfGifts(string key) => Array.Exists(ofGifts, about => key.StartsWith(about, StringComparison.Ordinal));

    List<string> NotesOfGifts => [.. store.Entries().Select(static entry => entry.Key).Where(IsOfGifts)];

    string Memory() => new JsonObject(NotesOfGifts.Select(key => KeyValuePair.Create(key, Value(key)))).ToJsonString();
    JsonNode? Value(string key) => store.GetText(key, "") is { Length: > 0 } days ? days : store.GetInt(key, 0);

    /// <param name="memory">Empty in saves that know nothing of it. Somebody else may have written it: nothing but gifts is taken from there.</param>
    void Remember(string memory)
    {
        bool isBehind = hasHurried;
        hasHurried = false;
        if (isBehind || memory is not ['{', ..] || !Backend.IsRecord(memory)) return;

        foreach (string key in NotesOfGifts) store.Delete(key);
        foreach (var (key, value) in JsonNode.Parse(memory)!.AsObject().Where(static note => IsOfGifts(note.Key)))
            if (value is JsonValue number && number.TryGetValue(out int count)) store.Set(key, count);
            else store.Set(key, $"{value}");
    }
}
