namespace Nimbrook;

// Prices in gems, and how fast things come back by themselves. Set from the sheet "Globals".
public static partial class Currencies
{
    public static int k_energyCostInPremium, k_energyEveryNSeconds, k_islandEnergyEveryNSeconds;
    public static int k_lifeEveryNSeconds;
    public static int k_Booster_Initial_Value_Shovel, k_Booster_Initial_Value_Bomb, k_Booster_Initial_Value_Swapper;
    public static int k_PremiumCostShovel, k_PremiumCostBomb, k_PremiumCostSwapper;
    public static int k_PremiumCostBundleShovel, k_PremiumCostBundleBomb, k_PremiumCostBundleSwapper;
    public static int k_ShovelBundleSize, k_BombBundleSize, k_SwapperBundleSize;
}
