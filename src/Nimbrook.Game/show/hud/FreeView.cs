namespace Nimbrook;

/// <summary>The part of the screen that counters, cards and buttons leave free. There lies what wants to be tapped on the land. In units of the interface, from the lower left corner.</summary>
static class FreeView
{
    const float WidestButton = 900, HighestButton = 320;       // anything larger is a window or a veil
    const float SecondsBetweenLooks = 0.25f;

    static readonly List<Touchable> found = [];
    static readonly List<Component_CurrencyBar> counters = [];
    static List<Box> taken = [];                                // while all of it is away, what it took before
    static double lookedAt = double.NegativeInfinity;

    static float UnitsPerPixel => GuiManager.UIRoot!.Get<UiRoot>()!.UnitsPerPixel;

    /// <summary>What is taken in this moment.</summary>
    public static List<Box> Taken
    {
        get
        {
            lookedAt = double.NegativeInfinity;
            LookAtHud();
            return taken;
        }
    }

    /// <summary>Whether the player sees the whole of a rectangle of the world.</summary>
    public static bool Shows(Vector2 low, Vector2 high)
    {
        if (Camera.Main.Alive() is not { } camera) return true;

        Vector2 from = camera.ToScreen(new(low, 0)), to = camera.ToScreen(new(high, 0));
        if (from.X < 0 || from.Y < 0 || to.X > Screen.Width || to.Y > Screen.Height) return false;

        LookAtHud();
        if (taken.Count == 0) return true;

        (from, to) = (from * UnitsPerPixel, to * UnitsPerPixel);
        foreach (var part in taken)
            if (part.Min.X < to.X && part.Max.X > from.X && part.Min.Y < to.Y && part.Max.Y > from.Y) return false;
        return true;
    }

    static void LookAtHud()
    {
        if (Time.RealNow < lookedAt + SecondsBetweenLooks || UIPanel_MainPanel.Current?.Node is not { IsShown: true } hud || GuiManager.UICamera is not { IsOn: true } camera) return;

        (lookedAt, taken) = (Time.RealNow, ButtonsOn(hud, camera));
        counters.Clear();
        hud.AllBelow(counters);
        foreach (var counter in counters)
            if (counter.Node.IsShown) taken.Add(OnScreen(Globals.GetTotalBounds(counter.Node), camera));
    }

    /// <summary>All that is touched on a panel.</summary>
    public static List<Box> ButtonsOn(Node panel, Camera camera)
    {
        found.Clear();
        panel.AllBelow(found);
        var buttons = new List<Box>();
        foreach (var button in found)
            if (button.Node.IsShown && OnScreen(Globals.GetTotalBounds(button.Node), camera) is var there && IsPart(there)) buttons.Add(there);
        return buttons;
    }

    /// <summary>Of a panel, and not its window or veil.</summary>
    public static bool IsPart(Box there) => there.Size is { X: > 0 and < WidestButton, Y: < HighestButton };

    public static Box OnScreen(Box there, Camera camera) =>
        Box.Between(Globals.Vec3(camera.ToScreen(there.Min) * UnitsPerPixel), Globals.Vec3(camera.ToScreen(there.Max) * UnitsPerPixel));
}
