using SkiaSharp;
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The board on which the camp's tasks hang: posts, a roof with moss, a shelf for the gifts, notes and their pins.</summary>
static class NoticeBoard
{
    static readonly Tint slate = 0x4FA3CE;

    const float Half = 3.5f, Height = 4.5f;

    public static IEnumerable<Picture> Pictures => new (string Name, Func<Shape> Scene)[]
    {
        ("notice_board", Board), ("notice_board_small", Small), ("pin_red", () => Pin(Palette.Red)), ("pin_yellow", () => Pin(Palette.Gold)), ("pin_blue", () => Pin(Palette.Water)),
    }.Select(p => new Picture(p.Name, p.Scene) { View = View.Icon, Outline = p.Name == "notice_board" ? new(3, 0.5f) : OutlineStyle.Object, CastsShadow = false, IsInterface = true });

    public static IEnumerable<Plate> Plates => [new("note", 120, 120, new(30, 30, 44, 44), Note)];

    static Shape Board() => All(
        Box(Half * 2 - 0.1f, 3.9f, 0.1f, 0.03f).Painted(Stuff.Matte(0xB97B45).Fading(0x8A5532, 0.9f, 1.8f).Marked(0x7A4A2C, Rows)).At(0, 2.5f, -0.1f),
        Post().At(Half, 0, 0.06f).Mirrored(),
        Box(Half * 2 + 0.3f, 0.12f, 0.9f, 0.04f).Painted(Stuff.Wood).At(0, 0.72f, 0.3f),
        Roof(Half, 16).At(0, Height), Greenery().At(Half, 0, 0.3f).Mirrored());

    static Wide Rows(in Vec p) => Lanes.Step(0.94f, 0.985f, Lanes.Cos(p.Y * (MathF.Tau / 0.42f))) * 0.8f;

    static Shape Post() => All(
        Rod(new(0, 0, 0), new(0, Height, 0), 0.17f, 0.14f).Painted(Stuff.Wood),
        Rod(new(0, 3.6f, 0.1f), new(-0.62f, 4.3f, 0.1f), 0.07f, 0.07f).Painted(Stuff.Wood),
        Ring(0.16f, 0.035f).Painted(Stuff.Plain(Palette.Leaf)).At(0, 1.1f));

    /// <summary>For a button: fewer and larger notes hang there already.</summary>
    static Shape Small() => All(
        Box(3.3f, 3.1f, 0.2f, 0.06f).Painted(Stuff.Matte(0xB97B45)).At(0, 1.95f, -0.1f),
        Rod(new(1.75f, 0.15f, 0.06f), new(1.75f, 3.3f, 0.06f), 0.24f, 0.2f).Painted(Stuff.Wood).Mirrored(),
        Sheet(1.65f, 0xFFF8E4, Palette.Red).Leaned(5).At(-0.72f, 1.95f),
        Sheet(1.25f, 0xBFE6FF, Palette.Gold).Leaned(-7).At(0.86f, 2.2f),
        Sheet(1.15f, 0xFFD0DE, Palette.Water).Leaned(5).At(0.76f, 1.02f),
        Roof(1.1f, 5).Scaled(1.4f).At(0, 3.55f, -0.55f));

    /// <summary>As wide as high, with two lines of writing.</summary>
    static Shape Sheet(float size, Tint paper, Tint pin) => All(
        Box(size, size, 0.06f, 0.03f).Painted(Stuff.Matte(paper)).At(0, 0, 0.1f),
        Box(size * 0.66f, 0.12f, 0.02f, 0.01f).Painted(Stuff.Matte(0xA9744A)).At(0, 0, 0.135f),
        Box(size * 0.42f, 0.12f, 0.02f, 0.01f).Painted(Stuff.Matte(0xA9744A)).At(size * -0.12f, size * -0.26f, 0.135f),
        Ball(0.2f).Painted(Stuff.Shiny(pin)).At(0, size * 0.36f, 0.24f));

    /// <summary>Three rows of round shingles that fall toward the viewer.</summary>
    static Shape Roof(float half, int count)
    {
        float width = (half * 2 + 0.9f) / count;
        return All(Enumerable.Range(0, 3).SelectMany(row => Enumerable.Range(0, count + row % 2).Select(i =>
            Melt(0.04f, Box(width * 0.94f, 0.26f, 0.08f, 0.035f).At(0, 0.08f), Egg(width * 0.47f, 0.17f, 0.045f).At(0, -0.05f))
                .Painted(Stuff.Plain((i * 7 + row * 3) % 5 < 2 ? slate.Lighter(0.14f) : slate).Fading(slate.Darker(0.22f), 0.06f, 0.22f))
                .Tipped(-32).At((i - (count - 1 + row % 2) / 2f) * width, row * 0.24f, 0.66f - row * 0.2f))))
            + Rod(new(-half - 0.4f, 0.68f, 0.1f), new(half + 0.4f, 0.68f, 0.1f), 0.1f, 0.1f).Painted(Stuff.Wood)
            + Mushrooms.Moss(0.3f).At(half * -0.71f, 0.74f, 0.2f) + Mushrooms.Moss(0.2f).At(half * 0.83f, 0.74f, 0.2f);
    }

    static Shape Greenery() => Plants.Tuft(7, 0.42f).At(0.12f, 0, 0.1f) + Plants.Tuft(6, 0.3f).At(-0.24f, 0, 0.16f);

    static Shape Pin(Tint colour) => All(
        Vase(0.02f, new(0.05f, 0), new(0.06f, 0.1f), new(0.13f, 0.14f), new(0.12f, 0.22f), new(0, 0.23f)).Painted(Stuff.Shiny(colour)).Tipped(50).Leaned(-16));

    static void Note(SKCanvas canvas)
    {
        var sheet = Brush.Rounded(5, 4, 115, 112, 8);
        canvas.Shade(sheet, 4, 3, 0.4f);
        canvas.Fill(sheet, 0xFFFDF3, 0xFBEBC8);
        canvas.Edge(sheet, 0xB98450, 2);
        using var corner = Brush.Polygon(new(115, 86), new(115, 112), new(88, 112));
        using var gone = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
        canvas.DrawPath(corner, gone);
        using var fold = Brush.Curves(new(88, 112), (new(92, 96), new(90, 88)), (new(104, 92), new(115, 86)), (new(102, 100), new(88, 112)));
        using var light = Brush.Down(new(88, 86, 115, 112), Palette.White.Sk(), ((Tint)0xE8C88E).Sk());
        using var edge = new SKPaint { Color = ((Tint)0xB98450).Sk(), Style = SKPaintStyle.Stroke, StrokeWidth = 2, IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
        canvas.DrawPath(fold, light);
        canvas.DrawPath(fold, edge);
    }
}
