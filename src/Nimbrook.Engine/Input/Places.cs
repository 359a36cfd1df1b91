/*
 * Turns the text of a place into a point on the screen, and lists the places that can be named
 * now. A text is tried as a pair of numbers, then as a kind and value that the game resolves, then
 * as a node's name, whose middle is projected by the camera that shows it. False means not now
 * rather than never: InputPlayer asks again each frame until its patience ends, and then takes the
 * reason from WhyNot.
 */
using System.Globalization;
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Finds where on the screen a place is that an input file or a test names.</summary>
static class Places
{
    /// <summary>"x,y" as read off a picture of 1920 × 1080 from its upper left corner, "kind:value" of the game, or the name or path of a node.</summary>
    public static bool TryFind(string place, bool needsTouch, out Vector2 screen)
    {
        screen = default;
        // A pair of numbers is taken as it is, without asking whether it is on the screen or
        // covered. The picture counts y from above and the screen from below: on 3840 × 2160,
        // "960,270" becomes 1920, 1620.
        if (place.Split(',') is [var x, var y] && Number(x) is { } left && Number(y) is { } top)
        {
            screen = new(left * Screen.Width / UiRoot.DesignWidth, Screen.Height - top * Screen.Height / UiRoot.DesignHeight);
            return true;
        }
        // A kind that the game doesn't know falls through to the node names.
        if (place.IndexOf(':') is > 0 and var colon && App.TryGetPlaces(place[..colon], out var find))
        {
            if (find(place[(colon + 1)..]) is not { } world || Camera.Main.Alive() is not { } camera) return false;

            screen = camera.ToScreen(world);
            // A place in the world can be touched only where no widget lies over it.
            return IsOnScreen(screen) && (!needsTouch || Ui.At(screen) == null);
        }
        // Several nodes may share a name; the first that passes wins, so one off the screen or
        // covered doesn't hide another.
        foreach (var node in Node.AllNamed(place))
            if (TryFind(node, needsTouch, out screen)) return true;
        return false;
    }

    /// <summary>What can be touched now, and where: a word on each widget, and what the game names.</summary>
    public static IEnumerable<string> InSight()
    {
        var words = new List<Label>();
        foreach (var touchable in Touchable.Shown)
        {
            var node = touchable.Node;
            // Touchables outside a UiRoot are left out here; the world is listed through the
            // game's named places below.
            if (node.Above<UiRoot>() == null || !TryFind(node, needsTouch: true, out var screen)) continue;

            words.Clear();
            node.AllBelow(words);
            yield return $"{Design(screen)} {node.Name}: {string.Join(" · ", words.Select(static label => label.Text).Where(static text => text != "").Take(4))}";
        }
        foreach (var (name, world) in App.NamedPlaces())
            if (Camera.Main.Alive()?.ToScreen(world) is { } screen && IsOnScreen(screen)) yield return $"{Design(screen)} {name}{(Ui.At(screen) == null ? "" : " (covered)")}";

        // The way back from the "x,y" form, so what is printed can be used as a place: 1920, 1620
        // on 3840 × 2160 gives 960,270.
        static string Design(Vector2 screen) => string.Create(CultureInfo.InvariantCulture, $"{screen.X / Screen.Width * UiRoot.DesignWidth:0},{(1 - screen.Y / Screen.Height) * UiRoot.DesignHeight:0}");
    }

    /// <summary>What keeps a finger from it, for whoever has waited in vain.</summary>
    public static string WhyNot(string place) => !TryFind(place, needsTouch: false, out var screen) ? "it is not on the screen"
        : Ui.At(screen) is { } above ? $"{above.Parent.Alive()?.Name}/{above.Name} lies above it" : "nothing there takes a touch";

    static bool TryFind(Node node, bool needsTouch, out Vector2 screen)
    {
        var middle = node.Get<Drawing>().Alive()?.Bounds.Center ?? node.Get<Outline>().Alive()?.Bounds.Center ?? node.WorldPosition;
        screen = default;
        if (CameraOf(node) is not { } camera) return false;

        screen = camera.ToScreen(middle);
        if (!IsOnScreen(screen)) return false;
        if (!needsTouch) return true;

        // Nothing touched is right only for a node outside the UI. Otherwise the touched node must
        // be this one, one inside it or one around it, so naming a label finds the button that
        // takes its touch.
        var touched = Ui.At(screen);
        return touched == null ? node.Above<UiRoot>() is not { } : IsBelow(touched, node) || IsBelow(node, touched);
    }

    /// <summary>
    /// A UiRoot's nodes are seen by the camera below that root, so the main camera would give a
    /// wrong point for them.
    /// </summary>
    static Camera? CameraOf(Node node)
    {
        if (node.Above<UiRoot>() is { } root) return root.Node.Below<Camera>();
        return Camera.Main;
    }

    static bool IsBelow(Node node, Node above)
    {
        // Begins with the node itself, so a node counts as below itself.
        for (Node? at = node; at != null; at = at.Parent)
            if (at == above) return true;
        return false;
    }

    /// <summary>
    /// The left and lower edges belong to the screen, the right and upper ones don't.
    /// </summary>
    static bool IsOnScreen(Vector2 at) => at.X >= 0 && at.Y >= 0 && at.X < Screen.Width && at.Y < Screen.Height;
    static float? Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out float value) ? value : null;
}
