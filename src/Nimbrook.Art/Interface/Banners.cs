using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Ribbons over panels, each with its own flowers, and the seal on what is done. The title is written about the pivot.</summary>
static class Banners
{
    public static IEnumerable<Picture> Pictures =>
    [
        .. new (string Name, Func<Shape> Scene)[]
        {
            ("tasks", () => Titles.Ribbon(0x3E9E45, 0x86D04E, Stuff.Gold) + Ends(Daisy(Palette.White, Palette.Sand))),
            ("discovery", () => Titles.Ribbon(0x7B4FD6, 0xB48CF7, Stuff.Gold) + Ends(Daisy(Palette.Blush, Palette.White))),
            ("challenge", () => Titles.Ribbon(0xE8742B, 0xFFB347, Stuff.Gold) + Ends(ClockIslet.Clock().Scaled(0.72f).At(0, -0.28f))),
        }.Select(b => new Picture("title_" + b.Name, b.Scene) { View = new(6, 380), Outline = new(4, 0.5f), CastsShadow = false, IsInterface = true }),
        new("icon_done", Done) { View = View.Icon, CastsShadow = false, IsInterface = true },
    ];

    static Shape Ends(Shape flower) => Titles.Laurel().At(1.24f, 0.16f, 0.05f).Mirrored() + flower.At(1.26f, 0.2f, 0.2f) + flower.At(-1.26f, 0.2f, 0.2f);

    static Shape Daisy(Tint petal, Tint edge) =>
        (Plants.Petals(9, 0.24f, 0.15f, 78, edge, petal) + Plants.Heart(0.1f, Palette.Sun).At(0, 0.05f)).Tipped(80);

    static Shape Done() => All(
        Disc(0.3f, 0.1f, 0.035f).Tipped(90).Painted(Stuff.Shiny(0x55BE3C).Fading(0x9BE35A, -0.15f, 0.25f)),
        Ring(0.3f, 0.038f).Tipped(90).Painted(Stuff.Gold).At(0, 0, 0.02f),
        Icons.Stroke(0.058f, new(Palette.White) { Soft = 0.6f, Gloss = 0.2f }, new(-0.14f, 0.01f), new(-0.03f, -0.1f), new(0.15f, 0.12f)).At(0, 0, 0.07f));
}
