namespace Nimbrook;

public enum HSVChannelID { H, S, V }

/// <summary>How a material changes the colours of a picture: a turn of the hue in degrees, and factors.</summary>
public readonly partial record struct HSV(float H, float S, float V)
{
    public const float V_WHITE = 10, V_BLACKOUT = -1;

    /// <summary>The material from which those with other colours are made.</summary>
    public static readonly Material HSV_Material = new() { Hue = 0 };

    /// <summary>All colours as they are.</summary>
    public HSV() : this(0, 1, 1) { }
    public HSV(Vector3 hsv) : this(hsv.X, hsv.Y, hsv.Z) { }

    /// <summary>Beyond 1 it goes on.</summary>
    public static HSV GetLerpSnapshot(HSV start, HSV end, float percentComplete) =>
        new(float.Lerp(start.H, end.H, percentComplete), float.Lerp(start.S, end.S, percentComplete), float.Lerp(start.V, end.V, percentComplete));

    /// <summary>Of the first thing that is drawn below a node, hidden or not; null when nothing is.</summary>
    public static HSV? ExtractFrom(Node obj) => obj.Below<Drawing>(hidden: true) is { } first ? ExtractFrom(first.SharedMaterial) : null;

    public static HSV ExtractFrom(Material material) => new(ExtractFrom(material, HSVChannelID.H), ExtractFrom(material, HSVChannelID.S), ExtractFrom(material, HSVChannelID.V));

    public static float ExtractFrom(Material material, HSVChannelID channel) =>
        material.Has(GetMaterialPropertyName(channel)) ? material.GetNumber(GetMaterialPropertyName(channel)) : DefaultValue(channel);

    public static string GetMaterialPropertyName(HSVChannelID channel) => channel switch { HSVChannelID.H => "_Hue", HSVChannelID.S => "_Saturation", _ => "_Value" };
    public static float DefaultValue(HSVChannelID channel) => channel == HSVChannelID.H ? 0 : 1;

    public void ApplyTo(Material material) => (material.Hue, material.Saturation, material.Brightness) = (H, S, V);
}
