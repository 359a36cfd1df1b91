namespace Nimbrook;

public enum GiftHintType { eDailyChest, eLeaf, eBalloon, eBroom }

/// <summary>Arrows at the edge of the camp's HUD that lead to presents out of view. A present binds itself when it comes into the world.</summary>
public static class UIHintManager
{
    static readonly Dictionary<GiftHintType, Homeland_GiftHint> hints = [];

    /// <param name="height">In the world: what stands above it is as good as seeing it.</param>
    public static void BindObject(GiftHintType type, Node gift, Func<bool> isReady, float height = 0)
    {
        if (UIPanel_MainPanel.Current is not { } hud) return;

        if (!hints.GetValueOrDefault(type) && PrefabDB.Find("Prefabs/Vexa/HintUI/UI_GiftHint_" + type.ToString()[1..]).Alive()?.Create(hud.UI_HomeLand) is { } made) hints[type] = made.Get<Homeland_GiftHint>()!;
        hints.GetValueOrDefault(type).Alive()?.BindObject(gift, isReady, height);
    }

    /// <summary>Where in the world somebody waits for the player: all that has an arrow.</summary>
    public static IEnumerable<Box> Places => hints.Values.Select(static hint => hint.Alive()?.Place).OfType<Box>();

    /// <summary>Where an arrow covers none of those before it, and nobody's wish.</summary>
    /// <param name="step">As far as it has to move past one of them, along its edge of the screen.</param>
    public static Vector2 BesideOthers(Homeland_GiftHint hint, Vector2 place, Vector2 step)
    {
        while (Covered(hint, place, Vector2.Normalize(step)) is { } other) place = step.X != 0 ? place with { X = other.X + step.X } : place with { Y = other.Y + step.Y };
        return place;
    }

    /// <summary>The middle of an arrow there, or of the one that would end where a wish does.</summary>
    static Vector2? Covered(Homeland_GiftHint hint, Vector2 place, Vector2 way)
    {
        foreach (var other in hints.Values)
        {
            if (other == hint || other.Alive()?.Place is not { } there) continue;

            Vector2 low = GuiManager.GetUIPositionOfWorld(Globals.Vec2(there.Min)), high = GuiManager.GetUIPositionOfWorld(Globals.Vec2(there.Max)), half = (high - low) / 2;
            var apart = Vector2.Abs(place - low - half) - half - Homeland_GiftHint.Size / 2;
            if (MathF.Max(apart.X, apart.Y) < -1) return low + half + way * (half - Homeland_GiftHint.Size / 2);
        }
        foreach (var other in hints.Values)
        {
            if (other == hint) break;
            if (other.Alive()?.mMoveTrans is { IsOn: true } shown && Globals.Vec2(shown.WorldPosition) is var at
                && MathF.Abs(at.X - place.X) < Homeland_GiftHint.Size.X - 1 && MathF.Abs(at.Y - place.Y) < Homeland_GiftHint.Size.Y - 1) return at;
        }
        return null;
    }
}

/// <summary>Shows while its present is ready and cannot be seen. A tap glides there.</summary>
public sealed class Homeland_GiftHint : Component
{
    public static readonly Vector2 Size = new(150, 130);                // with its word
    const float Side = 90, Top = 170, Bottom = 300;                     // of the screen belong to the rest of the HUD …
    static readonly Vector2 tasks = new(560, 360);                      // … and so does its upper left corner
    static readonly Vector3 besideGift = new(1.1f, 0.4f, 0);            // in the world

    public Node mMoveTrans = null!, mHint = null!;                      // filled by the template

    Node? gift;
    Func<bool> isReady = static () => false;
    float height;

    /// <summary>The present and what stands above it, in the world. Null while nobody needs to see it.</summary>
    public Box? Place
    {
        get
        {
            if (gift.Alive() is not { WorldPosition: var at } present) return null;

            var there = Box.Between(at - besideGift, at + besideGift + new Vector3(0, height, 0));
            if (present.Get<Component_ProgressMeter>().Alive() is { Place: var wish } && wish.Min.Y > at.Y) return there.With(wish);

            return isReady() ? there : null;
        }
    }

    public void BindObject(Node gift, Func<bool> isReady, float height) => (this.gift, this.isReady, this.height) = (gift, isReady, height);

    public void Click_MoveToPos()
    {
        if (gift) CameraManager.Instance.SwoopTo(Globals.Vec2(gift.WorldPosition));
    }

    protected override void OnFrame()
    {
        bool shows = gift && Game.InAHomeArea && TryPlace(gift!) && isReady();
        if (mMoveTrans.IsOn != shows) mMoveTrans.IsOn = shows;
    }

    /// <summary>At the edge on the way there. False when it can be seen.</summary>
    bool TryPlace(Node gift)
    {
        var half = new Vector2(UIManager.Instance.PanelWidth, UIManager.Instance.PanelHeight) / 2;
        var middle = Globals.Vec2(GuiManager.UICamera!.Node.WorldPosition);
        var at = GuiManager.GetUIPositionOfWorld(Globals.Vec2(gift.WorldPosition)) - middle;
        var top = GuiManager.GetUIPositionOfWorld(Globals.Vec2(gift.WorldPosition) + new Vector2(0, height)) - middle;
        if (MathF.Abs(at.X) <= half.X && at.Y <= half.Y && top.Y >= -half.Y) return false;

        var edge = Vector2.Clamp(at, new Vector2(Side, Bottom) - half, half - new Vector2(Side, Top));
        if (edge.X < tasks.X - half.X) edge.Y = MathF.Min(edge.Y, half.Y - tasks.Y);
        bool isAtSide = MathF.Abs(edge.X) == half.X - Side;
        var step = isAtSide ? new Vector2(0, edge.Y > 0 ? -Size.Y : Size.Y) : new(edge.X > 0 ? -Size.X : Size.X, 0);
        var place = UIHintManager.BesideOthers(this, middle + edge, step) - middle;
        mMoveTrans.WorldPosition = new(middle + place, 0);
        mHint.Turn = MathF.Atan2(at.Y - place.Y, at.X - place.X) * 180 / MathF.PI;        // the arrow looks to the right
        return true;
    }
}
