namespace Nimbrook.Engine;

/// <summary>What fingers mean, everywhere: a tap, a double tap or a drag.</summary>
public static class Gesture
{
    public const float DragInches = 0.1f;
    public const float TapSeconds = 0.6f;               // the longest tap on the land, and the longest time between the two of a double tap
}

/// <summary>Knows the second of two taps. A third one is a first one again.</summary>
public sealed class TapPair
{
    object? last;
    double lastAt = double.NegativeInfinity;

    public bool IsSecond(object tapped)
    {
        bool isSecond = ReferenceEquals(last, tapped) && Time.Now - lastAt < Gesture.TapSeconds;
        (last, lastAt) = (isSecond ? null : tapped, Time.Now);
        return isSecond;
    }

    public void Forget() => last = null;
}
