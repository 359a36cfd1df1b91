using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>What the renderer keeps of a drawing until something changes.</summary>
partial class Drawing
{
    static int lastSerial;

    readonly QuadList quads = new();
    Vertex[] corners = [];                             // in the world and coloured
    Vector2 lower, upper;                              // the rectangle around them
    bool stale = true, changed = true, waits, isClear;
    int knownPlace = -1, knownMaterial;

    // What the widgets around it decide. Nothing is built again for it.
    internal float GroupAlpha { get; set { if (field == value) return; field = value; Changed(); } } = 1;      // all alphas from the root down to this node
    internal ClipArea? ClipArea { get; set; }                                                       // null: not clipped by a panel
    internal int PanelQueue { get; set { if (field == value) return; field = value; Changed(); } } = -1;       // from 0 on it takes the place of a material's usual queue
    internal int PanelRound;                                                                        // of the numbering that last gave it these

    internal DrawKey Key { get; private set; }
    internal int Serial { get; } = ++lastSerial;       // decides between drawings of one node
    internal const int HasNoPlace = -1, IsComing = -2;

    internal bool IsListed { get; set; }               // in the drawing order, or about to be
    internal int Index { get; set; } = HasNoPlace;     // there
    internal Drawing? NextOnNode { get; set; }
    internal Cover Cover => isClear ? Cover.Nothing : new(lower, upper);
    internal ReadOnlySpan<Vertex> Corners => corners.AsSpan(0, quads.Count * 4);
    internal ReadOnlySpan<int> Textures => quads.Textures;
    internal bool KnowsMaterial => knownMaterial == SharedMaterial.Version;

    /// <summary>Has it looked at before the next picture.</summary>
    internal void Changed()
    {
        changed = true;
        if (waits || !IsListed) return;
        waits = true;
        DrawList.Look(this);
    }

    /// <summary>Who was hidden while it waited asks again when it comes back.</summary>
    internal bool IsStillShown()
    {
        waits = false;
        return IsListed;
    }

    /// <summary>Takes over what has changed since the last time.</summary>
    internal void Refresh()
    {
        int place = Node.PlaceVersion, material = SharedMaterial.Version;
        if (!stale && !changed && place == knownPlace && material == knownMaterial) return;

        (changed, knownPlace, knownMaterial) = (false, place, material);
        if (stale)
        {
            stale = false;                             // first, so that Build may ask for another one
            quads.Clear();
            try { Build(quads); }
            catch (Exception error) { Log.Error(error, $"drawing {Node.Name}"); }
        }
        Place();
        var key = new DrawKey(Layer, Order, PanelQueue >= 0 && SharedMaterial.Queue == PanelOrder.FirstQueue ? PanelQueue : SharedMaterial.Queue, Node.WorldMatrix.M43);
        if (key.Equals(Key)) return;

        Key = key;
        DrawList.Displace(this);
    }

    /// <summary>The part of the world outside which it is not drawn, when there is one.</summary>
    internal bool TryGetClip(out Vector2 from, out Vector2 to)
    {
        (from, to) = ClipArea is { } area ? (area.Min, area.Max) : (new(float.MinValue), new(float.MaxValue));
        if (SharedMaterial.Clip is not { } box) return ClipArea != null;

        from = Vector2.Max(from, new(box.Min.X, box.Min.Y));
        to = Vector2.Min(to, new(box.Max.X, box.Max.Y));
        return true;
    }

    void Place()
    {
        var own = quads.Corners;
        if (corners.Length < own.Length) corners = new Vertex[own.Length];
        if (own.Length == 0) { lower = upper = new(Node.WorldMatrix.M41, Node.WorldMatrix.M42); return; }

        var world = Node.WorldMatrix;
        var right = new Vector2(world.M11, world.M12);
        var up = new Vector2(world.M21, world.M22);
        var origin = new Vector2(world.M41, world.M42);
        var ink = Ink.Of(Tint, SharedMaterial, GroupAlpha);
        uint effect = SharedMaterial.Effect;
        isClear = ink.IsClear;
        lower = new(float.MaxValue);
        upper = new(float.MinValue);
        for (int i = 0; i < own.Length; i++)
        {
            ref readonly var from = ref own[i];
            var at = origin + right * from.Position.X + up * from.Position.Y;
            lower = Vector2.Min(lower, at);
            upper = Vector2.Max(upper, at);
            corners[i] = new Vertex { Position = at, U = from.U, V = from.V, Color = ink.Over(from.Color), Effect = effect };
        }
    }
}
