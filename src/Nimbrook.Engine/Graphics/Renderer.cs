namespace Nimbrook.Engine;

/// <summary>Gives the backend what each camera sees, in the drawing order.</summary>
static class Renderer
{
    static readonly CoarsePicture coarse = new();
    static readonly LastPicture last = new();

    /// <summary>Of the last frame, whether it was painted or only measured.</summary>
    public static int DrawCalls { get; set; }

    /// <summary>How many cameras the last painted frame left out, as others lie over all they show.</summary>
    public static int Hidden { get; private set; }

    /// <summary>Whether anybody will see the coming frame. Headless only frames whose picture is wanted are painted.</summary>
    public static bool Paints => App.Backend.HasAudience || Shots.Any || SecondLook.IsOn;

    /// <summary>A texture that is white all over, for plain rectangles.</summary>
    public static int Plain => field != 0 ? field : field = App.Backend.CreateTexture(1, 1, [255, 255, 255, 255]);

    /// <summary>Answers whether there is a new picture. One that has to be whole may come later.</summary>
    public static bool Draw(IBackend backend, bool whole = false)
    {
        Screen.Follow(backend);
        bool paints = Paints;
        DrawList.Arrange();
        DrawCalls = 0;
        if (paints)
        {
            if (!PicturePages.Update(backend, complete: Shots.Any) && whole) return false;

            Hidden = FirstSeen(backend);
            last.Begin(backend, Hidden);
        }
        var cameras = Camera.Shown;
        if (paints || Report.MeasuresFrames)
            for (int i = paints ? Math.Max(coarse.Draw(backend), Hidden) : 0; i < cameras.Count; i++) Draw(cameras[i], backend, paints);
        if (paints) last.End(backend);
        SecondLook.Compare(backend);
        Shots.Save(backend);
        return true;
    }

    /// <summary>What lies behind a whole blur, or behind a still picture without any gap, need not be painted.</summary>
    static int FirstSeen(IBackend backend)
    {
        var cameras = Camera.Shown;
        int hiding = cameras.FindLastIndex(static camera => camera is { Blur: >= 1 } or { Sharpness: 1, Still.HidesAll: true });
        if (hiding <= 0 || cameras[hiding].Blur >= 1) return Math.Max(hiding, 0);

        cameras[hiding].Sight.Look(cameras[hiding], Screen.Width, Screen.Height);
        return cameras[hiding].Still.IsRight(cameras[hiding], backend) && cameras[hiding].Still.HidesAll ? hiding : 0;
    }

    static void Draw(Camera camera, IBackend backend, bool paints)
    {
        var run = camera.Sight;
        if (camera.Blur < 1)
        {
            run.Look(camera, Screen.Width, Screen.Height);
            var still = camera.Still;
            var parts = paints ? last.Parts : null;
            if (paints && still.IsRight(camera, backend))
            {
                still.Draw(backend, parts);
                run.Fill(still, holds: false, parts);
            }
            else run.Fill(parts: parts);
            DrawCalls += run.Batches.Length;
            if (paints) backend.Draw(run.Corners, run.Batches, camera.View);
        }
        if (paints) camera.DrawBlur(backend, run);
    }
}
