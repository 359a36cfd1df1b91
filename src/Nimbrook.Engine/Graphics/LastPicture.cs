using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>What the window shows, kept: while the view rests, the next picture is painted only where it looks otherwise.</summary>
sealed class LastPicture
{
    const float Most = 0.6f;                           // share of the picture from which on all is painted anew

    readonly record struct View(Camera Camera, Vector2 Lower, Vector2 Upper, float Blur);

    readonly Differences differences = new();
    readonly Canvas canvas = new();
    List<View> views = [], viewsBefore = [];
    bool isKept;                                       // the canvas holds the last picture

    /// <summary>Only these parts are painted; null when all is.</summary>
    public Differences? Parts { get; private set; }

    /// <summary>Before anything is painted of what the cameras show, from the first on.</summary>
    public void Begin(IBackend backend, int first)
    {
        (views, viewsBefore) = (viewsBefore, views);
        views.Clear();
        for (int i = first; i < Camera.Shown.Count; i++) views.Add(new(Camera.Shown[i], Camera.Shown[i].Lower, Camera.Shown[i].Upper, Camera.Shown[i].Blur));
        if (!views.SequenceEqual(viewsBefore) || Camera.Shown.Exists(static camera => camera.Sharpness < 1 || camera.TakesBlur) || Compare(backend, first) > Most)
        {
            (Parts, isKept) = (null, false);
            backend.DrawInto(0, new Color(0, 0, 0));
            return;
        }
        isKept &= !canvas.Fit(backend, Screen.Width, Screen.Height);
        for (int i = first; i < Camera.Shown.Count; i++)
            if (Camera.Shown[i].Still.Changes is { } changes) differences.Join(changes);
        if (!isKept) differences.Everywhere();
        (Parts, isKept) = (differences, true);
        backend.DrawInto(canvas.Target, null);
        backend.DrawOnlyIn(differences.Quads(new Color(0, 0, 0)), Renderer.Plain);
    }

    /// <summary>Shows it in the window.</summary>
    public void End(IBackend backend)
    {
        if (Parts != null) backend.Show(canvas.Target);
    }

    /// <summary>Answers which share of the picture has changed.</summary>
    float Compare(IBackend backend, int first)
    {
        differences.Begin();
        for (int i = first; i < Camera.Shown.Count; i++) Add(Camera.Shown[i], backend);
        differences.End();
        return differences.Share;
    }

    void Add(Camera camera, IBackend backend)
    {
        if (camera.Blur >= 1) return;

        camera.Sight.Look(camera, Screen.Width, Screen.Height);
        var still = camera.Still.IsRight(camera, backend) ? camera.Still : null;
        float pixel = (camera.Upper.Y - camera.Lower.Y) / Screen.Height;
        var fields = new Fields(camera);
        foreach (var (drawing, cover) in camera.Sight.Seen)
        {
            if (still?.Holds(drawing) == true) continue;

            int look = drawing.LookFrom(pixel);
            if (drawing.TryGetClip(out var from, out var to)) look = HashCode.Combine(look, from, to);
            if (drawing.IsScattered) AddEach(drawing, camera, fields, look);
            else differences.Add(fields.Of(cover), look);
        }
    }

    void AddEach(Drawing drawing, Camera camera, in Fields fields, int look)
    {
        for (int i = 0; i < drawing.Corners.Length; i += 4)
            if (Cover.Around(drawing.Corners.Slice(i, 4)) is var part && part.Meets(camera.Lower, camera.Upper)) differences.Add(fields.Of(part), look);
    }
}
