using System.Globalization;
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>
/// Reads what was packed: the lists of the atlases, and each picture that has a file of its own. A line is name, page, x, y, width,
/// height, pivot x and y from the upper left corner, and the slice borders.
/// </summary>
static class PictureList
{
    const float BoardPixelsPerUnit = 159.7f;
    const float InterfacePixelsPerUnit = 2;
    static readonly string[] softBeginnings = ["fog_", "spark_", "sunlight", "tap_ring"];
    const string ShadowEnding = ".shadow";              // stored at half the size of the other pictures

    public static List<Atlas> Read(string folder)
    {
        var atlases = new List<Atlas>();
        if (!Directory.Exists(folder)) return atlases;

        foreach (string name in (string[])["interface", "land", "board", "rigs"])
            if (File.Exists(Path.Combine(folder, name + ".tsv"))) atlases.Add(ReadAtlas(folder, name));

        var singles = new Atlas { Address = "singles" };
        foreach (string file in Directory.GetFiles(folder, "*.jpg").Order(StringComparer.Ordinal))
            singles.Add(Single(file));
        atlases.Add(singles);
        return atlases;
    }

    static Atlas ReadAtlas(string folder, string name)
    {
        var atlas = new Atlas { Address = name };
        var pages = new Dictionary<string, PicturePage>();
        float perUnit = name == "interface" ? InterfacePixelsPerUnit : BoardPixelsPerUnit;
        foreach (string line in File.ReadLines(Path.Combine(folder, name + ".tsv")).Skip(1))
        {
            var cells = line.Split('\t');
            if (cells.Length < 9) continue;
            if (!pages.TryGetValue(cells[1], out var page)) pages[cells[1]] = page = new(Path.Combine(folder, $"{name}-{cells[1]}.png"));

            atlas.Add(Cut(page, cells, cells[0].EndsWith(ShadowEnding, StringComparison.Ordinal) ? perUnit / 2 : perUnit));
        }
        if (name == "rigs") Join(atlas);
        return atlas;
    }

    /// <summary>The pages of each kind of figure: all dragons, or all elves.</summary>
    static void Join(Atlas figures)
    {
        foreach (var kind in figures.Pictures.Values.GroupBy(static part => part.Address.Split('_', '.')[0], static part => part.Page))
        {
            PicturePage[] pages = [.. kind.Distinct()];
            foreach (var page in pages) page.Together = [.. pages.Where(other => other != page)];
        }
    }

    static Picture Cut(PicturePage page, string[] cells, float perUnit)
    {
        float x = Number(cells[2]), y = Number(cells[3]), width = Number(cells[4]), height = Number(cells[5]);
        var slice = cells[8].Split(' ') is [var left, var top, var right, var bottom] ? new Vector4(Number(left), Number(top), Number(right), Number(bottom)) : default;
        return new()
        {
            Address = cells[0],
            Page = page,
            IsSoft = cells[0].EndsWith(ShadowEnding, StringComparison.Ordinal) || Array.Exists(softBeginnings, beginning => cells[0].StartsWith(beginning, StringComparison.Ordinal)),
            Size = new Vector2(width, height) / perUnit,
            Pivot = new Vector2(Number(cells[6]), height - Number(cells[7])) / perUnit,
            Slice = slice / perUnit,
            U0 = Share(x, page.Size.Width), U1 = Share(x + width, page.Size.Width),
            V0 = Share(y, page.Size.Height), V1 = Share(y + height, page.Size.Height),
        };
    }

    internal static Picture Single(string file)
    {
        var page = new PicturePage(file);
        var size = new Vector2(page.Size.Width, page.Size.Height);
        return new() { Address = Path.GetFileNameWithoutExtension(file), Page = page, Size = size, Pivot = size / 2, U1 = ushort.MaxValue, V1 = ushort.MaxValue };
    }

    static ushort Share(float pixel, int whole) => (ushort)MathF.Round(pixel / whole * ushort.MaxValue);
    static float Number(string cell) => float.Parse(cell, CultureInfo.InvariantCulture);
}
