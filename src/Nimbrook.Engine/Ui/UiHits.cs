using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Finds what lies in front at a point of the screen, as the cameras that take touches see it.</summary>
static class UiHits
{
    /// <summary>The best found so far.</summary>
    ref struct Search
    {
        public Component? Found;
        public Camera? Camera;
        Drawing? front;

        public void Offer(Component component, Drawing? drawing, Camera camera)
        {
            if (Found != null && camera == Camera && !IsInFront(drawing, front)) return;
            (Found, front, Camera) = (component, drawing, camera);
        }
    }

    public static Touchable? Touchable(Vector2 screen, Touchable? except = null) => Touchable(screen, out _, except);

    public static Touchable? Touchable(Vector2 screen, out Camera? seenBy, Touchable? except = null)
    {
        var search = new Search();
        for (int i = 0; i < Camera.Shown.Count; i++)
        {
            var camera = Camera.Shown[i];
            if (!camera.TakesTouches || search.Camera != null && camera.Order < search.Camera.Order) continue;

            var world = ToWorld(camera, screen);
            foreach (var touchable in Engine.Touchable.Shown)
                if (touchable != except && Sees(camera, touchable.Node) && touchable.IsAt(world, out var front)) search.Offer(touchable, front, camera);
        }
        seenBy = search.Camera;
        return search.Found as Touchable;
    }

    public static Widget? Widget(Vector2 screen)
    {
        var search = new Search();
        for (int i = 0; i < Camera.Shown.Count; i++)
        {
            var camera = Camera.Shown[i];
            if (!camera.TakesTouches || search.Camera != null && camera.Order < search.Camera.Order) continue;

            var world = ToWorld(camera, screen);
            foreach (var widget in UiLayout.Shown)
                if (widget is not Panel && Sees(camera, widget.Node) && widget.Covers(world)) search.Offer(widget, widget, camera);
        }
        return search.Found as Widget;
    }

    /// <summary>The one through which a node is touched.</summary>
    public static Camera? CameraOf(Node node)
    {
        for (int i = Camera.Shown.Count - 1; i >= 0; i--)
            if (Camera.Shown[i].TakesTouches && Sees(Camera.Shown[i], node)) return Camera.Shown[i];
        return null;
    }

    /// <summary>Whether a drawing that is not hidden by its panel's clip rectangle lies at a point of the world.</summary>
    public static bool Covers(this Drawing drawing, Vector2 world)
    {
        if (drawing.ClipArea is { } clip && (world.X < clip.Min.X || world.Y < clip.Min.Y || world.X > clip.Max.X || world.Y > clip.Max.Y)) return false;
        if (drawing is not Widget widget) return drawing.Bounds is var box && MathF.Abs(world.X - box.Center.X) <= box.Size.X / 2 && MathF.Abs(world.Y - box.Center.Y) <= box.Size.Y / 2;

        var place = widget.Node.WorldMatrix;
        return Matrix3x2.Invert(new(place.M11, place.M12, place.M21, place.M22, place.M41, place.M42), out var back)      // one that is still growing out of nothing is nowhere yet
            && Vector2.Transform(world, back) is var point && widget.Area.Contains(point) && (widget is not Image image || image.ShowsAt(point));
    }

    static Vector2 ToWorld(Camera camera, Vector2 screen) => camera.ToWorld(screen) is var place ? new(place.X, place.Y) : default;
    static bool Sees(Camera camera, Node node) => (camera.Groups >> node.Group & 1) != 0;

    /// <summary>By the drawing order; of equals the one that came later.</summary>
    static bool IsInFront(Drawing? one, Drawing? other) => one != null && (other == null || one.Key.CompareTo(other.Key) >= 0);
}
