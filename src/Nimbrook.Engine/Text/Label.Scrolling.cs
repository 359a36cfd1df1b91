using System.Numerics;

namespace Nimbrook.Engine;

// What a text field asks of the label that it writes on.
public sealed partial class Label
{
    const float SelectionAlpha = 0.25f, BelowLine = 0.3f, AboveLine = 0.95f;        // of the base line, in font sizes

    float scrolled;                                         // by how much the line is moved to the left
    (int From, int To) selected;

    internal float Scrolled { get => scrolled; set { if (scrolled != value) { scrolled = value; Redraw(); } } }

    /// <summary>Shaded, between two characters.</summary>
    internal (int From, int To) Selected { get => selected; set { if (selected != value) { selected = value; Redraw(); } } }

    void BuildSelection(QuadList quads)
    {
        var from = PlaceOf(selected.From);
        float left = Inside(from.X), right = Inside(PlaceOf(selected.To).X);
        if (left < right) Fill(quads, left, from.Y - BelowLine * fittedSize, right, from.Y + AboveLine * fittedSize, color with { A = color.A * SelectionAlpha });
    }

    /// <summary>Where a character of the first line begins, on the base line. One within a joined sign has its share of it.</summary>
    internal Vector2 PlaceOf(int character)
    {
        Lay();
        if (shaped == null) return default;

        var pen = LineStart(0);
        var glyphs = shaped.Glyphs;
        for (int i = 0; i < glyphs.Count && glyphs[i].Character < character; i++)
        {
            int next = i + 1;
            while (next < glyphs.Count && glyphs[next].Character == glyphs[i].Character) next++;
            int end = next < glyphs.Count ? glyphs[next].Character : shaped.Markup.Text.Length;
            float share = MathF.Min(1, (float)(character - glyphs[i].Character) / (end - glyphs[i].Character));
            pen.X += glyphs[i].Advance * fittedSize * share;
        }
        return pen;
    }

    /// <summary>The nearest place that is seen.</summary>
    internal float Inside(float x) => base.Size.X > 0 ? Math.Clamp(x, Area.Left, Area.Right) : x;

    /// <summary>What is left of a letter at the edges of the rectangle; false when that is nothing.</summary>
    bool TryCut(ref float left, ref float right, ref ushort u0, ref ushort u1)
    {
        float from = Inside(left), to = Inside(right), width = right - left;
        if (from >= to) return false;

        (u0, u1) = ((ushort)(u0 + (u1 - u0) * (from - left) / width), (ushort)(u1 - (u1 - u0) * (right - to) / width));
        (left, right) = (from, to);
        return true;
    }

    /// <summary>Moves the line until a place in it is seen, and no further than to its end.</summary>
    internal void Reveal(int character)
    {
        if (base.Size.X <= 0) return;

        var area = Area;
        float place = PlaceOf(character).X + scrolled, end = PlaceOf(text.Length).X + scrolled;
        Scrolled = MathF.Max(0, MathF.Min(Math.Clamp(scrolled, place - area.Right, place - area.Left), end - area.Right));
    }
}
