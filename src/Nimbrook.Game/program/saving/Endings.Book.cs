namespace Nimbrook;

// What is kept of them, so that it can come back.
public static partial class Endings
{
    const string Kept = "Endings";

    internal sealed record Held(string Title, string Text, DateTime Until, string Picture, IReadOnlyList<GoodsData> Goods);

    /// <summary>Something that has ended or begun anew.</summary>
    internal class Ending
    {
        public WholeSave Was { get; set => field = value ?? new(); } = new();       // before it; when it is taken back, as it was left
        public List<string> New { get; set => field = value ?? []; } = [];          // keys that there were not
        public List<Held> Letters { get; set => field = value ?? []; } = [];
        public List<int> Bought { get; set => field = value ?? []; } = [];          // billing ids of what would go with it
        public int Instead;                             // what came back when it was taken back, as a number

        protected IEnumerable<string> Keys() => [.. Was.Texts.Keys, .. Was.Ints.Keys, .. Was.Floats.Keys, .. New];

        public bool Knows(string key) => Was.Texts.ContainsKey(key) || Was.Ints.ContainsKey(key) || Was.Floats.ContainsKey(key) || New.Contains(key);
        public bool Knows(Ending other) => other.Keys().All(Knows);

        public void Keep(string key)
        {
            if (Knows(key)) return;

            switch (LocalSaveManager.ValueOf(key))
            {
                case int number: Was.Ints[key] = number; break;
                case float number: Was.Floats[key] = number; break;
                case string text: Was.Texts[key] = text; break;
                default: New.Add(key); break;
            }
        }

        /// <summary>Once more the same.</summary>
        public void Add(Ending ending)
        {
            Letters.AddRange(ending.Letters);
            Bought.AddRange(ending.Bought);
        }

        public void TakeBack(Book book)
        {
            Exchange();
            Instead = Present();
            book.Owed.AddRange(Bought);
        }

        /// <param name="isAll">Also when something else has come of it meanwhile.</param>
        public bool TryBringBack(Book book, bool isAll)
        {
            if (!isAll && Instead != Present()) return false;

            Exchange();
            Bought.RemoveAll(id => !book.Owed.Remove(id));      // what was handed out meanwhile
            return true;
        }

        int Present() => SteadyText.HashOf(string.Join('\n', Keys().Order(StringComparer.Ordinal).Select(static key => $"{key}={LocalSaveManager.ValueOf(key)}")));

        /// <summary>What is there changes places with what is kept.</summary>
        void Exchange()
        {
            var (was, missing, keys) = (Was, New, Keys());
            (Was, New) = (new(), []);
            foreach (string key in keys) Keep(key);
            foreach (var (key, text) in was.Texts) LocalSaveManager.SetString(key, text);
            foreach (var (key, number) in was.Ints) LocalSaveManager.SetInt(key, number);
            foreach (var (key, number) in was.Floats) LocalSaveManager.SetFloat(key, number);
            foreach (string key in missing) LocalSaveManager.DeleteKey(key);
        }
    }

    /// <summary>A day on which the player came, or one of the last starts. Books of before have one ending for each, which is the day itself.</summary>
    internal sealed class Day : Ending
    {
        public DateTime Began;
        public DateTime Until { get => field > Began ? field : Began; set; }        // its last start
        public int Played;                              // seconds
        public bool IsAside;                            // it does not belong to the present clock
        public int AsideSince;                          // in seconds that were played
        public List<Ending> More { get; set => field = value ?? []; } = [];

        public IEnumerable<Ending> All() => [this, .. More];

        public void Note(Ending ending)
        {
            if (More.Find(known => known.Knows(ending)) is { } first) first.Add(ending);
            else More.Add(ending);
        }

        /// <summary>False when the start did not follow on this day.</summary>
        public bool TryJoin(Day start)
        {
            if (IsAside || start.IsAside || start.Began.Date != Began.Date || start.Keys().Any()) return false;

            foreach (var ending in start.More) Note(ending);
            Bought.AddRange(start.Bought);
            Played += start.Played;
            Until = start.Until;
            return true;
        }

        public void PutAside(Book book)
        {
            (IsAside, AsideSince) = (true, book.Played);
            foreach (var ending in All().Reverse()) ending.TakeBack(book);
        }

        /// <summary>Whoever has played more since then keeps what has come of that.</summary>
        /// <param name="played">On all days that come back.</param>
        public void ComeBack(Book book, int played)
        {
            IsAside = false;
            bool isAll = book.Played - AsideSince <= played;
            if (!TryBringBack(book, isAll)) (Was, New, Bought) = (new(), [], []);
            More.RemoveAll(ending => !ending.TryBringBack(book, isAll));
        }
    }

    /// <summary>As it is stored.</summary>
    internal sealed class Book
    {
        public DateTime Sure;                           // the last day that a week of later ones has confirmed
        public int Played;                              // seconds until then, of all days
        public List<Day> Days { get; set => field = value ?? []; } = [];            // since then, in the order in which they came
        public List<int> Owed { get; set => field = value ?? []; } = [];            // billing ids of what went with a day that was none

        public IEnumerable<Day> Valid() => Days.Where(static day => !day.IsAside);
    }

    static (Book Book, string Text)? written;           // it holds whole lands, and a morning ends many things

    /// <summary>Whoever changes it writes it.</summary>
    static Book Read()
    {
        string text = LocalSaveManager.GetString(Kept, "");
        var last = written;
        written = null;
        return text == "" ? new() : last is { } known && known.Text == text ? known.Book : QmJson.Deserialize<Book>(text) ?? new();
    }

    static void Write(Book book)
    {
        string text = QmJson.Serialize(book)!;
        LocalSaveManager.SetString(Kept, text);
        written = (book, text);
    }
}
