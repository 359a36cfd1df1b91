namespace Nimbrook;

/// <summary>Where a reward comes from. Saves keep the numbers.</summary>
public enum RewardFromType
{
    Default, RewardAd, Billing, None, DailyReward, Mail, CdKey, EventLevelScoreReward, EventLevelGoalReward, EventLevelRankReward, Subscription,
    UberShop, ElvesBook, EventLevelLuckyWheel, MiniBattlePass, BigBattlePass, EventLevelReclaimScoreReward, EventLevelDiamondPackReward, DailyTask,
    BringHomeReward, DailyQuest, FestivalLevelScoreReward, FestivalLevelGoalReward, FestivalLevelRankReward, CommonEvent, FestivalEvent, FriendGift,
    Special_ElfRetrieve, ReturnBack, ForestReward, BirthdayReward, ATTReward, InvitedNewPlayer, IslandBattlePass, IslandReward, DemonIsland,
    GrowthFund, HomeRank, NewTutorTask, VideoShopAccum, ThreeDaysNewbiePack, EndlessTreasurePack, HomeChainGoal = 100, SevenDayTask = 200,
    SevenDayTaskProgress, Halloween, Thanksgiving, FogUnlockRewards = 300, AngelBenedictionRewards, LandBaronRewards = AngelBenedictionRewards,
}

/// <summary>One reward to hand out: an object, how many, and who gives it.</summary>
public partial class RewardItem(string prefab, int number, RewardFromType fromType)
{
    public string PrefabName { get; } = prefab;
    public int Num { get; } = number;
    public RewardFromType GetRewardFromType { get; } = fromType;

    public virtual bool IsBuff => false;
    public virtual string GetNumText() => Num < 1 ? "" : $"x{Num}";

    /// <summary>To the player at once, with a word about it.</summary>
    public virtual void GetRewardLucky()
    {
        if (Num > 0) RewardItemSystem.GiveReward([new(PrefabName, Num)], GetRewardFromType);
    }
}
