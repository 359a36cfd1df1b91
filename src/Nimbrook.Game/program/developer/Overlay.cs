namespace Nimbrook;

/// <summary>For developers: a screen of its own over the running game, below the pages of the services.</summary>
static class Overlay
{
    const float FirstPlace = 60_000, BetweenPlaces = 5_000;     // where no other camera looks
    const int FirstOrder = 890;

    static int made;

    public static Node Create(string name)
    {
        var root = new Node(name) { Position = new(0, FirstPlace + made * BetweenPlaces, 0), OutlivesScenes = true };
        root.Add<UiRoot>();
        var camera = new Node("Camera of " + name, root).Add<Camera>();
        (camera.Order, camera.TakesTouches) = (FirstOrder + made++ % 9, true);
        return root;
    }
}
