using SkiaSharp;

namespace Nimbrook.Engine;

/// <summary>Textures filled shelf by shelf; pictures of about the same height share a shelf and keep a clear pixel between them.</summary>
sealed class GlyphAtlas
{
    const int Side = 2048, HeightStep = 8;

    sealed class Shelf { public int Texture, Y, X, Height; }

    readonly List<Shelf> shelves = [];
    int texture, below = Side;

    public GlyphPicture Add(int width, int height, int left, int top, Action<SKCanvas> paint)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            paint(canvas);
        }
        var shelf = ShelfFor(width + 1, height + 1);
        App.Backend.Write(shelf.Texture, shelf.X, shelf.Y, width, height, bitmap.GetPixelSpan());
        var picture = new GlyphPicture(shelf.Texture, Share(shelf.X), Share(shelf.Y), Share(shelf.X + width), Share(shelf.Y + height), left, top, width, height);
        shelf.X += width + 1;
        return picture;
    }

    Shelf ShelfFor(int width, int height)
    {
        height = (height + HeightStep - 1) / HeightStep * HeightStep;
        foreach (var shelf in shelves)
            if (shelf.Height == height && shelf.X + width <= Side) return shelf;

        if (below + height > Side)
        {
            texture = App.Backend.CreateMask(Side, Side);
            below = 1;
        }
        var added = new Shelf { Texture = texture, X = 1, Y = below, Height = height };
        below += height;
        shelves.Add(added);
        return added;
    }

    static ushort Share(int pixel) => (ushort)MathF.Round(pixel * 65535f / Side);
}
