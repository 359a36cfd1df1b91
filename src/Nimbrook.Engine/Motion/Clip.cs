using System.Numerics;

namespace Nimbrook.Engine;

enum ClipProperty { Move, Turn, Scale, Color, Alpha, Picture, On }

/// <summary>A value at a time. Numbers are x, y (move, scale), degrees (turn), a share (alpha), red, green, blue, alpha (color) or 1 for on; Text is a picture's address, or another look of the node's own: "~shut".</summary>
readonly record struct ClipKey(float Time, Vector4 Value, string Text = "");

/// <summary>A clip as a template tells it. All objects of the template share it.</summary>
sealed record Clip(string Name, float Seconds, bool Loops)
{
    public List<ClipTrack> Tracks { get; } = [];
    public List<(float Time, string Method)> Calls { get; } = [];      // of the nearest component above that has it
    public string StartsOn { get; init; } = "";                         // the trigger, or NUMBER:VALUE, that starts it
    public string Then { get; init; } = "";                             // the clip that follows it
}

/// <summary>What one property of one node does during a clip. Moves, turns and scales count from how the node stands in its template.</summary>
sealed record ClipTrack(string Path, ClipProperty Property, ClipKey[] Keys)
{
    Vector4[]? slopes;                                  // of the curve at each key

    public bool IsStepped => Property is ClipProperty.Picture or ClipProperty.On;

    public int KeyAt(float time)
    {
        int key = 0;
        while (key + 1 < Keys.Length && Keys[key + 1].Time <= time) key++;
        return key;
    }

    /// <summary>A smooth curve through the keys, which never goes beyond them.</summary>
    public Vector4 At(float time, Clip clip)
    {
        int key = KeyAt(time);
        if (IsStepped || time <= Keys[key].Time || key + 1 == Keys.Length) return Keys[key].Value;

        slopes ??= FindSlopes(clip);
        var (a, b) = (Keys[key], Keys[key + 1]);
        float length = b.Time - a.Time, t = (time - a.Time) / length, back = t - 1;
        return a.Value * ((1 + 2 * t) * back * back) + b.Value * (t * t * (3 - 2 * t))
            + slopes[key] * (t * back * back * length) + slopes[key + 1] * (t * t * back * length);
    }

    /// <summary>Flat where the way turns round and at the ends; through the seam of a loop it goes on as within.</summary>
    Vector4[] FindSlopes(Clip clip)
    {
        var found = new Vector4[Keys.Length];
        int last = Keys.Length - 1;
        for (int i = 1; i < last; i++) found[i] = Slope(Steepness(i - 1), Steepness(i));
        if (clip.Loops && last > 0 && Keys[0].Time <= 0 && Keys[last].Time >= clip.Seconds) found[0] = found[last] = Slope(Steepness(last - 1), Steepness(0));
        return found;
    }

    Vector4 Steepness(int key) => (Keys[key + 1].Value - Keys[key].Value) / MathF.Max(Keys[key + 1].Time - Keys[key].Time, 1e-4f);

    static Vector4 Slope(Vector4 before, Vector4 after)
    {
        return new(One(before.X, after.X), One(before.Y, after.Y), One(before.Z, after.Z), One(before.W, after.W));
        static float One(float a, float b) => a * b <= 0 ? 0 : 2 * a * b / (a + b);
    }
}
