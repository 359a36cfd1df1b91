using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>How far a camp has come.</summary>
readonly record struct Growth(int Glow, int Stars, int Islet, int Hours);

/// <summary>One of the valley's folk, who keeps a camp beside the player's. What becomes of it follows from <c>content/platform/folk.tsv</c> and the day.</summary>
/// <param name="Start">Days before the player came.</param>
/// <param name="Pace">Days of growth in a day.</param>
/// <param name="Wonders">In the order in which they are found.</param>
sealed record Neighbour(string Id, string Camp, string Picture, int Gender, string Tag, int Start, double Pace, string[] Wonders)
{
    const int DaysForAWonder = 25, DaysForALike = 2, MostFriends = 12;

    public static readonly Neighbour[] All = [.. Tables.Read("folk.tsv").Select(static row => new Neighbour(row[0], row[1], row[2], int.Parse(row[3]), row[4], int.Parse(row[5]), double.Parse(row[6], CultureInfo.InvariantCulture), row[7].Split(',')))];
    static readonly double[][] growth = [.. Tables.Read("growth.tsv").Select(static row => Array.ConvertAll(row, static number => double.Parse(number, CultureInfo.InvariantCulture)))];

    public static Neighbour? Find(string id) => Array.Find(All, who => who.Id == id);
    public static bool HasCamp(string name) => Array.Exists(All, who => who.Camp.Equals(name.Trim(), StringComparison.OrdinalIgnoreCase));

    /// <param name="day">Since the player came.</param>
    public Growth On(int day)
    {
        double age = (Start + day) * Pace;
        int next = Math.Clamp(Array.FindIndex(growth, row => row[0] > age) is > 0 and var found ? found : growth.Length - 1, 1, growth.Length - 1);
        var (before, after) = (growth[next - 1], growth[next]);
        int At(int column) => (int)(before[column] + (after[column] - before[column]) * Math.Min(1, (age - before[0]) / (after[0] - before[0])));
        return new(At(1), At(2), At(3), At(4));
    }

    public int Likes(int day) => (Start + day) / DaysForALike;
    public int Friends => 3 + (int)(Lot.Draw("friends", Id) * (MostFriends - 2));

    /// <summary>What others see of him, as the game keeps it.</summary>
    public JsonObject Card(int day)
    {
        var now = On(day);
        var found = Wonders.Take((int)((Start + day) * Pace) / DaysForAWonder).Select((name, place) => (JsonNode)new JsonObject { ["type"] = 1, ["name"] = name, ["count"] = place == 0 ? 2 : 1 });
        return new()
        {
            ["0"] = Camp, ["1"] = Picture, ["2"] = Gender, ["3"] = now.Glow, ["4"] = now.Stars, ["5"] = now.Islet, ["6"] = now.Hours * 3600, ["7"] = new JsonArray([.. found]).ToJsonString(), ["8"] = "[]",
            ["tag"] = Tag, ["likes"] = Likes(day), ["friendcount"] = Friends,
        };
    }
}
