namespace Nimbrook;

// What a level gives by default. Set from the sheet "Globals".
public sealed partial class LevelData
{
    public static string k_levelProgressReward2 = "", k_levelProgressReward3 = "";
    public static int k_baseWinsToReward1, k_baseWinsToReward2, k_baseWinsToReward3, k_winRequirementIncrement;
    public static RangeI k_countRangePerNormalFreeItem = new(1, 1);
    public static float k_chanceOfFreeEggChest, k_chanceOfFreeEggVaultInsteadOfChest;
}
