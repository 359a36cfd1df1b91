using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>What the renderer keeps of a drawing until something changes.</summary>
partial class Drawing
{
    const float UnseenPixels = 0.25f, UnseenSoftPixels = 1;     // so far something may move before anybody notices, also where only a part of it is painted again

    static int lastSerial, lastLook, times;             // of building all anew

    readonly QuadList quads = new();
    Vertex[] corners = [];                             // in the world and coloured
    Vector2 lower, upper;                              // the rectangle around them
    bool stale = true, changed = true, waits, isClear;
    int knownPlace = -1, knownMaterial, builtAt;
    (int LastPaint, Vector2 Lower, Vector2 Upper, Vector2 Corner) seen;
    int look, lookedAt = -1;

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
    internal int LastChange { get; set; }              // the frame in which it looked otherwise than before, or came; also when its page did
    internal int LastPaint { get; set; }               // the same without those in which only its place was another
    internal int StillPicture { get; set; }            // the last one that it was taken into
    internal bool IsAwaited { get; set; }              // it is about to appear, with others
    internal int LeftAt { get; private set; } = -1;    // the frame in which it was last hidden
    internal Cover Extent => isClear ? Cover.Nothing : new(lower, upper);
    internal Cover Cover => IsAwaited ? Cover.Nothing : Extent;
    internal ReadOnlySpan<Vertex> Corners => corners.AsSpan(0, quads.Count * 4);
    internal ReadOnlySpan<int> Textures => quads.Textures;
    internal bool KnowsMaterial => knownMaterial == SharedMaterial.Version;

    /// <summary>Has it painted anew before the next picture.</summary>
    internal void Changed()
    {
        changed = true;
        Moved();
    }

    /// <summary>Has every drawing built anew, those that are hidden when they are shown again.</summary>
    internal static void RedrawAll()
    {
        RedrawHidden();
        foreach (var drawing in DrawList.Order)
            if (drawing != null) drawing.Changed();
    }

    /// <summary>Has those built anew that are shown again, for what they showed may lie elsewhere by then.</summary>
    internal static void RedrawHidden() => times++;

    /// <summary>Has its place looked at before the next picture.</summary>
    internal void Moved()
    {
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
        stale |= builtAt != times;
        bool isRepainted = stale || changed || material != knownMaterial;
        if (!isRepainted && place == knownPlace) return;

        (changed, knownPlace, knownMaterial) = (false, place, material);
        LastChange = DrawList.Frame;
        if (isRepainted) LastPaint = DrawList.Frame;
        if (stale)
        {
            (stale, builtAt) = (false, times);         // first, so that Build may ask for another one
            quads.Clear();
            try { Build(quads); }
            catch (Exception error) { Log.Error(error, $"drawing {Node.Name}"); }
        }
        if (isRepainted) Paint();
        Move();
        var key = new DrawKey(Layer, Order, PanelQueue >= 0 && SharedMaterial.Queue == PanelOrder.FirstQueue ? PanelQueue : SharedMaterial.Queue, Node.WorldMatrix.M43);
        if (key.Equals(Key)) return;

        Key = key;
        DrawList.Displace(this);
    }

    /// <summary>A number for how it looks, with pixels of that size. It stays the same as long as nobody would see a difference.</summary>
    internal int LookFrom(float pixel)
    {
        if (lookedAt == LastChange) return look;

        lookedAt = LastChange;
        var now = (LastPaint, lower, upper, Corner: quads.Count > 0 ? corners[0].Position : default);
        float unseen = pixel * (IsSoft ? UnseenSoftPixels : UnseenPixels);
        if (seen.LastPaint == now.LastPaint && IsNear(seen.Lower, now.lower) && IsNear(seen.Upper, now.upper) && IsNear(seen.Corner, now.Corner)) return look;

        seen = now;
        return look = ++lastLook;

        bool IsNear(Vector2 a, Vector2 b) => MathF.Abs(a.X - b.X) <= unseen && MathF.Abs(a.Y - b.Y) <= unseen;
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

    void Paint()
    {
        var own = quads.Corners;
        if (corners.Length < own.Length) corners = new Vertex[own.Length];
        var ink = Ink.Of(Tint, SharedMaterial, GroupAlpha);
        uint effect = SharedMaterial.Effect;
        isClear = ink.IsClear;
        for (int i = 0; i < own.Length; i++) corners[i] = new Vertex { U = own[i].U, V = own[i].V, Color = ink.Over(own[i].Color), Effect = effect };
    }

    void Move()
    {
        ref readonly var world = ref Node.WorldMatrix;
        Vector2 right = new(world.M11, world.M12), up = new(world.M21, world.M22), origin = new(world.M41, world.M42);
        var own = quads.Corners;
        var placed = corners.AsSpan(0, own.Length);
        var (least, most) = own.IsEmpty ? (origin, origin) : (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (int i = 0; i < own.Length; i++)
        {
            var at = origin + right * own[i].Position.X + up * own[i].Position.Y;
            least = Vector2.Min(least, at);
            most = Vector2.Max(most, at);
            placed[i].Position = at;
        }
        (lower, upper) = (least, most);
    }
}
