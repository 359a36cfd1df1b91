using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>Somebody with a camp of his own next door. They stand in <c>content/platform/folk.tsv</c>, and how camps grow in <c>growth.tsv</c>.</summary>
/// <param name="Folk">Decides what his garden looks like.</param>
/// <param name="DaysBefore">For how long he had lived there when the player came.</param>
/// <param name="Pace">Of his days, compared to those in the list.</param>
/// <param name="Wonder">He is proud of it.</param>
/// <param name="Wants">What he asks his friends for: a trade and how many things.</param>
/// <param name="BabyWears">Once he has stars enough to dress it.</param>
sealed record Neighbour(string Id, string Folk, int Picture, int Gender, string Tag, int DaysBefore, double Pace, string Wonder, string Wants, string BabyWears)
{
    public sealed record Growth(int Glow, int Stars, int Islet, double Hours, int Castles, int Finds)
    {
        const int GlowOfWonders = 100;

        public bool HasWonder => Glow >= GlowOfWonders;
    }

    static readonly double[][] growth = [.. Table.Rows("growth").Select(static row => Array.ConvertAll(row, Table.Number))];

    public static readonly Neighbour[] All = [.. Table.Rows("folk").Select(static row =>
        new Neighbour(row[0], row[1], Table.Int(row[2]), Table.Int(row[3]), row[4], Table.Int(row[5]), Table.Number(row[6]), row[7], row[8], row[9]))];

    public static Neighbour? Of(string id) => Array.Find(All, one => one.Id == id);

    public static bool HasCamp(string name) => Array.Exists(All, one => one.Camp.Equals(name.Trim(), StringComparison.OrdinalIgnoreCase));

    public string Camp => Label.Translated($"Neighbour/{Id}");
    public string Image => $"Profile_picture_{Picture}";

    /// <summary>After the last row of the list it goes on as between the last two.</summary>
    /// <param name="days">Since the player came.</param>
    public Growth After(int days)
    {
        double day = Math.Max((days + DaysBefore) * Pace, growth[0][0]);
        int next = Math.Max(1, Array.FindIndex(growth, row => day <= row[0]) is >= 0 and var later ? later : growth.Length - 1);
        double[] before = growth[next - 1], after = growth[next];
        double Between(int column) => before[column] + (after[column] - before[column]) * (day - before[0]) / (after[0] - before[0]);
        return new((int)Between(1), (int)Between(2), (int)Between(3), Between(4), (int)Between(5), (int)Between(6));
    }
}
