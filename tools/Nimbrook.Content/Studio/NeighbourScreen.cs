using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>A panel about the valley's neighbours, over the dimmed camp.</summary>
abstract class NeighbourScreen(int samples) : PlayScreen(samples)
{
    protected const float Left = 210, Top = 150, Right = 1710, Bottom = 1040, Middle = (Left + Right) / 2;

    const float CellWidth = 150;

    static readonly Vector2 origin = new(250, 1130);

    static readonly (string Name, float X, float Y)[] objects =
    [
        ("tree_6", 0, 6), ("home_burrow", 2, 6), ("flower_7", 1, 5), ("tree_5", 1, 7), ("mushroom_4", 0, 4), ("dew_4", 1, 3), ("tree_3", 0, 2), ("flower_5", 1, 1), ("coin_3", 4, 0),
        ("crystal_4", 8, 0), ("shell_3", 9, 1), ("mushroom_5", 9, 3), ("stone_6", 9, 5), ("tree_7", 8, 6), ("lantern_5", 9, 7), ("harvest_wheat", 8, 2), ("water_5", 6, 7), ("tree_4", 4, 7),
    ];

    protected sealed override void Compose()
    {
        Air();
        Ground(LandPlan.Parse([" ........ ", "..........", "..........", "..........", "..........", "..........", "..........", " ........."]), origin, CellWidth, 1.5f);
        foreach (var (name, at) in objects.Select(o => (o.Name, At: origin + Grid.ToScreen(o.X + 0.5f, o.Y + 0.42f) * new Vector2(1, -1) * CellWidth)).OrderBy(o => o.At.Y)) Draw(name, at.X, at.Y, CellWidth / 192);
        Canvas.DrawColor(((Tint)0x2A2558).Sk(0.46f), SKBlendMode.SrcOver);
        Behind();
        Stretch("panel_parchment", Left, Top, Right - Left, Bottom - Top);
        Before();
        Stretch("ribbon_title", Middle - 330, Top - 58, 660, 116);
        Title(Heading, Middle, Top + 11, 56, RedEdge);
        Lay();
        Round("red", "icon_close", Right - 18, Top + 22, 88);
        Sunlight();
    }

    protected abstract string Heading { get; }

    /// <summary>Who looks over the panel's upper edge.</summary>
    protected virtual void Behind() { }

    /// <summary>Who holds on to that edge.</summary>
    protected virtual void Before() { }

    protected abstract void Lay();
}
