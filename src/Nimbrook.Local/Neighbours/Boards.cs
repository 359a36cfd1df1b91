using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>
/// Who stands where. Neighbours gather their points hour by hour until a board ends, and what they have at an hour is always the same. Kept is
/// only the player's best score on each board.
/// </summary>
/// <param name="lastUpload">A record of the player's cloud copy, by its name.</param>
sealed class Boards(ISettingsStore store, string player, Func<string, string?> lastUpload)
{
    const string Best = "board ";
    const double Last = 12;                             // points of the last neighbour in the end
    const int WakesAt = 7, SleepsAt = 22;               // o'clock

    static readonly Dictionary<string, (int Days, double Top)> kinds = Tables.Read("boards.tsv").ToDictionary(static row => row[0], static row => (int.Parse(row[1]), double.Parse(row[2], CultureInfo.InvariantCulture)));

    /// <summary>Null when there is no such board.</summary>
    public JsonObject? Answer(string function, JsonObject body, DateTime now)
    {
        string name = (string?)body["event"] ?? "", key = (string?)body["key"] ?? "";
        if (!kinds.TryGetValue(name, out var kind) || !key.StartsWith(name, StringComparison.Ordinal)
            || !DateTime.TryParseExact(key.AsSpan(name.Length), "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var end)) return null;

        bool isNew = !store.Has(Best + key);
        if (body["score"] is { } score && now < end) store.Set(Best + key, Math.Max((int)score, store.GetInt(Best + key, 0)));
        var rows = Rows(key, kind.Days, kind.Top, end, now);
        int place = rows.FindIndex(row => row.Id == player);
        var answer = new JsonObject { ["event"] = name };
        if (place >= 0) answer["rank"] = place;
        switch (function)
        {
            case "rank_init": (answer["leaderboard"], answer["justEntered"]) = (key, isNew ? 1 : 0); break;
            case "rank_get_ranks": answer["data"] = new JsonObject { ["users"] = new JsonObject(rows.Select(static (row, place) => KeyValuePair.Create(row.Id, (JsonNode?)Row(row, place)))) }; break;
            case "rank_claim_rewards": answer["rewards"] = ""; break;
        }
        return answer;
    }

    sealed record Line(string Id, int Score, string Name, string Picture, string Tag);

    static JsonObject Row(Line row, int place) => new() { ["rank"] = place, ["uid"] = row.Id, ["score"] = row.Score, ["name"] = row.Name, ["profile"] = row.Picture, ["tag"] = row.Tag };

    /// <summary>The best first; of equals the player.</summary>
    List<Line> Rows(string key, int days, double top, DateTime end, DateTime now)
    {
        var rows = new List<Line>();
        if (store.Has(Best + key)) rows.Add(Player(store.GetInt(Best + key, 0)));
        var folk = Neighbour.All.OrderBy(who => Lot.Draw(key, who.Id)).SkipLast(1).ToList();
        for (int place = 0; place < folk.Count; place++)
        {
            var who = folk[place];
            int score = (int)(top * Math.Pow(Last / top, place / (folk.Count - 1.0)) * Done(who.Id + key, days * 24, (now - end.AddDays(-days)).TotalHours) + 0.001);
            if (score > 0) rows.Add(new(who.Id, score, who.Camp, who.Picture, who.Tag));
        }
        return [.. rows.OrderByDescending(static row => row.Score)];
    }

    /// <summary>The share of somebody's work that is done after so many hours. Nobody works at night.</summary>
    static double Done(string who, int hours, double passed)
    {
        double done = 0, all = 0;
        for (int hour = 0; hour < hours; hour++)
        {
            double work = hour % 24 is >= WakesAt and < SleepsAt ? 0.2 + Lot.Draw("work", who, hour) : 0;
            all += work;
            done += work * Math.Clamp(passed - hour, 0, 1);
        }
        return done / all;
    }

    Line Player(int score)
    {
        string name = "", picture = "";
        try
        {
            var card = JsonNode.Parse(lastUpload("PlayerMetaData") ?? "{}");
            (name, picture) = ((string?)card?["9"] ?? "", (string?)card?["17"] ?? "");
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException) { }      // the board does without
        return new(player, score, name, picture, "");
    }

    /// <summary>All camps by their Glow, their stars and their islets: the client puts them in order.</summary>
    public static JsonObject Base(int day)
    {
        JsonArray All() => new([.. Neighbour.All.Select(who => (Who: who, Now: who.On(day))).Select(static one => new JsonObject
        {
            ["uid"] = one.Who.Id, ["name"] = one.Who.Camp, ["image"] = one.Who.Picture, ["power"] = one.Now.Glow, ["star"] = one.Now.Stars, ["level"] = one.Now.Islet, ["rank"] = 0, ["playTime"] = one.Now.Hours * 3600,
        })]);
        return new() { ["3"] = All(), ["4"] = All(), ["5"] = All() };
    }
}
