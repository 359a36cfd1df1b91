using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>The world in fewer pixels than the screen has, and with them less work. The interface stays sharp.</summary>
sealed class CoarsePicture
{
    readonly Vertex[] quad = new Vertex[4];
    readonly Canvas canvas = new(isSmooth: true);

    /// <summary>Paints the camera that wants it, and all behind it. Answers how many cameras that were.</summary>
    public int Draw(IBackend backend)
    {
        var cameras = Camera.Shown;
        int last = cameras.FindIndex(static camera => camera is { Sharpness: < 1, Blur: 0 });
        if (last < 0) return 0;

        canvas.Fit(backend, (int)(Screen.Width * cameras[last].Sharpness), (int)(Screen.Height * cameras[last].Sharpness));
        backend.DrawInto(canvas.Target, new Color(0, 0, 0));
        for (int i = 0; i <= last; i++)
        {
            cameras[i].Sight.Paint(cameras[i], backend, canvas.Width, canvas.Height);
            Renderer.DrawCalls += cameras[i].Sight.Batches.Length;
        }
        backend.DrawInto(0, null);
        Blur.Put(quad, default, 1);
        backend.Draw(quad, [new Batch(canvas.Target, 0, 1, 0, 0, Screen.Width, Screen.Height)], Matrix3x2.Identity);
        return last + 1;
    }
}
