namespace Nimbrook;

/// <summary>The colour by which one remembers a thing, for the light that it gives off.</summary>
public static class ObjectColors
{
    static readonly Color sun = Hex(0xFFD045);

    /// <summary>By the family of its picture, which is its name without the tier.</summary>
    static readonly Dictionary<string, Color> families = new()
    {
        ["flower"] = Hex(0xFF6E9C), ["mushroom"] = Hex(0xFF9A3D), ["dew"] = Hex(0x4FE0CF), ["reed"] = Hex(0x7ED957), ["stone"] = Hex(0xB9CBE8),
        ["crystal"] = Hex(0x54CFF0), ["gem"] = Hex(0xC58CFF), ["shell"] = Hex(0xFFA35C), ["fruit"] = Hex(0xFF6B5E), ["tree"] = Hex(0x8EDB5A),
        ["willow"] = Hex(0xB4E35A), ["water"] = Hex(0x5CC8F2), ["star"] = Hex(0xFFE27A), ["light"] = Hex(0xFFF0A0), ["rainbow"] = Hex(0xFF9AD5),
        ["bubble"] = Hex(0x9BE8F5), ["egg"] = Hex(0xD0B0FF), ["jar"] = Hex(0xFFB45C),
    };

    public static Color Of(DrawnObject one) => one.Node.Get<Sprite>().Alive()?.Picture.Alive()?.Address is { } picture && families.TryGetValue(picture.Split('_')[0], out var color) ? color : sun;

    static Color Hex(int rgb) => new((rgb >> 16) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f);
}
