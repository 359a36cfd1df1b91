namespace Nimbrook.Engine;

/// <summary>For developers: paints each picture a second time, all of it anew, and reports where the window shows something else.</summary>
public static class SecondLook
{
    const int Side = 8;                                // of the squares whose mean colours are compared: what moves half a pixel may wait
    const int Most = 24;                               // of 255

    static readonly Differences all = new();
    static readonly Canvas canvas = new();
    static byte[] shown = [], anew = [];

    public static bool IsOn { get; private set; }

    public static void Toggle() => IsOn = !IsOn;

    /// <summary>After the window has its picture. One with coarse parts is meant to look otherwise.</summary>
    internal static void Compare(IBackend backend)
    {
        if (!IsOn || Camera.Shown.Exists(static camera => camera.Sharpness < 1)) return;
        if (canvas.Fit(backend, Screen.Width, Screen.Height)) TakeRoom();

        backend.DrawInto(canvas.Target, null);
        backend.DrawOnlyIn(all.Quads(new Color(0, 0, 0)), Renderer.Plain);
        foreach (var camera in Camera.Shown)
        {
            camera.Sight.Paint(camera, backend, canvas.Width, canvas.Height);
            camera.DrawBlur(backend, camera.Sight);
        }
        backend.Read(canvas.Target, anew);
        backend.Read(0, shown);
        backend.DrawInto(0, null);
        Tell();
    }

    static void Tell()
    {
        var (count, worst, place) = (0, 0, (X: 0, Y: 0));
        for (int y = 0; y + Side <= canvas.Height; y += Side)
            for (int x = 0; x + Side <= canvas.Width; x += Side)
            {
                int difference = Difference(x, y);
                if (difference > Most) count++;
                if (difference > worst) (worst, place) = (difference, (x, y));
            }
        if (count > 0) Log.Error($"Painted anew, {count} squares look otherwise, most of all at {place.X},{place.Y}: by {worst}.");
    }

    static int Difference(int left, int top)
    {
        int red = 0, green = 0, blue = 0;
        for (int y = top; y < top + Side; y++)
            for (int x = left; x < left + Side; x++)
            {
                int at = (y * canvas.Width + x) * 4;
                red += shown[at] - anew[at];
                green += shown[at + 1] - anew[at + 1];
                blue += shown[at + 2] - anew[at + 2];
            }
        return Math.Max(Math.Abs(red), Math.Max(Math.Abs(green), Math.Abs(blue))) / (Side * Side);
    }

    static void TakeRoom()
    {
        shown = new byte[canvas.Width * canvas.Height * 4];
        anew = new byte[shown.Length];
        all.Everywhere();
    }
}
