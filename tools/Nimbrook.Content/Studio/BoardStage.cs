using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>A screen with a board in play: land laid from its pieces, things and living figures on it.</summary>
/// <param name="rows">From the far side: '.' is living land, 1 to 4 ever more hushed, '~' a brook as wide as a cell, a space no land.</param>
/// <param name="origin">Where the grid's corner (0, 0) lies on the screen.</param>
abstract class BoardStage(int samples, string[] rows, Vector2 origin, float cellWidth) : HudStage(1920, 1080, samples)
{
    readonly Dictionary<string, Puppet> puppets = [];
    readonly List<(float Depth, Action Draw)> standing = [];

    protected float Scale => cellWidth / View.Ground.PixelsPerUnit;

    protected Vector2 At(float x, float y) => origin + Grid.ToScreen(x, y) * new Vector2(1, -1) * cellWidth;

    char Ground(int x, int y) => y >= 0 && y < rows.Length && x >= 0 && x < rows[^(y + 1)].Length ? rows[^(y + 1)][x] : ' ';

    protected bool HasLand(int x, int y) => Ground(x, y) != ' ';

    protected int Depth(int x, int y) => char.IsDigit(Ground(x, y)) ? Ground(x, y) - '0' : 0;

    protected void Land()
    {
        var cells = (from y in Enumerable.Range(0, rows.Length).Reverse() from x in Enumerable.Range(0, rows.Max(r => r.Length)).Reverse() where HasLand(x, y) select (X: x, Y: y)).ToList();
        foreach (var (x, y) in cells)
            foreach (var shore in LandPieces.ShoreOf(x, y, HasLand))
                if (shore.Earth != null) Lie(shore.Earth, shore.X, shore.Y);
        foreach (var (x, y) in cells)
        {
            using var pale = Pale(Depth(x, y));
            foreach (var shore in LandPieces.ShoreOf(x, y, HasLand)) Lie(shore.Grass, shore.X, shore.Y, pale);
        }
        foreach (var (x, y) in cells)
        {
            using var pale = Pale(Depth(x, y));
            Lie((x + y) % 2 == 0 ? "cell_turf_light" : "cell_turf_dark", x + 0.5f, y + 0.5f, pale);
        }
        foreach (var (x, y) in cells.Where(c => Ground(c.X, c.Y) == '~'))
            Lie($"stream_{(!HasLand(x, y - 1) ? "fall_" : !HasLand(x, y + 1) ? "spring_" : "")}{y % 2 + 1}", x + 0.5f, y + 0.5f);
    }

    /// <summary>Something flat, at a point of the grid.</summary>
    protected void Lie(string name, float x, float y, SKColorFilter? pale = null) => Draw(name, At(x, y).X, At(x, y).Y, Scale, pale);

    /// <summary>A mark around a cell, such as "cell_red".</summary>
    protected void Mark(string name, float x, float y) => Centre(name, At(x + 0.5f, y + 0.5f).X, At(x + 0.5f, y + 0.5f).Y, cellWidth * 1.5f);

    /// <summary>Light or shade on a whole cell.</summary>
    protected void Flash(float x, float y, Tint colour, float alpha)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. new[] { (0.04f, 0.04f), (0.96f, 0.04f), (0.96f, 0.96f), (0.04f, 0.96f) }.Select(c => At(x + c.Item1, y + c.Item2)).Select(p => new SKPoint(p.X, p.Y))], true);
        using var path = builder.Detach();
        using var paint = new SKPaint { Color = colour.Sk(alpha), IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, cellWidth * 0.05f) };
        Canvas.DrawPath(path, paint);
    }

    /// <summary>A short word from somebody on the board; its tail points down to the left, or to the right when flipped.</summary>
    protected void Say(string words, float x, float y, bool flip = false)
    {
        using var font = new SKFont(Lettering.Text, 26);
        float width = font.MeasureText(words) + 56;
        Canvas.Save();
        Canvas.Translate(x, y);
        Canvas.Scale(flip ? -1 : 1, 1);
        Stretch("speech_bubble", 0, -104, width, 104);
        Canvas.Restore();
        Canvas.DrawLine(words, flip ? x - width + 28 : x + 28, y - 53, 26, 0x5B3423);
    }

    /// <summary>Something that stands on a cell.</summary>
    protected void Stand(string name, float x, float y, float size = 1, bool flip = false, int pale = 0) => Later(x, y, () =>
    {
        using var filter = pale > 0 ? Pale(pale) : null;
        Draw(name, 0, 0, size, filter);
    }, flip);

    /// <summary>A figure in the middle of what it does.</summary>
    /// <param name="up">How high above the ground, in widths of a cell: on a bridge, or in the air.</param>
    protected void Act(string rig, Pose pose, float x, float y, bool flip = false, float size = 1, float up = 0, Action? load = null) => Later(x, y, () =>
    {
        Canvas.Translate(0, -up * View.Ground.PixelsPerUnit);
        Canvas.Scale(size);
        (puppets.TryGetValue(rig, out var known) ? known : puppets[rig] = new(PictureBook.Rigs.First(r => r.Name == rig), Samples)).Draw(Canvas, pose, null, load);
    }, flip);

    /// <summary>A load for the hand of somebody who builds.</summary>
    protected void Hammer()
    {
        Canvas.Scale(-1, 1);
        Draw("icon_hammer", 22, -34, 0.74f);
    }

    /// <summary>Draws at a cell, in the order of depth.</summary>
    protected void Later(float x, float y, Action draw, bool flip = false) => standing.Add((At(x + 0.5f, y + 0.44f).Y, () =>
    {
        var at = At(x + 0.5f, y + 0.44f);
        Canvas.Save();
        Canvas.Translate(at.X, at.Y);
        Canvas.Scale(flip ? -Scale : Scale, Scale);
        draw();
        Canvas.Restore();
    }));

    protected void DrawStanding()
    {
        foreach (var (_, draw) in standing.OrderBy(s => s.Depth)) draw();
        standing.Clear();
    }

    /// <summary>The bar above a cell where somebody works: a badge that tells what happens, and how far it is.</summary>
    /// <param name="up">How high above the ground, in widths of a cell.</param>
    protected void Bar(string icon, string colour, float share, float x, float y, float up, float width = 112)
    {
        const float height = 26, zoom = 0.6f;
        var at = At(x + 0.5f, y + 0.44f) - new Vector2(width / 2 - 12, up * cellWidth);
        Canvas.Save();
        Canvas.Translate(at.X, at.Y - height / 2);
        Canvas.Scale(zoom);
        Stretch("bar_frame", 0, 0, width / zoom, height / zoom);
        Stretch(colour, 6, 5, MathF.Max(36, (width / zoom - 12) * share), height / zoom - 12);
        Canvas.Restore();
        Centre(icon, at.X - 4, at.Y - 1, 48);
    }

    /// <summary>The board before the next area of mist: how much Glow the camp has, and how much lifts the mist.</summary>
    protected void GlowSign(float x, float y, float size, int have, int need)
    {
        var at = At(x, y);
        float unit = View.Board.PixelsPerUnit * Scale * size;
        Draw("mist_sign", at.X, at.Y, Scale * size);
        foreach (var side in new[] { -0.5f, 0.44f }) Draw("fog_2", at.X + side * unit, at.Y + 0.08f * unit, Scale * size * 0.42f);
        Centre("icon_glow", at.X - unit * 0.5f, at.Y - unit * 0.5f, unit * 0.48f);
        Canvas.DrawTitle($"{have} / {need}", at.X + unit * 0.13f, at.Y - unit * 0.465f, unit * 0.185f, have < need ? Palette.White : Palette.Sun, 0x7A3B12);
        Canvas.Save();
        Canvas.Translate(at.X - unit * 0.2f, at.Y - unit * 0.425f);
        Canvas.Scale(0.5f);
        float width = unit * 0.66f / 0.5f;
        Stretch("bar_frame", 0, 0, width, 36);
        Stretch("bar_yellow", 5, 5, (width - 10) * Math.Min(1, have / (float)need), 25);
        Canvas.Restore();
    }

    /// <summary>A puff of mist that leaves its cell: smaller, higher and clearer the further it has gone.</summary>
    protected void Lifting(float x, float y, float gone)
    {
        using var clear = SKColorFilter.CreateBlendMode(((Tint)0xFFFFFF).Sk(1 - gone * 0.75f), SKBlendMode.Modulate);
        var at = At(x + 0.5f, y + 0.5f) - new Vector2(0, gone * 0.8f * cellWidth);
        Draw("fog_3", at.X, at.Y, Scale * (1.15f - 0.8f * gone), clear);
    }

    /// <summary>Mist over cells and a little beyond them, the far ones first.</summary>
    protected void Mist(IEnumerable<(float X, float Y)> cells, float size = 1.2f)
    {
        foreach (var (x, y) in cells.OrderBy(c => At(c.X, c.Y).Y))
        {
            int kind = (int)MathF.Abs(x * 7 + y * 3);
            var at = At(x + 0.5f + (kind % 3 - 1) * 0.13f, y + 0.5f + (kind % 5 - 2) * 0.07f);
            Draw($"fog_{kind % 4 + 1}", at.X, at.Y, Scale * size * (0.92f + kind % 4 * 0.07f));
        }
    }

    /// <summary>A white particle in a colour, fitted to a size around its middle.</summary>
    protected void Spark(string name, Tint colour, float x, float y, float size, float alpha = 1, float turn = 0)
    {
        using var tint = SKColorFilter.CreateBlendMode(colour.Sk(alpha), SKBlendMode.Modulate);
        float stored = PictureBook.Plates.First(p => p.Name == name).Width * Plate.Scale;
        Canvas.Save();
        Canvas.Translate(x, y);
        Canvas.RotateDegrees(turn);
        Draw(name, -size / 2, -size / 2, size / stored, tint);
        Canvas.Restore();
    }

    /// <summary>Petals that whirl up around a point.</summary>
    protected void Petals(Vector2 middle, float reach, int count, int seed)
    {
        Tint[] colours = [Palette.Blush, Palette.Rose, Palette.White, Palette.Sun, Palette.LeafLight];
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            float angle = i * 2.4f, far = reach * MathF.Sqrt((i + 0.5f) / count);
            Spark("spark_leaf", colours[i % colours.Length], middle.X + MathF.Cos(angle) * far, middle.Y + MathF.Sin(angle) * far * 0.7f, 14 + 18 * random.NextSingle(), 0.95f, random.Next(360));
        }
    }
}
