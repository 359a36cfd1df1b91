namespace Nimbrook;

/// <summary>Shows whom the player has not met yet as a shadow.</summary>
public static class Silhouette
{
    static readonly List<Drawing> parts = [];
    static readonly List<Component_ClothesVisuals> clothes = [];
    static readonly Material shadow = new() { Saturation = 0.35f, Brightness = 1.7f, Color = new(0.66f, 0.54f, 0.95f, 1) }, usual = new();

    public static void Set(Node thing, bool isShadow)
    {
        parts.Clear();
        thing.AllBelow(parts, hidden: true);
        foreach (var part in parts) part.SharedMaterial = isShadow ? shadow : usual;

        clothes.Clear();
        thing.AllBelow(clothes, hidden: true);
        foreach (var worn in clothes) worn.Dye();
    }

    /// <summary>What somebody puts on later belongs to the shadow.</summary>
    public static Material? Of(Drawing part) => part.SharedMaterial == shadow ? shadow : null;
}
