/*
 * Fixed key texts, some shorter than their names: D_AD_VideoRewardUnlock is "D_AD_Lock_".
 */
namespace Nimbrook;

public static partial class Consts
{
    public const string D_AD_VideoReward = "D_AD_Video_", D_AD_VideoRewardTimes = "D_AD_Times_", D_AD_VideoRewardUnlock = "D_AD_Lock_",
        D_AD_VideoRewardWatched = "D_AD_Watch_", D_AD_VideoRewardCollected = "D_AD_Collect_", D_AD_VideoRewardNewDayUpdate = "D_AD_NewDay_";
    public const string IslandLastEnterTime = "ILET_279";
    /// <summary>
    /// A text made of digits, so it does not compare with a number.
    /// </summary>
    public const string PlayerPrefsDemonIslandSyncKey = "10218";
}
