using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A picture in the world, its pivot on the node.</summary>
public sealed class Sprite : Drawing
{
    public Picture? Picture { get; set { if (ReferenceEquals(field, value)) return; field = value; Redraw(); } }

    internal override bool IsSoft => Picture.Alive() is { IsSoft: true };

    internal override void Build(QuadList quads)
    {
        if (Picture.Alive() is not { } picture) return;

        Vector2 from = -picture.Pivot, to = picture.Size - picture.Pivot;
        quads.Add(picture.Texture, from.X, from.Y, to.X, to.Y, picture.U0, picture.V0, picture.U1, picture.V1, Color.White);
    }
}
