namespace Nimbrook;

// On which days the clock was right.
public static partial class Endings
{
    const string Lived = "Days.Lived";
    const int Week = 7, MostDays = 40;
    const int LeastPlayed = 10;                         // seconds, however short a start was
    const int DoubtfulStarts = 12;                      // so many of the last ones stand for themselves: a clock can be wrong by some hours, too
    const int DaysOfOneRun = 3;                         // no wrong clock goes on for so long: whoever never closes the game need not start it again
    static readonly TimeSpan correction = TimeSpan.FromHours(1);        // a clock that was put right by less, and on the same day, has not jumped

    /// <summary>Before anything else of a save is read: finds it as the days have left it that belong to this clock.</summary>
    public static void Begin()
    {
        var book = Read();
        var now = runSince = TimeC.Cn.Now;
        if (book.Sure == default) book.Sure = LastSave is var saved && saved > TimeC.Cn.DefaultStart ? saved : TimeC.Cn.DefaultStart;
        App.Settings.Transaction(() =>
        {
            NoteLived();
            CountPlayed(book);
            GoTo(book, DaysUntil(book, now));
            Today(book);
            Write(book);
        });
        NoteSeen(book);
    }

    /// <summary>Of a game that knew nothing of endings yet.</summary>
    static DateTime LastSave => LocalSaveManager.DataCalibration.LoadUsedKey() ? TimeC.Cn.FromUnixTime(LocalSaveManager.DataCalibration.lastSaveTime, second: false) : default;

    static void NoteLived()
    {
        TimeC.Helper.Lived = new(LocalSaveManager.GetString(Lived, ""));
        if (TimeC.Helper.Lived.Add(TimeC.Cn.Now)) LocalSaveManager.SetString(Lived, TimeC.Helper.Lived.ToString());
    }

    static void CountPlayed(Book book)
    {
        int played = LocalDB.GetUserPlayTime();
        if (book.Valid().LastOrDefault() is { } last) last.Played += Math.Max(0, played - book.Played);
        book.Played = played;
    }

    static Day Today(Book book)
    {
        var now = TimeC.Cn.Now;
        if (book.Days is [.., { IsAside: false } present] && present.Began >= runSince && present.Began.Date == now.Date) return present;

        CountPlayed(book);
        for (int i = book.Days.Count - DoubtfulStarts; i > 0; i--)
            if (book.Days[i - 1].TryJoin(book.Days[i])) book.Days.RemoveAt(i);
        book.Days.Add(new() { Began = now, Played = LeastPlayed });
        return book.Days[^1];
    }

    /// <summary>
    /// Those that follow one another and lead to now, and on which most was played: so nobody loses more than he must. With a clock from before the
    /// last sure day they are others, and none of the right ones is touched.
    /// </summary>
    static List<Day> DaysUntil(Book book, DateTime now) => WayTo(now, Ways(book, isPossible: Follows(now, book.Sure)));

    /// <summary>The best one to each day.</summary>
    /// <param name="isPossible">After the last sure day, or before it.</param>
    static List<List<Day>> Ways(Book book, bool isPossible)
    {
        var ways = new List<List<Day>>();
        foreach (var day in book.Days)
            if (Follows(day.Began, book.Sure) == isPossible) ways.Add([.. WayTo(day.Began, ways), day]);
        return ways;
    }

    static List<Day> WayTo(DateTime time, List<List<Day>> ways) => ways.Where(way => Follows(time, way[^1].Until)).MaxBy(static way => way.Sum(static day => day.Played)) ?? [];

    static bool Follows(DateTime time, DateTime before) => time >= before || time.Date == before.Date && before - time < correction;

    static void GoTo(Book book, List<Day> days)
    {
        int same = book.Valid().Zip(days).TakeWhile(static pair => pair.First == pair.Second).Count(), played = days.Skip(same).Sum(static day => day.Played);
        foreach (var day in book.Valid().Skip(same).Reverse().ToList()) day.PutAside(book);
        foreach (var day in days.Skip(same)) day.ComeBack(book, played);
    }

    /// <summary>Another day has begun: the letters of earlier ones come, and what a week of them has confirmed is over for good.</summary>
    public static void Confirm()
    {
        var book = Read();
        var today = TimeC.Cn.Now.Date;
        App.Settings.Transaction(() =>
        {
            NoteLived();
            foreach (var day in book.Valid().TakeWhile(day => Follows(day.Began, book.Sure) && day.Began.Date < (day.Began < runSince ? today : today.AddDays(-DaysOfOneRun)))) SendLetters(day);
            while (book.Valid().DistinctBy(static day => day.Began.Date).Count() > Week + 1) Forget(book, until: book.Valid().First());
            if (book.Days.Count > MostDays && book.Days.Find(static day => day.IsAside) is { } oldest) book.Days.Remove(oldest);
            Write(book);
        });
        NoteSeen(book);
    }

    static void SendLetters(Day day)
    {
        foreach (var ending in day.All())
        {
            foreach (var letter in ending.Letters) new Letter(letter.Title, letter.Text, letter.Until) { Picture = letter.Picture }.Carry(letter.Goods);
            ending.Letters.Clear();
        }
    }

    /// <summary>A week has followed this day: it was one, and all before it is over for good.</summary>
    static void Forget(Book book, Day until)
    {
        SendLetters(until);
        book.Sure = until.Until;
        book.Days.RemoveRange(0, book.Days.IndexOf(until) + 1);
    }

    static void NoteSeen(Book book)
    {
        SeenBefore = book.Valid().Select(static day => day.Began).Prepend(book.Sure).LastOrDefault(static time => time.Date < TimeC.Cn.Now.Date);
        Sure = book.Sure;
        latest = WayTo(DateTime.MaxValue.Date, Ways(book, isPossible: true)).LastOrDefault()?.Began ?? book.Sure;
        came = [.. book.Valid().Select(static day => day.Began.Date).Distinct()];
        owesAny = book.Owed.Count > 0;
    }
}
