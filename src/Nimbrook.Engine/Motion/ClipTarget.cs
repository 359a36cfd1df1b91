/*
 * Reads and writes one property of a node as a Vector4, so that ClipPlayer can blend every kind
 * but pictures alike. The constructor keeps the value and picture it finds as the rest, to which
 * Rest returns and from which From counts moves, turns and scales. Pictures can't be blended and
 * go through Look and the Picture property instead.
 */
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>One property of one node that clips change, and how it was before any of them.</summary>
sealed class ClipTarget
{
    readonly Node node;
    readonly ClipProperty property;
    readonly Drawing? drawing;
    readonly Picture? restPicture;

    /// <summary>
    /// Has to run before a clip changes the node, or the changed value would become its rest. The
    /// drawing comes first because Now and Picture read it.
    /// </summary>
    public ClipTarget(Node node, ClipProperty property)
    {
        (this.node, this.property) = (node, property);
        drawing = node.Get<Drawing>();
        Resting = Now;
        restPicture = Picture;
    }

    public Vector4 Resting { get; }

    public bool Is(Node node, ClipProperty property) => this.node == node && this.property == property;

    /// <summary>
    /// Turn, On and Alpha fill all four numbers with the same value, of which Set reads only X.
    /// </summary>
    public Vector4 Now => property switch
    {
        ClipProperty.Move => new(node.Position, 0),
        ClipProperty.Turn => new(node.Turn),
        ClipProperty.Scale => new(node.Scale, 0),
        ClipProperty.On => new(node.IsOn ? 1 : 0),
        ClipProperty.Alpha => new(drawing is Widget widget ? widget.Alpha : drawing.Alive()?.Color.A ?? 1),
        _ when drawing.Alive() is { Color: var color } => new(color.R, color.G, color.B, color.A),
        _ => default,
    };

    /// <summary>
    /// Set has no case for pictures, so the picture is put back separately.
    /// </summary>
    public void Rest()
    {
        Set(Resting);
        if (property == ClipProperty.Picture) Picture = restPicture;
    }

    /// <summary>What a clip's value means for this node.</summary>
    public Vector4 From(Vector4 value) => property switch
    {
        ClipProperty.Move or ClipProperty.Turn => Resting + value,
        ClipProperty.Scale => Resting * value,
        _ => value,
    };

    /// <summary>
    /// Without a drawing, Alpha and Color change nothing. A widget's alpha is its own property, not
    /// that of its color.
    /// </summary>
    public void Set(Vector4 value)
    {
        switch (property)
        {
            case ClipProperty.Move: node.Position = new(value.X, value.Y, value.Z); break;
            case ClipProperty.Turn: node.Turn = value.X; break;
            case ClipProperty.Scale: node.Scale = new(value.X, value.Y, value.Z); break;
            case ClipProperty.On: node.IsOn = value.X > 0; break;
            case ClipProperty.Alpha when drawing is Widget widget: widget.Alpha = value.X; break;
            case ClipProperty.Alpha when drawing: drawing.Color = drawing.Color with { A = value.X }; break;
            case ClipProperty.Color when drawing: drawing.Color = new(value.X, value.Y, value.Z, value.W); break;
        }
    }

    /// <summary>A picture by its address, or another look of the one that the template shows: "~shut". "~" is that one itself, also for who has no other.</summary>
    public Picture? Look(string name)
    {
        if (!name.StartsWith('~')) return Assets.Get<Picture>(name);

        // If the template shows "door", "~shut" looks for "door~shut" and falls back to "door"
        // when there is none.
        return name != "~" && Assets.Get<Picture>(restPicture.Alive()?.Address + name) is { } other ? other : restPicture;
    }

    public Picture? Picture
    {
        get => drawing switch { Sprite sprite => sprite.Picture, Image image => image.Picture, _ => null };
        set
        {
            // While the renderer paints, a picture that isn't there yet is passed over. ClipPlayer
            // sets it again on each Advance, so it appears once it is there. Null passes and
            // clears the picture.
            if (value == Picture || Renderer.Paints && value is { IsThere: false }) return;     // rather the look before than none

            if (drawing is Sprite sprite) sprite.Picture = value;
            else if (drawing is Image image) image.Picture = value;
        }
    }
}
