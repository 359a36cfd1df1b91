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
        public int Instead;                             // what came back when it was taken back, as a number

        IEnumerable<string> Keys() => [.. Was.Texts.Keys, .. Was.Ints.Keys, .. Was.Floats.Keys, .. New];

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

        public void TakeBack()
        {
            Exchange();
            Instead = Present();
        }

        /// <param name="isAll">Also when something else has come of it meanwhile.</param>
        public bool TryBringBack(bool isAll)
        {
            if (!isAll && Instead != Present()) return false;

            Exchange();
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

    /// <summary>A day on which the player came, or the last start on it. Books of before have one ending for each, which is the day itself.</summary>
    internal sealed class Day : Ending
    {
        public DateTime Began;
        public int Played;                              // seconds
        public bool IsAside;                            // it does not belong to the present clock
        public int AsideSince;                          // in seconds that were played
        public List<Ending> More { get; set => field = value ?? []; } = [];
        public List<int> Bought { get; set => field = value ?? []; } = [];          // billing ids of what would go with it

        public IEnumerable<Ending> All() => [this, .. More];

        /// <summary>Once more the same belongs to the first time.</summary>
        public void Add(Ending ending)
        {
            if (More.Find(known => known.Knows(ending)) is { } first) first.Letters.AddRange(ending.Letters);
            else More.Add(ending);
        }

        /// <summary>The next start on this day has agreed with it.</summary>
        public void Add(Day start)
        {
            foreach (var ending in start.More) Add(ending);
            Played += start.Played;
            Bought.AddRange(start.Bought);
        }

        public void PutAside(int played)
        {
            (IsAside, AsideSince) = (true, played);
            foreach (var ending in All().Reverse()) ending.TakeBack();
        }

        /// <summary>Whoever has played more since then than on this day keeps what has come of that.</summary>
        public void ComeBack(int played)
        {
            IsAside = false;
            bool isAll = played - AsideSince <= Played;
            if (!TryBringBack(isAll)) (Was, New) = (new(), []);
            More.RemoveAll(ending => !ending.TryBringBack(isAll));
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
