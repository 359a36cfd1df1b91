using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>
/// What a camera sees stand still, kept as one picture while the view rests: the land, and most of what stands on it. What moves is drawn
/// over it, and so is what has something moving below it. Where no more than a trace of what lies behind shines through, it holds that, too.
/// </summary>
sealed class StillPicture
{
    const int FramesUntilStill = 30;
    const int FramesKept = 60;                         // taken anew each second, as others have come to rest, and sooner when it is wrong
    const int FramesUntilNextTry = 60;                 // where it gains too little
    const float LeastGain = 0.5f;                      // in whole pictures that need not be painted
    const float Solid = 0.8f;                          // between two cells the land lets a little of the sky through

    static int lastNumber;

    readonly bool[] moving = new bool[Fields.Count];   // fields with something that is drawn each time
    readonly Differences changes = new();
    readonly Vertex[] whole = new Vertex[4];
    readonly Canvas canvas = new();
    int[] ground = new int[Fields.Count], checkedGround = new int[Fields.Count];     // what lies lowest in each field, now and when it was last read back
    (Vector2 Lower, Vector2 Upper, int Width, int Height) view;
    int lastFrame, since, next;                        // the view has been the same in all frames from "since" on; no other picture before "next"
    int number, taken, count;                          // 0 while there is none; the frame it shows; how many drawings it holds
    bool isKept;                                       // the canvas holds the last one, which had the same view
    bool isSolid;                                      // it holds what other cameras show behind it

    /// <summary>Where it has just become another.</summary>
    public Differences? Changes => number != 0 && taken == DrawList.Frame ? changes : null;

    /// <summary>As long as it is right, nothing behind it needs painting.</summary>
    public bool HidesAll => number != 0 && isSolid && lastFrame >= DrawList.Frame - 1;

    /// <summary>Whether the picture is right for what the camera sees now. When it has become wrong, another one is taken.</summary>
    public bool IsRight(Camera camera, IBackend backend)
    {
        if (lastFrame == DrawList.Frame) return number != 0;        // asked before in this frame

        var now = (camera.Lower, camera.Upper, Screen.Width, Screen.Height);
        if (view != now || lastFrame < DrawList.Frame - 1) (view, since, number, isKept) = (now, DrawList.Frame, 0, false);
        lastFrame = DrawList.Frame;
        if (DrawList.Frame - since < FramesUntilStill) return false;
        if (number != 0 && DrawList.Frame - taken < FramesKept && HasNotChanged(camera)) return true;

        number = 0;
        if (DrawList.Frame < next) return false;

        if (Choose(camera) < LeastGain)
        {
            (number, next, isKept) = (0, DrawList.Frame + FramesUntilNextTry, false);
            return false;
        }
        Take(camera, backend);
        return true;
    }

    public bool Holds(Drawing drawing) => drawing.StillPicture == number;

    /// <param name="parts">Nothing else is painted; null when all is.</param>
    public void Draw(IBackend backend, Differences? parts)
    {
        if (parts == null) Blur.Put(whole, default, 1);
        var quads = parts == null ? whole : parts.Quads(Color.White);
        backend.Draw(quads, [new Batch(canvas.Target, 0, quads.Length / 4, 0, 0, Screen.Width, Screen.Height)], Matrix3x2.Identity);
    }

    public void Release(IBackend backend)
    {
        canvas.Release(backend);
        number = 0;
    }

    bool HasNotChanged(Camera camera)
    {
        moving.AsSpan().Clear();
        var fields = new Fields(camera);
        int left = count;
        foreach (var (drawing, cover) in camera.Sight.Seen)
        {
            if (!Holds(drawing)) Fields.Mark(moving, fields.Of(cover));
            else if (drawing.LastChange >= taken || Fields.Any(moving, fields.Of(cover))) return false;
            else left--;
        }
        return left == 0;
    }

    /// <summary>Answers how many whole pictures need not be painted with it.</summary>
    float Choose(Camera camera)
    {
        moving.AsSpan().Clear();
        ground.AsSpan().Clear();
        changes.Begin();
        var fields = new Fields(camera);
        (number, taken, count) = (++lastNumber, DrawList.Frame, 0);
        float area = 0;
        foreach (var (drawing, cover) in camera.Sight.Seen)
        {
            if (DrawList.Frame - drawing.LastChange < FramesUntilStill || drawing.TryGetClip(out _, out _) || Fields.Any(moving, fields.Of(cover))) Fields.Mark(moving, fields.Of(cover, around: 1));
            else
            {
                drawing.StillPicture = number;
                count++;
                int look = drawing.Serial + drawing.LastChange * 65521;
                changes.Add(fields.Of(cover), look);
                Fields.FillEmpty(ground, fields.Of(cover), look);
                var shown = Vector2.Min(cover.Upper, camera.Upper) - Vector2.Max(cover.Lower, camera.Lower);
                area += shown.X * shown.Y;
            }
        }
        changes.End();
        var whole = camera.Upper - camera.Lower;
        return area / (whole.X * whole.Y) - 1;
    }

    void Take(Camera camera, IBackend backend)
    {
        isKept &= !canvas.Fit(backend, Screen.Width, Screen.Height);
        bool isChecked = isKept && ground.AsSpan().SequenceEqual(checkedGround);     // reading it back costs more than painting it
        if (!isChecked) changes.Everywhere();
        if (!isChecked || !isSolid) Paint(camera, backend, new Color(0, 0, 0, 0), withWhatIsBehind: false);
        if (!isChecked)
        {
            isSolid = backend.Covers(canvas.Target, Solid);
            (ground, checkedGround) = (checkedGround, ground);
        }
        if (isSolid) Paint(camera, backend, new Color(0, 0, 0), withWhatIsBehind: true);
        backend.DrawInto(0, null);
        isKept = true;
    }

    void Paint(Camera camera, IBackend backend, Color ground, bool withWhatIsBehind)
    {
        backend.DrawInto(canvas.Target, null);
        backend.DrawOnlyIn(changes.Quads(ground), Renderer.Plain);
        for (int i = 0; withWhatIsBehind && Camera.Shown[i] != camera; i++) Camera.Shown[i].Sight.Paint(Camera.Shown[i], backend, canvas.Width, canvas.Height, changes);
        camera.Sight.Fill(this, holds: true, changes);
        backend.Draw(camera.Sight.Corners, camera.Sight.Batches, camera.View);
    }
}
