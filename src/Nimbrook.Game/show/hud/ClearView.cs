namespace Nimbrook;

/// <summary>
/// The view in which the HUD hides least: neither the sign that tells what comes next nor, as far as there is room, the land without mist and
/// what stands on it. A camp is too large for that: there it is whoever waits for the player, such as Odda with her wish.
/// </summary>
static class ClearView
{
    internal const float Farthest = 4.8f;                   // in the world
    const float Step = 0.4f;
    const float WeightOfSign = 12, WeightOfWay = 0.6f;      // in pieces of land; the way is from the view that was meant
    const float WeightInAir = 5, AboveInAir = 0.5f;         // of what hangs over the mist, and waits for something; its bar
    const float WeightOfWish = 8, WithArrow = 0.75f;        // in the camp; of its weight, when nothing of it is in the picture and an arrow leads there
    const float Widest = 1.2f, Wider = 1.06f, WeightOfWider = 2;    // than was meant; than the step before, and what that is worth
    static readonly Vector2 belowMiddle = new(0.45f, 0.2f), aboveMiddle = new(0.45f, 0.8f);     // of a piece of land, with something small on it

    static readonly Vector2 roomForRemark = new(610, 290);  // of Wick, who says something on arrival: in the lower left corner, in units of the interface
    const float BehindRemark = 0.4f;                        // of its weight: he goes again

    readonly record struct Area(Vector2 Low, Vector2 High, float Weight = 1, bool HasArrow = false)
    {
        public bool Meets(in Area other) => Low.X < other.High.X && High.X > other.Low.X && Low.Y < other.High.Y && High.Y > other.Low.Y;
        public bool IsWithin(Vector2 half) => Low.X > -half.X && High.X < half.X && Low.Y > -half.Y && High.Y < half.Y;
        public Area SeenFrom(Vector2 view) => this with { Low = Low - view, High = High - view };

        /// <summary>A card that comes from beside the screen will lie at its edge.</summary>
        public Area Within(Vector2 half) => SeenFrom(Vector2.Min(Low + half, default) + Vector2.Max(High - half, default));
    }

    /// <summary>At the first look also from a little farther off, if that shows more.</summary>
    public static void LookFrom(CameraManager camera, float farthest = Farthest, float widest = float.MaxValue)
    {
        widest = MathF.Max(camera.Zoom, MathF.Min(camera.Zoom * Widest, widest));
        var best = (View: camera.Position2D, Zoom: camera.Zoom, Hidden: float.MaxValue);
        for (float zoom = camera.Zoom, before = 0; zoom > before && best.Hidden > WeightOfWider; (before, zoom) = (zoom, MathF.Min(zoom * Wider, widest)))
            if (Near(camera.Position2D, zoom, farthest, out float hidden) is var view && hidden + WeightOfWider < best.Hidden) best = (view, zoom, hidden);
        (camera.Position2D, camera.Zoom) = (best.View, best.Zoom);
    }

    public static Vector2 Near(Vector2 meant, float zoom) => Near(meant, zoom, Farthest, out _);

    static Area WithWhatStandsThere(Cell cell)
    {
        var high = cell.Center + aboveMiddle;
        if (cell.m_occupant.Alive() is { } thing) high.Y = MathF.Max(high.Y, thing.DrawnCenter.Y + thing.HalfHeight);
        return new(cell.Center - belowMiddle, high);
    }

    static IEnumerable<Area> WhoWaits => UIHintManager.Places.Select(static there => new Area(Globals.Vec2(there.Min), Globals.Vec2(there.Max), WeightOfWish, HasArrow: true));

    static IEnumerable<Area> OpenLand => Board.Instance.AllCells.Where(static cell => !cell.Fogged).Select(WithWhatStandsThere)
        .Concat(DrawnObject.GetAllDrawnObjects().Where(static one => one is { m_metaCell: null, Dead: false, Definition.RequiresCellPlacement: false } and not Monster && one.Node.Get<Component_WindCarried>() == null)
            .Select(static one => new Area(
                Globals.Vec2(one.DrawnCenter) - new Vector2(one.HalfWidth, one.HalfHeight),
                Globals.Vec2(one.DrawnCenter) + new Vector2(one.HalfWidth, one.HalfHeight + AboveInAir),
                WeightInAir)));

    /// <param name="least">What is hidden there, with the way to it.</param>
    static Vector2 Near(Vector2 meant, float zoom, float farthest, out float least)
    {
        least = 0;
        if (UIManager.Instance.Alive() is not { } screen || CameraManager.Instance.Alive() is not { } camera) return meant;

        float unit = 2 * zoom / screen.PanelHeight;         // of the interface, in the world
        var half = new Vector2(screen.PanelWidth, screen.PanelHeight) / 2 * unit;
        var hud = FreeView.Taken.ConvertAll(part => new Area(Globals.Vec2(part.Min) * unit - half, Globals.Vec2(part.Max) * unit - half).Within(half));
        List<Area> wanted = [.. Game.InAHomeArea ? WhoWaits : OpenLand];
        float size = Component_FogArea.SizeOfSign(zoom);
        if (Board.Instance.FindMinFirstFogAreaInAHomeArea() is { } next && next.m_drawnObject.Position2D + CommonUISystem.ToMiddleOfSign * size is var sign)
            wanted.Add(new(sign - CommonUISystem.HalfSign * size, sign + CommonUISystem.HalfSign * size, WeightOfSign));
        var picture = new Area(-half, half);
        var remark = new Area(-half, roomForRemark * unit - half);

        var best = meant;
        least = Hidden(meant);
        for (float x = -farthest; x <= farthest; x += Step)
            for (float y = -farthest; y <= farthest; y += Step)
            {
                var view = meant + new Vector2(x, y);
                float way = Vector2.Distance(view, meant) * WeightOfWay;
                if (way >= least || camera.Reachable(view) != view || Hidden(view) + way is var hidden && hidden >= least) continue;

                (best, least) = (view, hidden);
            }
        return best;

        float Hidden(Vector2 view)
        {
            float sum = 0;
            foreach (var one in wanted) sum += one.Weight * ShareHidden(one.SeenFrom(view));
            return sum;
        }

        float ShareHidden(in Area seen) =>
            seen.HasArrow && !picture.Meets(seen) ? WithArrow
            : !seen.IsWithin(half) || IsCovered(seen) ? 1
            : remark.Meets(seen) ? BehindRemark : 0;

        bool IsCovered(in Area seen)
        {
            foreach (var part in hud)
                if (part.Meets(seen)) return true;
            return false;
        }
    }
}
