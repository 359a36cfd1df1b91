using System.Globalization;
using System.Text.Json.Nodes;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>
/// The valley's post. Who writes on which day follows from <c>content/platform/letters.tsv</c> and the day; kept is only when the player came.
/// Which letters he has had is in his save, so that a copy of it finds the later ones again. What they say is sent by name, so that it is read in any
/// language; behind it stand, each after a tab, the code of a Monday and what the text tells of. Who has had all letters for an occasion gets those that
/// tell of the day ("again"). What a letter of a kind holds waits where its kind says; one with a link ("link https://…") opens when that was looked at.
/// </summary>
sealed class Letters(ISettingsStore store)
{
    const string FirstDay = "first day", CodeWord = "BARGE", Greeting = "wick-first", Land = "UI/Event/";
    const string Gone = "letter ";                      // those that older games had had are noted here
    const int DaysInTheBox = 7, DaysOfTheFirst = 60;
    const int DaysUntilDriftlands = 14;                 // until then newcomers have their own
    const int DaysBeforeBirthday = 14;                  // on which whoever was there by then hears that he is one of the chosen
    const int BirthdayInJanuary = 27;                   // of the camp, each year
    const int Things = 1, Gems = 3;                     // as letters name them
    const string Link = "link ";

    static readonly DateTime firstWeek = new(2024, 1, 1);   // a Monday

    /// <summary>As they are sent. "brooklings" gives back those that were left behind.</summary>
    static readonly string[] kinds = ["", "home", "event", "feast", "brooklings", Link, "shore"];

    static readonly (string When, string From, string Title, string Text, string Goods, string Kind)[] written =
        [.. Table.Rows("letters").Select(static row => (row[0], row[1], row[2], row[3], row[4], row[5]))];

    sealed record Letter(string Id, DateTime Start, DateTime End, string Title, string Text, string Goods, int Category = 0, string Sender = "Normal");

    /// <param name="time">Unix milliseconds, as everywhere here.</param>
    /// <param name="friends">Neighbours who have become friends, and when.</param>
    public JsonObject Waiting(long time, IEnumerable<(Neighbour Who, DateTime Day)> friends)
    {
        var (now, today) = (Moment(time), Calendar.Day(time));
        if (!store.Has(FirstDay)) store.Set(FirstDay, Name(today));
        var first = DateTime.ParseExact(store.GetText(FirstDay, ""), "yyyyMMdd", CultureInfo.InvariantCulture);
        var waiting = new JsonObject();
        foreach (var letter in All(first, today).Concat(friends.Select(static friend => FromFriend(friend.Who, friend.Day))))
            if (letter.Start <= now && now < letter.End && !(letter.Goods == "" && store.Has(Gone + letter.Id))) waiting[letter.Id] = Answer(letter);
        return waiting;
    }

    /// <summary>As often as somebody asks. Null, and why, when the code brings nothing.</summary>
    public static JsonArray? Redeem(string code, long time, out string refusal)
    {
        code = code.Trim().ToUpperInvariant();
        int week = Week(Calendar.Day(time));
        bool isOurs = code.StartsWith(CodeWord) && int.TryParse(code.AsSpan(CodeWord.Length), NumberStyles.None, CultureInfo.InvariantCulture, out int number) && number > 0 && number <= week;
        refusal = isOurs ? "redcode expired" : "no redcode";
        return code == CodeWord + week ? Goods(written.First(static row => row.When == "code").Goods) : null;
    }

    IEnumerable<Letter> All(DateTime first, DateTime today)
    {
        // Without a date in its name it is known to whoever has had it, also when this store was lost. Some have had it with its date.
        var greeting = Dated("first", first, DaysOfTheFirst, 0);
        if (!store.Has(Gone + greeting.Id)) yield return greeting with { Id = Greeting };

        for (var day = today.AddDays(-DaysInTheBox); day <= today; day = day.AddDays(1))
        {
            if (day <= first) continue;
            if (day.DayOfWeek == DayOfWeek.Monday) yield return Next("monday", day, Week(day), Week(day) - Week(first) - 1, LandsOf(day), CodeWord + Week(day));
            if (day.Day == 1 && (day.Year - first.Year) * 12 + day.Month - first.Month is var months) yield return Next("month", day, day.Month - 1, months - 1, [$"{months}"]);
        }
        var announced = new DateTime(today.Year, 1, BirthdayInJanuary).AddDays(-DaysBeforeBirthday);
        if (first < announced) yield return Dated("chosen", announced, DaysBeforeBirthday, 0);

        var (start, end) = EventCalendar.EventOf(today);
        int weeks = (start - first.AddDays(DaysUntilDriftlands)).Days / DaysInTheBox;
        if (start >= first.AddDays(DaysUntilDriftlands)) yield return Next("event", start.Date, Week(start), weeks, LandsOf(start.Date)) with { Start = start, End = end };
    }

    static string[] LandsOf(DateTime monday) => EventCalendar.LandsOf(monday) is var (land, feast) ? [Land + land, Land + feast] : [];

    /// <param name="before">How many letters for this occasion he has had.</param>
    /// <param name="facts">What there is to tell of the day: names of texts, and numbers.</param>
    static Letter Next(string when, DateTime day, int turn, int before, string[] facts, string code = "")
    {
        bool isKnown = before >= written.Count(row => row.When == when);
        var letter = Dated(when, day, DaysInTheBox, turn, isKnown ? " again" : "");
        string told = isKnown ? "\t" + string.Join('\t', facts) : "";
        return letter with { Title = letter.Title == Land ? facts[0] : isKnown ? letter.Title + "\t" + told : letter.Title, Text = code + told == "" ? letter.Text : $"{letter.Text}\t{code}{told}" };
    }

    /// <param name="turn">Of several letters for the same occasion one is written after the other.</param>
    /// <param name="again">Of the rows, not of the name.</param>
    static Letter Dated(string when, DateTime day, int days, int turn, string again = "")
    {
        var rows = written.Where(row => row.When == when + again).ToList();
        var (_, from, title, text, goods, kind) = rows[turn % rows.Count];
        return OfKind(kind, new($"{from}-{(when is "first" or "monday" ? "" : when + "-")}{Name(day)}", day, day.AddDays(days), title, text, goods));
    }

    /// <summary>One with a link says its address in place of who wrote it.</summary>
    static Letter OfKind(string kind, Letter letter) => kind.StartsWith(Link) ? letter with { Category = Array.IndexOf(kinds, Link), Sender = kind[Link.Length..] }
        : Array.IndexOf(kinds, kind) is >= 0 and var number ? letter with { Category = number }
        : throw new InvalidDataException($"no letter is of the kind {kind}");

    static Letter FromFriend(Neighbour who, DateTime day) => Dated("friend", day, DaysInTheBox, Table.Int(who.Id[1..])) with { Id = $"{who.Folk}-{who.Id}-{Name(day)}", Sender = who.Camp };

    static JsonObject Answer(Letter letter) => new()
    {
        ["efrom"] = letter.Sender, ["start_time"] = Seconds(letter.Start), ["end_time"] = Seconds(letter.End), ["emails"] = new JsonObject { ["eTitle"] = letter.Title, ["eContent"] = letter.Text },
        ["goods"] = letter.Goods == "" ? false : Goods(letter.Goods), ["category"] = letter.Category,
    };

    static JsonArray Goods(string text) => new([.. text.Split(';').Select(static one => one.Split(',')).Select(static one => new JsonObject
    {
        ["goods_type"] = one[0] == "gems" ? Gems : Things, ["goods_id"] = one[0] == "gems" ? "Premium_Currency_Root" : one[0], ["goods_num"] = int.Parse(one[1], CultureInfo.InvariantCulture),
    })]);

    static int Week(DateTime day) => (int)Math.Floor((day - firstWeek).TotalDays / 7) + 1;
    static string Name(DateTime day) => day.ToString("yyyyMMdd", CultureInfo.InvariantCulture);
    static DateTime Moment(long time) => DateTimeOffset.FromUnixTimeMilliseconds(time).UtcDateTime.AddHours(Calendar.HoursAheadOfUtc);
    static long Seconds(DateTime moment) => new DateTimeOffset(moment.AddHours(-Calendar.HoursAheadOfUtc), TimeSpan.Zero).ToUnixTimeSeconds();
}
