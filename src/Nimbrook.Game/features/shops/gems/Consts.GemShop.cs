namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string UIPanel_BuyGems = "Prefabs/Vexa/GameUI/UIPanel_BuyGems";
}
