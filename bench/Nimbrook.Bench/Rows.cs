using System.Diagnostics;
using Nimbrook.Engine;

namespace Nimbrook.Bench;

/// <summary>A panel with 5,000 rows of a plate, a picture and a button, while something happens elsewhere, and how long it takes to close.</summary>
static class Rows
{
    const int Count = 5000;

    public static void Run()
    {
        using var backend = new NullBackend();
        App.Backend = backend;
        GameThread.Enter();
        var picture = new Picture { Pixels = new("none", 0, 0, 8, 8, margin: 2), Size = new(100, 100) };
        var screen = new Node("Screen");
        screen.Add<UiRoot>();
        new Node("Camera", screen).Add<Camera>().TakesTouches = true;
        var layer = Add<Panel>("Layer", screen);
        var notice = Add<Panel>("Notice", layer.Node);
        Add<Image>("Text", notice.Node);

        Node window = null!;
        var opening = new double[20];
        var closing = new double[opening.Length];
        for (int i = 0; i < opening.Length; i++)
        {
            window = Open(layer.Node, picture);
            opening[i] = Milliseconds(Frame);
            if (i < opening.Length - 1) closing[i] = Milliseconds(() => { window.DestroyNow(); Frame(); });
        }
        Timing.Print("5,000 rows, their first frame", opening);
        Timing.Print("… nothing happens", 600, _ => Frame());
        Timing.Print("… another panel fades", 600, i => { notice.Alpha = i % 50 / 50f; Frame(); });
        Timing.Print("… something comes and goes in the world", 600, _ => { var spark = new Node("Spark"); spark.Add<Sprite>().Picture = picture; Frame(); spark.DestroyNow(); });
        Timing.Print("… something comes and goes on another panel", 600, _ => { var badge = Add<Image>("Badge", notice.Node); Frame(); badge.Node.DestroyNow(); });
        closing[^1] = Milliseconds(() => { window.DestroyNow(); Frame(); });
        Timing.Print("… closing them", closing);

        void Frame()
        {
            Engine.Frame.Run(backend);
            backend.EndFrame(60, isPicture: true);
        }
    }

    static Node Open(Node parent, Picture picture)
    {
        var window = Add<Panel>("Window", parent);
        for (int i = 0; i < Count; i++)
        {
            var row = Add<Image>("Row", window.Node);
            row.Node.Position = new(0, -100 * i, 0);
            row.Picture = Add<Image>("Icon", row.Node).Picture = picture;
            Add<Image>("Button", row.Node).Node.On().Tapped = static _ => { };
        }
        return window.Node;
    }

    static T Add<T>(string name, Node parent) where T : Widget, new()
    {
        var widget = new Node(name, parent).Add<T>();
        widget.Size = new(100, 100);
        return widget;
    }

    static double Milliseconds(Action what)
    {
        long began = Stopwatch.GetTimestamp();
        what();
        return Stopwatch.GetElapsedTime(began).TotalMilliseconds;
    }
}
