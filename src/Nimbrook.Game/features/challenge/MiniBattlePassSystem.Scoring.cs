/*
 * Turns merges, harvests and opened chests into challenge points. Listen hooks See to the game's
 * actions; See passes on those that can count to CategoryBasedGoalAction, which checks them
 * against the goal of the loaded group. GetScoreRewardByChainLevel looks up their worth, and
 * AddScore stores the new total and tells the tasks about it and about any level gained. Until a
 * group is loaded, nothing scores.
 */
using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;

namespace Nimbrook;

// What brings points, in the camp only. It comes in the middle of merges and harvests.
public sealed partial class MiniBattlePassSystem
{
    const int AddedForFruit = 4, Least = 2;

    // By the place of the new thing in its chain, from the second on.
    static readonly int[]
        usual = [2, 4, 6, 12, 16, 20, 28, 36, 44, 54, 70, 86, 98, 130, 162, 176, 240, 304, 320, 448, 576],
        forDewAndCoins = [4, 6, 12, 16, 20, 28, 36, 44, 54, 70, 88, 98, 130, 162, 176, 240, 304, 320, 448, 576],
        forHarvests = [4, 8, 14, 22, 32, 44, 58, 74, 92, 112];

    public void Listen()
    {
        // Taken off first, so that a second call does not make an action count twice.
        GameActionHandler.OnAction -= See;
        GameActionHandler.OnAction += See;
    }

    /// <summary>A merge counts by what it made.</summary>
    void See(GameActionTypeID action, DrawnObject thing)
    {
        if (action == GameActionTypeID.Create && thing.CreatedByMatch) CategoryBasedGoalAction(GameActionTypeID.Match, thing);
        else if (action == GameActionTypeID.Harvest) CategoryBasedGoalAction(action, thing);
        else if (action == GameActionTypeID.Activate && thing.HasCategory(CategoryID.IntegralCategories) && !thing.HasTapsAvailable()) CategoryBasedGoalAction(action, thing);
    }

    /// <summary>Also for chests that are opened by buying them.</summary>
    public void CategoryBasedGoalAction(GameActionTypeID action, DrawnObject thing)
    {
        if (!Game.InAHomeArea || MiniBattlePassDataGroup is not { } group || thing.Definition is not { } kind || !IsOpen) return;
        if (!kind.HasChain && !kind.IsEgg && action != GameActionTypeID.Harvest && !kind.HasCategory(CategoryID.IntegralCategories)) return;

        // Opening arrives as Activate while such a goal says Match, so the test below would turn
        // it away without this exception.
        bool isChestOpened = action == GameActionTypeID.Activate && group is { TargetCategory: CategoryID.IntegralCategories, GoalType: GameActionTypeID.Match };
        if (!isChestOpened && (action != group.GoalType || !kind.CountsAs(group.TargetCategory))) return;

        bool isEgg = thing is Monster || kind.IsEgg || kind.HasCategory(CategoryID.IntegralCategories);
        int score = isChestOpened ? kind.DiscoveryRewardLevel : GetScoreRewardByChainLevel(action, group.TargetCategory, kind.ChainPosition, isEgg, kind.Rarity?.Rareness, kind.HasCategory(CategoryID.Fruit));
        if (score > 0) AddScore(score, thing);
    }

    /// <param name="isEgg">Or what has come out of one: then rare ones bring more.</param>
    internal static int GetScoreRewardByChainLevel(GameActionTypeID action, CategoryID target, int chainLevel, bool isEgg, RarityID? rarity, bool isFruit)
    {
        // A harvested fruit at place 3 is looked up as 7, which is forHarvests[5], or 44.
        if (isFruit && action == GameActionTypeID.Harvest) chainLevel += AddedForFruit;
        // Place 2 is the first entry of a table. Outside it the lookup gives 0, which Least raises
        // to 2 for harvests, orbs and coins, but not for the rest.
        int score = action switch
        {
            GameActionTypeID.Harvest => Math.Max(Least, forHarvests.ElementAtOrDefault(chainLevel - 2)),
            GameActionTypeID.Match when target is CategoryID.LifeOrbs or CategoryID.Coins => chainLevel == 0 ? 0 : Math.Max(Least, forDewAndCoins.ElementAtOrDefault(chainLevel - 2)),
            _ => usual.ElementAtOrDefault(chainLevel - 2),
        };
        // By the usual table an epic monster at place 3 gets 4 + 4 = 8, and a rare one at -1 gets
        // 2 + 2 = 4.
        return !isEgg ? score : (chainLevel == -1 ? Least : score) + rarity switch { RarityID.Rare => 2, RarityID.Epic => 4, RarityID.Legendary => 7, RarityID.Mythical => 10, _ => 0 };
    }

    /// <summary>It goes on growing after the last step, for ranks.</summary>
    void AddScore(int score, DrawnObject? thing)
    {
        // Read before the score grows, to be compared with the level after it: going from 3 to 5
        // at once reports 2 finished tasks.
        int level = GetLevelByScoreNow();
        MiniBattlePassScore += score;
        LocalSaveManager.SetWithPlace(Consts.MBP_BPScore, MiniBattlePassScore);
        Changes++;
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: false);
        GameTaskHandler.TryTriggerAction(GameActionTypeID.ActivityReachScore, TaskActivity.MergeChallenge, MiniBattlePassScore, true);
        // Above the top level the total is still kept and reported, but no points fly and no level
        // is told.
        if (level > MiniBattlePassMAXLevel) return;

        if (thing) ShowPoints(thing, score);
        int reached = GetLevelByScoreNow();
        if (reached == level) return;

        GameTaskHandler.TryTriggerAction(GameActionTypeID.ActivityFinishTask, TaskActivity.MergeChallenge, reached - level, false);
        GameTaskHandler.TryTriggerAction(GameActionTypeID.ActivityReachLevel, TaskActivity.MergeChallenge, reached, true);
        LookSoon();
    }

    /// <summary>Whoever pays for the next step, and developers.</summary>
    public void ForceFinishLevel()
    {
        // Adds just what is missing, with no thing for points to fly from; at zero or below
        // nothing is added.
        if (ScoreLeftToNextLevel is > 0 and var left) AddScore(left, null);
    }
}
