using Nimbrook.Engine;

namespace Nimbrook.Bench;

/// <summary>5,000 objects with shadows on 10,000 cells: the whole frame of the engine while the view moves and one object is dragged.</summary>
static class Stress
{
    const int Side = 100, Objects = 5000;

    public static void Run()
    {
        using var backend = new NullBackend();
        App.Backend = backend;
        GameThread.Enter();
        var camera = new Node("Camera").Add<Camera>();
        camera.HalfHeight = 9;
        var picture = new Picture { Pixels = new("none", 0, 0, 8, 8, margin: 2), Size = new(1.2f, 1) };

        Node thing = null!;
        for (int cell = 0; cell < Side * Side; cell++)
        {
            int x = cell % Side, y = cell / Side;
            var ground = new Node("Cell") { Position = new(x * 1.2f, y * 0.8f, y) };
            ground.Add<Sprite>().Picture = picture;
            if (cell % (Side * Side / Objects) != 0) continue;

            thing = new Node("Thing") { Position = ground.Position };
            var shadow = new Node("Shadow", thing).Add<Sprite>();
            (shadow.Picture, shadow.Layer) = (picture, Layer.Shadows);
            var body = new Node("Body", thing).Add<Sprite>();
            (body.Picture, body.Layer) = (picture, Layer.FlyingShadows);
        }

        Timing.Print("5,000 objects on 10,000 cells, nothing happens", 600, _ => Frame());
        Timing.Print("… the camera moves", 600, i => { Move(camera.Node, i); Frame(); });
        Timing.Print("… and an object is dragged", 600, i => { Move(camera.Node, i); Move(thing, i); Frame(); });
        Timing.Print("… and the view zooms", 600, i => { camera.HalfHeight = 5 + i % 60 * 0.1f; Move(thing, i); Frame(); });

        Timing.Print("… and something comes and goes", 600, i => { var spark = new Node("Spark"); spark.Add<Sprite>().Picture = picture; Frame(); spark.DestroyNow(); });

        void Frame()
        {
            Engine.Frame.Run(backend);
            backend.EndFrame(60, isPicture: true);
        }
    }

    static void Move(Node node, int frame) => node.Position = new(20 + frame * 0.1f, 20 + frame * 0.05f, 20 + frame * 0.05f);
}
