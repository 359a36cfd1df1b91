/*
 * Runs the engine's interface on a NullBackend, so that tests can touch and type without a window.
 * The constructor sets the backend before it builds the tree and runs a first frame. Input goes
 * through the private Send, which queues one event and runs one frame, so a test sees the effect
 * as soon as the call returns.
 */
using System.Numerics;
using Nimbrook.Engine;

namespace Nimbrook.Tests;

/// <summary>An interface without a game, touched at points of the virtual screen: 0,0 is its middle.</summary>
sealed class TestScreen
{
    readonly NullBackend backend = new();
    public Node Root { get; } = new("Screen");

    public TestScreen(int width = 1920, int height = 1080)
    {
        // App.Backend is static: a second screen made in the same test takes the place of the
        // first.
        App.Backend = backend;
        backend.Screen = (width, height, 96);
        Root.Add<UiRoot>();
        new Node("Camera", Root).Add<Camera>().TakesTouches = true;
        Frames();
    }

    public void Frames(int count = 1)
    {
        for (; count > 0; count--)
        {
            // Time moves only here, a sixtieth of a second a frame, so 60 frames are one second.
            backend.Now += 1 / 60.0;
            Frame.Run(backend);
        }
    }

    public void Resize(int width, int height)
    {
        backend.Screen = (width, height, 96);
        Frames(2);
    }

    public T Add<T>(string name, Node? parent, float x, float y, float width, float height) where T : Widget, new()
    {
        var node = new Node(name, parent.Alive() ?? Root) { Position = new(x, y, 0) };
        var widget = node.Add<T>();
        widget.Size = new(width, height);
        return widget;
    }

    /// <summary>Goes down at the first point, over the others, one a frame, and up at the last.</summary>
    public void Touch(params ReadOnlySpan<Vector2> way)
    {
        // Needs at least one point. A single one gives a tap of two frames, down and up.
        Send(InputKind.TouchDown, way[0]);
        foreach (var point in way[1..]) Send(InputKind.TouchMove, point);
        Send(InputKind.TouchUp, way[^1]);
    }

    public void Type(string text) => Send(new(InputKind.Text, 0, default, default, text));

    public void Hold(Key key) => Send(new(InputKind.KeyDown, 0, default, key, null));
    public void LetGo(Key key) => Send(new(InputKind.KeyUp, 0, default, key, null));

    public void Send(InputKind kind, Vector2 at)
    {
        var root = Root.Get<UiRoot>()!;
        // Moves the origin from the middle to the corner, then turns units into pixels: with a
        // root of 1920 by 1080 and one unit a pixel, 0,0 becomes 960,540.
        var pixel = (at + new Vector2(root.Width, root.Height) / 2) / root.UnitsPerPixel;
        Send(new(kind, 0, pixel, default, null));
    }

    void Send(InputEvent happened)
    {
        backend.Events.Enqueue(happened);
        Frames();
    }
}
