namespace Nimbrook.Engine;

/// <summary>Red, green, blue and alpha from 0 to 1, not premultiplied.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static Color White => new(1, 1, 1);

    public static Color Lerp(Color from, Color to, float share) =>
        new(float.Lerp(from.R, to.R, share), float.Lerp(from.G, to.G, share), float.Lerp(from.B, to.B, share), float.Lerp(from.A, to.A, share));

    /// <summary>As vertices hold it: premultiplied, red in the lowest byte.</summary>
    internal uint Packed
    {
        get
        {
            float a = Math.Clamp(A, 0, 1) * 255;
            return Byte(R * a, a) | Byte(G * a, a) << 8 | Byte(B * a, a) << 16 | Byte(a, 255) << 24;
        }
    }

    static uint Byte(float value, float most) => (uint)(Math.Clamp(value, 0, most) + 0.5f);
}
