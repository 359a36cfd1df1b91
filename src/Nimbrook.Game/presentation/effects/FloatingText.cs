namespace Nimbrook;

public enum InfoTextColorID { Blue, Green, Red, White, Yellow }

/// <summary>A few words in the world that grow, stay for two seconds and shrink.</summary>
public sealed partial class FloatingText : Component
{
    /// <summary>Above an object, and staying with it.</summary>
    public static FloatingText? CreateInfoText(string text, InfoTextColorID color, DrawnObject showOver) => NotBuilt.Yet<FloatingText?>("floating texts", null);

    /// <summary>Praise for merges that followed from one another. Larger numbers look grander.</summary>
    public static void CreateChainText(string key, int chainCount, Vector3 position) => NotBuilt.Yet("floating texts");

    public static void CreateDeathHealedPointsText(int points, Vector3 position) => NotBuilt.Yet("floating texts");
}
