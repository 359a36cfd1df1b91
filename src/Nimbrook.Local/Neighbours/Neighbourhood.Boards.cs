using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Nimbrook.Local;

// Who stands where. Neighbours gather their points hour by hour until a board ends, and what somebody has at an hour is always the same. Kept is
// the player's best score on each board, and when he came to those for newcomers: there everybody has begun when he did. The boards of driftlands
// follow the calendar, and their places bring something.
sealed partial class Neighbourhood
{
    const string Best = "board ", Came = "came to board ", OfNewcomers = "NewPlayer";
    const int HoursAhead = 1;                           // of whoever comes, also of the first
    const double Last = 12;                             // points of the last neighbour in the end
    const int WakesAt = 7, SleepsAt = 22;               // o'clock

    const string OfEvents = "event", OfFestivals = "festival";

    static readonly Dictionary<string, (int Days, double Top)> boards = Table.Rows("boards").ToDictionary(static row => row[0], static row => (Table.Int(row[1]), Table.Number(row[2])));
    static readonly string[] gifts = [.. Table.Rows("places").Select(static row => row[1])];        // by groups of places

    sealed record Board(DateTime Start, DateTime End, double Top, bool HasGifts)
    {
        /// <summary>The one of that name whose key names its end. Null when there is none.</summary>
        public static Board? Find(string name, string key, bool isFestival)
        {
            if (!key.StartsWith(name, StringComparison.Ordinal)) return null;

            string end = key[name.Length..];
            if (!isFestival && boards.TryGetValue(name, out var board))
                return DateTime.TryParseExact(end, "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) ? new(day.AddDays(-board.Days), day, board.Top, HasGifts: false) : null;
            return long.TryParse(end, NumberStyles.None, CultureInfo.InvariantCulture, out long moment) && EventCalendar.RankingOf(name, moment, isFestival) is var (from, until)
                ? new(from, until, boards[isFestival ? OfFestivals : OfEvents].Top, HasGifts: true) : null;
        }
    }

    sealed record Line(string Id, int Score, string Name, string Image, string Tag);

    /// <summary>All camps by their Glow, their stars and their islets. The game puts them in order.</summary>
    JsonObject BaseRanks()
    {
        JsonArray All() => new([.. Neighbour.All.Select(who => (Who: who, Grown: Grown(who))).Select(static one => new JsonObject
        {
            ["uid"] = one.Who.Id,
            ["name"] = one.Who.Camp,
            ["image"] = one.Who.Image,
            ["power"] = one.Grown.Glow,
            ["star"] = one.Grown.Stars,
            ["level"] = one.Grown.Islet,
            ["rank"] = 0,
            ["playTime"] = (int)(one.Grown.Hours * 3600),
        })]);
        return new() { ["3"] = All(), ["4"] = All(), ["5"] = All() };
    }

    /// <param name="question">The name of the function, without whose board it is.</param>
    JsonObject AnswerBoard(string question, bool isFestival, string name, string key, string score)
    {
        if (Board.Find(name, key, isFestival) is not { } board) return No("no such board");

        var time = DateTimeOffset.FromUnixTimeSeconds(now).UtcDateTime.AddHours(Calendar.HoursAheadOfUtc);
        if (question == "claim_rewards" && time < board.End) return No("not over yet");

        bool isNew = !store.Has(Best + key);
        if (score != "" && time < board.End)
        {
            if (isNew && name.StartsWith(OfNewcomers, StringComparison.Ordinal)) store.Set(Came + key, Math.Max(0, (int)(time - board.Start).TotalHours) - HoursAhead);
            store.Set(Best + key, Math.Max(Table.Int(score), store.GetInt(Best + key, 0)));
        }
        var lines = Lines(key, board, time);
        int place = lines.FindIndex(static line => line.Id == LocalSdk.PlayerId);
        var answer = new JsonObject { ["event"] = name };
        if (place >= 0) answer["rank"] = place;
        switch (question)
        {
            case "init": (answer["leaderboard"], answer["justEntered"]) = (key, isNew ? 1 : 0); break;
            case "get_ranks":
                answer["data"] = new JsonObject { ["users"] = new JsonObject(lines.Select(static (line, place) => KeyValuePair.Create(line.Id, (JsonNode?)Listed(line, place)))) };
                if (board.HasGifts) answer["rewards"] = new JsonArray([.. gifts.Select(static gift => JsonValue.Create(gift))]);
                break;
            case "claim_rewards": answer["rewards"] = board.HasGifts && place >= 0 ? gifts[GroupOf(place)] : ""; break;
        }
        return Good(answer);
    }

    /// <summary>The first three stand alone, then up to the tenth, up to the twentieth, and all others.</summary>
    static int GroupOf(int place) => place switch { < 3 => place, < 10 => 3, < 20 => 4, _ => 5 };

    static JsonObject Listed(Line line, int place) => new() { ["rank"] = place, ["uid"] = line.Id, ["score"] = line.Score, ["name"] = line.Name, ["profile"] = line.Image, ["tag"] = line.Tag };

    /// <summary>The best first; of equals the player.</summary>
    List<Line> Lines(string key, Board board, DateTime time)
    {
        var lines = new List<Line>();
        if (store.Has(Best + key)) lines.Add(OwnLine(store.GetInt(Best + key, 0)));
        var start = board.Start.AddHours(store.GetInt(Came + key, -HoursAhead));
        double passed = ((time < board.End ? time : board.End) - start).TotalHours;
        var folk = Neighbour.All.OrderBy(who => Chance.Draw(key, who.Id, 0)).SkipLast(1).ToList();
        for (int place = 0; place < folk.Count; place++)
        {
            double share = Done(folk[place].Id + key, start.Hour, (int)(board.End - board.Start).TotalHours, passed);
            int points = (int)(board.Top * Math.Pow(Last / board.Top, place / (folk.Count - 1.0)) * share + 0.001);
            if (points > 0) lines.Add(new(folk[place].Id, points, folk[place].Camp, folk[place].Image, folk[place].Tag));
        }
        return [.. lines.OrderByDescending(static line => line.Score)];
    }

    /// <summary>The share of somebody's work that is done after so many hours. Everybody begins at once; afterwards nobody works at night.</summary>
    /// <param name="from">The hour of the day at which it began.</param>
    static double Done(string who, int from, int hours, double passed)
    {
        double done = 0, all = 0;
        for (int hour = 0; hour < hours; hour++)
        {
            double work = hour == 0 || (from + hour) % 24 is >= WakesAt and < SleepsAt ? 0.2 + Chance.Draw("works", who, hour) : 0;
            all += work;
            done += work * Math.Clamp(passed - hour, 0, 1);
        }
        return done / all;
    }

    /// <summary>With the name and the face of the last upload.</summary>
    Line OwnLine(int score)
    {
        try
        {
            if (JsonNode.Parse(store.GetText(Backend.Copy + "PlayerMetaData", "")) is JsonObject card) return new(LocalSdk.PlayerId, score, (string?)card["9"] ?? "", (string?)card["17"] ?? "", "");
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException) { }      // the board does without
        return new(LocalSdk.PlayerId, score, "", "", "");
    }
}
