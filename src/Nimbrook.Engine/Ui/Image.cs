using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>How a picture covers its rectangle. The last three show the share named by the amount: from the left, from below, clockwise from the top.</summary>
public enum Fill { Simple, Sliced, Tiled, Horizontal, Vertical, Radial }

/// <summary>A picture on a panel. Plates keep their borders at every size; without a size it is as large as its picture.</summary>
public sealed class Image : Widget
{
    Picture? picture;
    string pictureName = "";
    Fill fill;
    float amount = 1;

    public Picture? Picture { get => picture; set { (picture, pictureName) = (value, value.Alive()?.Address ?? ""); Redraw(); } }
    public string PictureName
    {
        get => pictureName;
        set
        {
            if (pictureName == value) return;
            (picture, pictureName) = (value == "" ? null : Assets.Get<Picture>(value), value);
            Redraw();
        }
    }
    public Fill Fill { get => fill; set { fill = value; Redraw(); } }
    public float Amount { get => amount; set { if (amount != value) { amount = value; Redraw(); } } }
    public override Vector2 Size { get => base.Size == default && picture ? picture!.Size : base.Size; set => base.Size = value; }

    internal override bool IsSoft => picture.Alive() is { IsSoft: true };

    /// <summary>Around the corners of a plate, in its shadow and beside the tail of a bubble lies what is behind it, and is touched.</summary>
    internal bool ShowsAt(Vector2 point)
    {
        if (picture.Alive() is not { Slice: { X: > 0, Y: > 0, Z: > 0, W: > 0 } border, Size: var size } plate || fill > Fill.Sliced) return true;

        var area = Area;
        float scale = PicturePen.ScaleOfBorder(area, plate), x = (point.X - area.Left) / scale, y = (point.Y - area.Bottom) / scale;
        float right = (area.Right - point.X) / scale, top = (area.Top - point.Y) / scale;
        bool isBeside = x < border.X || right < border.Z, isAbove = y < border.W || top < border.Y;
        return !isBeside && !isAbove || plate.ShowsAt(new(
            x < border.X ? x : right < border.Z ? size.X - right : (border.X + size.X - border.Z) / 2,
            y < border.W ? y : top < border.Y ? size.Y - top : (border.W + size.Y - border.Y) / 2));
    }

    internal override void Build(QuadList quads)
    {
        if (!picture || amount <= 0) return;

        var pen = new PicturePen(quads, picture!);
        float share = Math.Clamp(amount, 0, 1);
        switch (fill)
        {
            case Fill.Tiled: pen.Tile(Area); break;
            case Fill.Horizontal when picture.Slice != default: pen.Bar(Area, share); break;
            case Fill.Horizontal: pen.Part(Area, new(0, 0, share, 1)); break;
            case Fill.Vertical: pen.Part(Area, new(0, 0, 1, share)); break;
            case Fill.Radial: pen.Clock(Area, share); break;
            default: pen.Slice(Area); break;
        }
    }
}
