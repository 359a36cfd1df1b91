namespace Nimbrook;

public sealed partial class Level
{
    /// <summary>One orb with all of these in it.</summary>
    public static Task<DrawnObject?> CreateLevelLootOrb(List<SaveData_DrawnObject> loadedObjs) => NotBuilt.Yet("loot orbs of levels", Task.FromResult<DrawnObject?>(null));
    public static void DropLevelLootOrb(DrawnObject orb) => NotBuilt.Yet("loot orbs of levels");

    // What was given elsewhere comes down when its place has been entered.
    public static void TakeHomeRewardItemList(bool isAdReward) => NotBuilt.Yet("rewards that wait for a place");
    public static void TakeEventRewardItemList(bool isFestival) => NotBuilt.Yet("rewards that wait for a place");
}
