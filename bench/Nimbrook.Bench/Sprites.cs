using Nimbrook.Desktop;
using Nimbrook.Engine;

namespace Nimbrook.Bench;

/// <summary>20,000 sprites through our renderer to the last draw call. OpenGL drops the triangles, so that only our part and the driver's is measured. The driver's is the same for everybody.</summary>
static class Sprites
{
    public const int Count = 20_000, Frames = 200;

    const uint RasterizerDiscard = 0x8C89;

    public static void Measure()
    {
        using var backend = new SdlBackend(headless: false, DateTime.UtcNow);
        App.Backend = backend;
        GameThread.Enter();
        var picture = new Picture { Pixels = new("none", 0, 0, 8, 8, margin: 2), Size = new(0.5f, 0.5f) };
        new Node("Camera").Add<Camera>().HalfHeight = 9;
        var nodes = new Node[Count];
        for (int i = 0; i < Count; i++)
        {
            nodes[i] = new Node("Sprite") { Position = Place(i, 0) };
            nodes[i].Add<Sprite>().Picture = picture;
        }

        unsafe { Gl.Enable(RasterizerDiscard); }
        Timing.Print("20,000 sprites, ours, all where they were", Frames, _ => Renderer.Draw(backend));
        var run = new DrawRun();
        run.Look(Camera.Shown[0], Screen.Width, Screen.Height);
        run.Fill();
        Timing.Print("20,000 sprites, the driver alone", Frames, _ => backend.Draw(run.Corners, run.Batches, Camera.Shown[0].View));
        Timing.Print("20,000 sprites, ours, all moved", Frames, i =>
        {
            for (int n = 0; n < Count; n++) nodes[n].Position = Place(n, i);
            Renderer.Draw(backend);
        });
    }

    static System.Numerics.Vector3 Place(int sprite, int frame) => new(sprite % 200 * 0.15f - 15 + frame * 0.001f, sprite / 200 * 0.16f - 8, 0);
}
