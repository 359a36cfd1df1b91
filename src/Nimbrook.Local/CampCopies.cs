using System.Text;
using System.Text.Json.Nodes;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>The copies that the player keeps of his whole camp, by their places. Each is a file of its own, so that no damage takes more than one.</summary>
sealed class CampCopies(ISettingsStore store, string folder)
{
    const string Card = "camp copy ";                   // what is seen of a copy before one goes back to it. Older games kept the whole of it there
    const string WithoutCamp = "\"Packed\":\"\"";       // so cards end today
    const string NoRoom = "no room";

    public JsonObject All() => new(Places.Select(place => KeyValuePair.Create(place, (JsonNode?)Read(place))));

    IEnumerable<string> Places => Files.Union(OfOlderGames);
    IEnumerable<string> Files => Directory.Exists(folder) ? Directory.GetFiles(folder).Select(static file => Path.GetFileName(file)).Where(IsPlace) : [];

    IEnumerable<string> OfOlderGames => store.Entries().Select(static entry => entry.Key)
        .Where(key => key.StartsWith(Card, StringComparison.Ordinal) && !store.GetText(key, "").Contains(WithoutCamp, StringComparison.Ordinal)).Select(static key => key[Card.Length..]);

    /// <summary>A copy whose file is spoilt still has its card: it does not vanish without a word.</summary>
    string Read(string place)
    {
        string card = store.GetText(Card + place, ""), file = Path.Combine(folder, place);
        try
        {
            if (!File.Exists(file)) Disk.Write(file, Encoding.UTF8.GetBytes(card));
            return File.ReadAllText(file) is var copy && Backend.IsRecord(copy) ? copy : card;
        }
        catch (Exception error) when (Disk.IsTrouble(error)) { return card; }
    }

    /// <summary>What was sent may be all that is left of a camp: it is on the disk before anybody hears of it. Without a copy the place becomes free.</summary>
    /// <returns>Why not, or null.</returns>
    public string? Keep(string place, string card, string copy)
    {
        if (!IsPlace(place)) return "there is no such place";

        string file = Path.Combine(folder, place);
        try
        {
            if (copy != "") Disk.Write(file, Encoding.UTF8.GetBytes(copy));
            else if (File.Exists(file)) File.Delete(file);
        }
        catch (Exception error) when (Disk.IsTrouble(error)) { return Disk.IsFull(error) ? NoRoom : error.Message; }

        if (copy == "") store.Delete(Card + place);
        else store.Set(Card + place, card);
        Task.WaitAny(store.Flush());
        return null;
    }

    public void RemoveAll()
    {
        foreach (string place in Places.ToList()) Keep(place, "", "");
    }

    /// <summary>It is the name of a file, and of nothing outside.</summary>
    static bool IsPlace(string name) => name != "" && name.All(static sign => char.IsAsciiLetterOrDigit(sign) || sign == ' ');
}
