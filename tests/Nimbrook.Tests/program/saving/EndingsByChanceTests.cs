using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>
/// Chance starts the game on right and on wrong days, and earns and buys something there. The camp is invented: a land that comes and goes with the
/// calendar, a pass for each week with a row that is paid for, an offer that begins when it is seen, and a card that gives a gem a day.
/// </summary>
public class EndingsByChanceTests
{
    const string Places = "lpo", Row = "row";
    const int DaysOfCard = 5, RightMinutes = 40;

    /// <param name="Does">What is done in it: something is earned on the land, in the pass, in the offer (l, p, o), the row is bought (r), or a card (c).</param>
    sealed record Visit(DateTime At, bool IsRight, int Minutes, string Does)
    {
        public override string ToString() => $"{(IsRight ? "" : "wrong ")}{At:yyyy-MM-dd HH:mm} {Minutes}{Does}";
    }

    [Theory]
    [InlineData(1, 80)]
    public void No_wrong_clock_takes_anything_for_good(int seed, int count) => Fresh.Start(seed, count, Play);

    /// <summary>Other ones each time. It takes minutes.</summary>
    [Fact(Explicit = true)]
    public void Nor_do_a_hundred_thousand() =>
        Fresh.StartEach(Enumerable.Range(Random.Shared.Next(1000) * 1000, 1000).Select(static hundred => $"{hundred}"), static hundred => Play(int.Parse(hundred) * 100, 100));

    static void Play(int seed, int count)
    {
        for (int i = seed; i < seed + count; i++)
        {
            var visits = Invent(new(i));
            if (Complaint(visits) is not { } complaint) continue;

            visits = Shorten(visits, complaint.Split(':')[0]);
            Assert.Fail($"{Complaint(visits)}, with seed {i}:\n{string.Join('\n', visits)}");
        }
    }

    /// <summary>Of starts that contradict each other those count on which more was played. So whoever has a wrong clock notices it before that is as much as on a right day.</summary>
    static List<Visit> Invent(Random chance)
    {
        var visits = new List<Visit>();
        var now = new DateTime(2026, 3, 1, 12, 0, 0).AddDays(chance.Next(300));
        for (int rest = chance.Next(3, 20); rest > 0; rest--)
        {
            now = chance.Next(4) == 0 ? now.AddHours(chance.Next(1, 5)) : now.Date.AddDays(chance.Next(4) == 0 ? chance.Next(2, 6) : 1).AddMinutes(chance.Next(7 * 60, 20 * 60));
            visits.Add(new(now, true, RightMinutes + chance.Next(40), Deeds()));
            int wrong = chance.Next(4) == 0 ? chance.Next(1, 5) : 0;
            for (int i = 0; i < wrong; i++) visits.Add(new(now.AddMinutes(Math.Pow(10, 1 + chance.NextDouble() * 5) * (chance.Next(2) * 2 - 1)), false, chance.Next(RightMinutes / wrong), Deeds()));
        }
        return visits;

        string Deeds() => string.Concat(chance.GetItems<char>("llppoorrc", chance.Next(4)).Distinct());
    }

    /// <summary>Leaves out what the complaint does not need.</summary>
    static List<Visit> Shorten(List<Visit> visits, string kind)
    {
        while (Fewer().FirstOrDefault(fewer => Complaint(fewer)?.StartsWith(kind, StringComparison.Ordinal) == true) is { } shorter) visits = shorter;
        return visits;

        IEnumerable<List<Visit>> Fewer()
        {
            for (int i = 0; i < visits.Count; i++)
            {
                yield return [.. visits[..i], .. visits[(i + 1)..]];
                foreach (char deed in visits[i].Does) yield return [.. visits[..i], visits[i] with { Does = visits[i].Does.Replace($"{deed}", "") }, .. visits[(i + 1)..]];
            }
        }
    }

    /// <summary>Plays them once with the wrong ones and once without, and some right days before and after them.</summary>
    static string? Complaint(List<Visit> visits)
    {
        if (visits.FindLast(static visit => visit.IsRight) is not { } last) return null;

        List<(int Number, Visit Visit)> all = [.. Evenings(visits.Find(static visit => visit.IsRight)!.At, -4, 4).Concat(visits).Concat(Evenings(last.At, 1, 20)).Index()];
        var right = all.FindAll(static one => one.Visit.IsRight);
        var expected = new Camp().Play(right).ToList();
        var camp = new Camp();
        var early = new HashSet<string>();              // what has come by post while the clock was wrong may come again
        int next = 0;
        foreach (var (visit, there) in camp.Play(all))
        {
            if (!visit.IsRight)
            {
                early.UnionWith(there.Where(static thing => thing[0] == '@').Select(static thing => thing[1..]));
                continue;
            }

            bool isEnd = ++next == expected.Count;      // until then an offer may have begun at another time
            if (expected[next - 1].There.Where(thing => isEnd || thing[^1] != 'o').Except(there).FirstOrDefault() is { } missing) return $"lost: {missing} on {visit}";
            if (there.CountBy(static thing => thing.TrimStart('@')).FirstOrDefault(thing => thing.Value > 1 && thing.Key != Row && !early.Contains(thing.Key)).Key is { } twice) return $"twice: {twice} on {visit}";
        }
        int gems = GemsOf(right.ConvertAll(static one => one.Visit)) - (all.Count - right.Count);       // each wrong day can be one on which there was a gem
        return camp.Rows < camp.Paid ? $"paid: for {camp.Paid} rows, and had {camp.Rows}"
            : camp.Rows > camp.Paid && !early.Contains(Row) ? $"given: {camp.Rows} rows for {camp.Paid}"
            : Camp.Gems < gems ? $"gems: {Camp.Gems} of {gems}"
            : null;
    }

    static IEnumerable<Visit> Evenings(DateTime since, int first, int count) => Enumerable.Range(first, count).Select(day => new Visit(since.Date.AddDays(day).AddHours(20), true, RightMinutes, ""));

    /// <summary>One on each day on which he comes, as long as there are days left.</summary>
    static int GemsOf(List<Visit> visits)
    {
        int gems = 0, left = 0;
        DateTime last = visits[0].At.Date, taken = default;
        foreach (var visit in visits)
        {
            left = Math.Max(0, left - Math.Max(0, (visit.At.Date - last).Days - 1));
            last = visit.At.Date;
            Take();
            if (visit.Does.Contains('c')) left += DaysOfCard;
            Take();
        }
        return gems;

        void Take()
        {
            if (left > 0 && taken != last) (gems, left, taken) = (gems + 1, left - 1, last);
        }
    }

    sealed class Camp
    {
        static readonly int[] row = [7];

        public int Paid { get; private set; }
        public int Rows => Here().Count(static thing => thing.EndsWith(Row, StringComparison.Ordinal)) + (Endings.Owes(row) ? 1 : 0);
        public static int Gems => LocalSaveManager.GetInt("gems", 0);

        /// <returns>What is there when each begins; behind an @ what has come by post.</returns>
        public IEnumerable<(Visit Visit, string[] There)> Play(IEnumerable<(int Number, Visit Visit)> visits)
        {
            App.Settings = new MemoryStore();
            LocalDB.LocalMailList.Clear();
            Endings.TrustsClock = false;
            foreach (var (number, visit) in visits)
            {
                TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(visit.At, TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());
                Endings.Begin();
                Endings.Confirm();
                Turn();
                yield return (visit, [.. Here()]);
                foreach (char deed in visit.Does) Do(deed, $"{number}{deed}");
                LocalSaveManager.SetInt("PlyTime", LocalDB.GetUserPlayTime() + visit.Minutes * 60);
            }
        }

        static IEnumerable<string> Here() => Places.SelectMany(ThingsOf).Concat(LocalDB.LocalMailList.SelectMany(static letter => letter.mailContent.Split(' ').Select(static thing => "@" + thing)));

        static string[] ThingsOf(char place) => LocalSaveManager.GetString($"{place}", "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        static void Add(char place, string thing) => LocalSaveManager.SetString($"{place}", string.Join(' ', [.. ThingsOf(place), thing]));
        static DateTime EndOf(char place) => LocalSaveManager.GetTime($"{place} end");

        static void Turn()
        {
            var now = TimeC.Cn.Now;
            int day = TimeC.Helper.DaysAgo(TimeC.Cn.DefaultStart, now) % 10;
            DateTime land = day < 7 ? now.Date.AddDays(7 - day) : TimeC.Cn.Epoch;
            if (EndOf('l') != land && (day < 7 || EndOf('l') <= now)) Begin('l', land);
            if (TimeC.Helper.IsOver(EndOf('p'), TimeSpan.FromDays(7))) Begin('p', TimeC.GetMondayDateSameWeek(now).AddDays(7));
            if (TimeC.Helper.IsOver(EndOf('o'), TimeSpan.FromDays(2))) Begin('o', now.AddDays(2));
            TakeGem();
            if (!ThingsOf('p').Contains(Row) && Endings.Owes(row, handOut: true)) BuyRow();
        }

        /// <summary>What is left of the last one comes by post.</summary>
        static void Begin(char place, DateTime end) => Endings.Run(() =>
        {
            if (ThingsOf(place) is { Length: > 0 } things) Letter.Send([new("Dreamflower_1", 1)], string.Join(' ', things), 14);
            LocalSaveManager.SetString($"{place}", "");
            LocalSaveManager.SetTime($"{place} end", end);
        });

        void Do(char deed, string thing)
        {
            if (Places.Contains(deed) && EndOf(deed) > TimeC.Cn.Now) Add(deed, thing);
            if (deed == 'c') BuyCard();
            if (deed != 'r' || ThingsOf('p').Contains(Row)) return;

            Paid++;
            BuyRow();
        }

        static void BuyRow()
        {
            Endings.NoteBought(row[0], "p");
            Add('p', Row);
        }

        // As the monthly card does it.

        static int Left { get => LocalSaveManager.GetInt("left", 0); set => LocalSaveManager.SetInt("left", value); }
        static DateTime Since { get => LocalSaveManager.GetTime("since"); set => LocalSaveManager.SetTime("since", value); }
        static int DaysLeft => Math.Max(0, Left - Endings.MissedDays(Since));

        static void BuyCard()
        {
            if (DaysLeft == 0)
            {
                LocalSaveManager.SetInt("before", LocalSaveManager.GetInt("before", 0) + Left);
                (Left, Since) = (0, Endings.BeginOfPurchase);
            }
            Left += DaysOfCard;
            TakeGem();
        }

        static void TakeGem()
        {
            if (Endings.BeganAhead(Since))
            {
                (Left, Since) = (Left + LocalSaveManager.GetInt("before", 0), Endings.BeginOfPurchase);
                LocalSaveManager.SetInt("before", 0);
            }
            if (Endings.Sure.Date > Since.Date)
            {
                (Left, Since) = (Math.Max(0, Left - TimeC.Helper.DaysAgo(Since, Endings.Sure) + 1), Endings.Sure);
                LocalSaveManager.SetInt("before", 0);
            }
            if (DaysLeft == 0 || !TimeC.Helper.IsLaterDay(LocalSaveManager.GetTime("taken"))) return;

            LocalSaveManager.SetInt("gems", Gems + 1);
            LocalSaveManager.SetTime("taken", TimeC.Cn.Now);
            Left--;
        }
    }
}
