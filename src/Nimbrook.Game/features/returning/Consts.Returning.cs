namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string UIPanel_FreeRewards_WelcomeBack = "Prefabs/Vexa/PremiumShop/UIPanel_FreeRewards_WelcomeBack";
}
