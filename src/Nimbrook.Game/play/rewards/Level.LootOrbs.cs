namespace Nimbrook;

// What was given elsewhere comes down when its place has been entered.
public sealed partial class Level
{
    public static void TakeHomeRewardItemList(bool isAdReward) => NotBuilt.Yet("rewards that wait for a place");
    public static void TakeEventRewardItemList(bool isFestival) => NotBuilt.Yet("rewards that wait for a place");
}
