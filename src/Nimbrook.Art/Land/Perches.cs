using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>A small floating lawn on which windows present something. What stands there has its pivot on the lawn's.</summary>
static class Perches
{
    public static IEnumerable<Picture> Pictures => [new("perch", Lawn)
        { View = View.Board with { PixelsPerUnit = 300 }, Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true }];

    static Shape Lawn() => All(
        Islets.Land(0.78f),
        Egg(0.72f, 0.03f, 0.72f).Painted(Stuff.Matte(Palette.Leaf.Mix(Palette.Moss, 0.35f))
            .Marked(Palette.Leaf.Mix(Palette.LeafLight, 0.4f), Patterns.Clouds(0.3f, 0.5f))),
        Plants.Tuft(5, 0.16f).At(-0.6f, 0, -0.1f), Plants.Tuft(4, 0.13f).At(0.52f, 0, 0.3f), Rocks.Pebble(0.08f, Palette.StoneLight, 3).At(0.4f, 0, 0.48f),
        Daisy(0.11f).At(-0.5f, 0, 0.36f), Daisy(0.09f).At(-0.62f, 0, 0.16f), Daisy(0.1f).At(0.62f, 0, -0.02f));

    static Shape Daisy(float size) =>
        (Plants.Petals(7, size, size * 0.7f, 72, Palette.Sand, Palette.White) + Plants.Heart(size * 0.42f, Palette.Sun).At(0, size * 0.2f)).Tipped(28).At(0, 0.06f);
}
