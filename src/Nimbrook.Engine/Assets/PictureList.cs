using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Engine;

/// <summary>
/// Reads what was packed: the lists of the atlases, and each picture that has a file of its own. A line is name, place and length in the
/// atlas's file, width, height, pivot x and y from the upper left corner, and the slice borders.
/// </summary>
static class PictureList
{
    const float BoardPixelsPerUnit = 159.7f;
    const float InterfacePixelsPerUnit = 2;
    const int Margin = 2;                               // what is seen smaller takes in what lies beside it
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
        string file = Path.Combine(folder, name + ".png");
        float perUnit = name == "interface" ? InterfacePixelsPerUnit : BoardPixelsPerUnit;
        foreach (string line in File.ReadLines(Path.Combine(folder, name + ".tsv")).Skip(1))
            if (line.Split('\t') is { Length: >= 8 } cells) atlas.Add(Cut(file, cells, cells[0].EndsWith(ShadowEnding, StringComparison.Ordinal) ? perUnit / 2 : perUnit));
        return atlas;
    }

    static Picture Cut(string file, string[] cells, float perUnit)
    {
        int width = Whole(cells[3]), height = Whole(cells[4]);
        var slice = cells[7].Split(' ') is [var left, var top, var right, var bottom] ? new Vector4(Number(left), Number(top), Number(right), Number(bottom)) : default;
        return new()
        {
            Address = cells[0],
            Pixels = new(file, Whole(cells[1]), Whole(cells[2]), width, height, Margin),
            IsSoft = cells[0].EndsWith(ShadowEnding, StringComparison.Ordinal) || Array.Exists(softBeginnings, beginning => cells[0].StartsWith(beginning, StringComparison.Ordinal)),
            Size = new Vector2(width, height) / perUnit,
            Pivot = new Vector2(Number(cells[5]), height - Number(cells[6])) / perUnit,
            Slice = slice / perUnit,
        };
    }

    internal static Picture Single(string file)
    {
        using var codec = SKCodec.Create(file);
        var (width, height) = codec == null ? (1, 1) : (codec.Info.Width, codec.Info.Height);
        var size = new Vector2(width, height);
        return new() { Address = Path.GetFileNameWithoutExtension(file), Pixels = new(file, 0, (int)new FileInfo(file).Length, width, height, margin: 0), Size = size, Pivot = size / 2 };
    }

    static int Whole(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);
    static float Number(string cell) => float.Parse(cell, CultureInfo.InvariantCulture);
}
