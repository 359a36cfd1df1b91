namespace Nimbrook;

/// <summary>
/// The rule for everything that ends or begins anew with the calendar. It does so at once, but for good only when a second start, on a later day,
/// agrees: until then its letters wait, and what it has changed can come back. A clock that comes right again finds all as it was.
/// </summary>
public static class Endings
{
    const string Kept = "Endings";
    const int MostWrongDays = 30;
    const int DaysOfOneRun = 3;                         // no wrong clock goes on for so long: whoever never closes the game need not start it again
    static readonly TimeSpan correction = TimeSpan.FromHours(12);       // a clock that was put right by less has not jumped

    /// <summary>A day on which the player came, and what it has ended.</summary>
    internal sealed class Day
    {
        public DateTime Began;
        public WholeSave Was = new();
        public List<string> New = [];                   // keys that there were not
        public List<Held> Letters = [];
        public List<int> Bought = [];                   // billing ids of what would go with it

        public bool Knows(string key) => Was.Texts.ContainsKey(key) || Was.Ints.ContainsKey(key) || Was.Floats.ContainsKey(key) || New.Contains(key);
    }

    internal sealed record Held(string Title, string Text, DateTime Until, string Picture, IReadOnlyList<GoodsData> Goods);

    /// <summary>As it is stored.</summary>
    internal sealed class Book
    {
        public DateTime Sure;                           // the last day that a later one has confirmed
        public List<Day> Days = [];                     // since then, in the order in which they came
        public Dictionary<DateTime, DateTime> Wrong = [];       // days that a wrong clock has shown, and when it was really
        public List<int> Owed = [];                     // billing ids of what went with such a day
    }

    static DateTime runSince;                           // default: not started
    static Day? open;                                   // while something ends
    static bool owesAny;

    /// <summary>For who moves the clock to see what happens: everything is sure at once.</summary>
    public static bool TrustsClock { get; set; }

    static bool HasDoubts => runSince != default && !TrustsClock;

    /// <summary>
    /// Ends something or begins it anew, in one transaction. What can come back are the small values that this changes, and the records that are
    /// named; whatever else there is asks <see cref="IsSure"/> before.
    /// </summary>
    public static void Run(Action end, params IEnumerable<string> records)
    {
        if (!HasDoubts || open != null) { App.Settings.Transaction(end); return; }

        var book = Read();
        open = Today(book);
        try
        {
            App.Settings.Transaction(() =>
            {
                foreach (string record in records) Keep(record);
                LocalSaveManager.Watch(Keep, end);
                Write(book);
            });
        }
        finally { open = null; }
    }

    static Day Today(Book book)
    {
        var now = TimeC.Cn.Now;
        if (book.Days.LastOrDefault()?.Began.Date != now.Date) book.Days.Add(new() { Began = now });
        book.Wrong.Remove(now.Date);
        return book.Days[^1];
    }

    static void Keep(string key)
    {
        if (open!.Knows(key)) return;

        switch (LocalSaveManager.ValueOf(key))
        {
            case int number: open.Was.Ints[key] = number; break;
            case float number: open.Was.Floats[key] = number; break;
            case string text: open.Was.Texts[key] = text; break;
            default: open.New.Add(key); break;
        }
    }

    /// <summary>True when the letter tells of something that ends just now: it is sent when that is sure.</summary>
    internal static bool Holds(Letter letter, IReadOnlyList<GoodsData> goods)
    {
        open?.Letters.Add(new(letter.Title, letter.Text, letter.Until, letter.Picture, goods));
        return open != null;
    }

    /// <summary>A start on an earlier day has seen, too, that this was over.</summary>
    public static bool IsSure(DateTime end) => end <= SeenBefore;

    /// <summary>When the player came last, on an earlier day than today.</summary>
    public static DateTime SeenBefore { get => HasDoubts ? field : TimeC.Cn.Now; private set; }

    /// <summary>Something was paid for that is stored below this key. If it goes because the clock was wrong, it is owed.</summary>
    public static void NoteBought(int billingId, string key)
    {
        var book = Read();
        if (!HasDoubts || book.Days.FindLast(day => day.Knows(key)) is not { } ended) return;

        ended.Bought.Add(billingId);
        Write(book);
    }

    /// <summary>One of them is owed. Whoever hands it out says so in the same transaction.</summary>
    public static bool Owes(int[] billingIds, bool handOut = false)
    {
        if (!owesAny) return false;

        var book = Read();
        owesAny = book.Owed.Count > 0;
        int owed = book.Owed.FindIndex(billingIds.Contains);
        if (owed >= 0 && handOut)
        {
            book.Owed.RemoveAt(owed);
            Write(book);
        }
        return owed >= 0;
    }

    static void Note(Book book, DateTime wrong, DateTime real)
    {
        book.Wrong[wrong.Date] = real;
        if (book.Wrong.Count > MostWrongDays) book.Wrong.Remove(book.Wrong.Keys.First());
    }

    static void NoteSeen(Book book)
    {
        SeenBefore = book.Days.Select(static day => day.Began).Prepend(book.Sure).LastOrDefault(static time => time.Date < TimeC.Cn.Now.Date);
        TimeC.Helper.WrongDays = book.Wrong;
        owesAny = book.Owed.Count > 0;
    }

    /// <summary>Before anything else of a save is read: takes back what a wrong clock has ended.</summary>
    public static void Begin()
    {
        var book = Read();
        var now = runSince = TimeC.Cn.Now;
        if (book.Sure == default) book.Sure = LastSave is var saved && saved > TimeC.Cn.DefaultStart ? saved : now;
        App.Settings.Transaction(() =>
        {
            int good = GoodDays(book, now);
            var last = good > 0 ? book.Days[good - 1].Began : book.Sure;
            for (; book.Days.Count > good; book.Days.RemoveAt(book.Days.Count - 1))
            {
                TakeBack(book.Days[^1]);
                book.Owed.AddRange(book.Days[^1].Bought);
                Note(book, book.Days[^1].Began, last);
            }
            Today(book);
            Write(book);
        });
        NoteSeen(book);
    }

    /// <summary>Of a game that knew nothing of endings yet.</summary>
    static DateTime LastSave => LocalSaveManager.DataCalibration.LoadUsedKey() ? TimeC.Cn.FromUnixTime(LocalSaveManager.DataCalibration.lastSaveTime, second: false) : default;

    /// <summary>How many of them, one after the other, lead to now. When it is earlier than all, it's now that may be wrong: all stay as they are.</summary>
    static int GoodDays(Book book, DateTime now)
    {
        var last = book.Sure;
        if (IsBefore(now, last)) return book.Days.Count;

        int good = 0;
        while (good < book.Days.Count && book.Days[good].Began is var next && !IsBefore(next, last) && !IsBefore(now, next)) (last, good) = (next, good + 1);
        return good;
    }

    static bool IsBefore(DateTime time, DateTime other) => time < other - correction;

    static void TakeBack(Day day)
    {
        foreach (var (key, text) in day.Was.Texts) LocalSaveManager.SetString(key, text);
        foreach (var (key, number) in day.Was.Ints) LocalSaveManager.SetInt(key, number);
        foreach (var (key, number) in day.Was.Floats) LocalSaveManager.SetFloat(key, number);
        foreach (string key in day.New) LocalSaveManager.DeleteKey(key);
    }

    /// <summary>Another day has begun: what earlier ones have ended is over for good, and its letters come.</summary>
    public static void Confirm()
    {
        var book = Read();
        var today = TimeC.Cn.Now.Date;
        int sure = 1 + book.Days.FindLastIndex(day => day.Began.Date < (day.Began < runSince ? today : today.AddDays(-DaysOfOneRun)));
        if (sure > 0) App.Settings.Transaction(() =>
        {
            foreach (var letter in book.Days.Take(sure).SelectMany(static day => day.Letters)) new Letter(letter.Title, letter.Text, letter.Until) { Picture = letter.Picture }.Carry(letter.Goods);
            if (IsBefore(book.Days[sure - 1].Began, book.Sure)) Note(book, book.Sure, book.Days[sure - 1].Began);
            book.Sure = book.Days[sure - 1].Began;
            book.Days.RemoveRange(0, sure);
            Write(book);
        });
        NoteSeen(book);
    }

    static Book Read() => LocalSaveManager.GetString(Kept, "") is { Length: > 0 } text ? QmJson.Deserialize<Book>(text) ?? new() : new();
    static void Write(Book book) => LocalSaveManager.SetString(Kept, QmJson.Serialize(book));
}
