namespace Nimbrook.Engine;

/// <summary>A colour that multiplies the premultiplied colours of vertices. An additive one takes their alpha away: they add light and cover nothing.</summary>
readonly struct Ink
{
    readonly uint r, g, b, a;                          // 256 is 1
    readonly bool plain;

    Ink(float r, float g, float b, float a, bool additive)
    {
        (this.r, this.g, this.b) = (Share(r * a), Share(g * a), Share(b * a));
        this.a = additive ? 0 : Share(a);
        plain = this.r == 256 && this.g == 256 && this.b == 256 && this.a == 256;
    }

    public static Ink Of(Color color, Material material, float alpha)
    {
        var other = material.Color;
        return new(color.R * other.R, color.G * other.G, color.B * other.B, Math.Clamp(color.A * other.A * alpha, 0, 1), material.Additive);
    }

    public bool IsClear => (r | g | b | a) == 0;

    public uint Over(uint color) => plain ? color
        : (color & 255) * r >> 8 | ((color >> 8 & 255) * g >> 8) << 8 | ((color >> 16 & 255) * b >> 8) << 16 | ((color >> 24) * a >> 8) << 24;

    static uint Share(float value) => (uint)(Math.Clamp(value, 0, 1) * 256 + 0.5f);
}
