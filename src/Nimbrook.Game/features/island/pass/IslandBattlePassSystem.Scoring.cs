using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

// What brings points on the shore. It comes in the middle of merges and of work.
public sealed partial class IslandBattlePassSystem
{
    const int PerVigour = 2, ForCastle = 2500;

    // By the place in the chain: what was built, from the third on, and what was merged, from the second on.
    static readonly int[]
        forBuildings = [3, 5, 25, 70, 250, 400, 600, 850, 1000, 2500],
        forMerges = [3, 10, 30, 85, 130, 195, 275, 380, 505, 650, 825],
        forChests = [3, 6],
        forMines = [10, 55, 400];                       // by their stars, from one on

    public void Listen()
    {
        GameActionHandler.OnAction -= See;
        GameActionHandler.OnAction += See;
    }

    /// <summary>A merge counts by what it made.</summary>
    static void See(GameActionTypeID action, DrawnObject thing)
    {
        if (action == GameActionTypeID.Create && thing.CreatedByMatch) CategoryBasedGoalAction(GameActionTypeID.Match, thing);
    }

    /// <summary>Work tells of its results itself: rocks, mines and sites of buildings when they are done, chests when they are empty.</summary>
    public static void CategoryBasedGoalAction(GameActionTypeID action, DrawnObject thing)
    {
        if (!Game.InDemonIsland || Instance is not { IsOpen: true, IslandBattlePassDataGroup: { } group }) return;
        if (GetScore(group, action, thing) is > 0 and var score) Instance.AddScore(score, thing);
    }

    internal static int GetScore(IslandBattlePassDataGroup group, GameActionTypeID action, DrawnObject thing)
    {
        if (thing.Definition is not { } kind) return 0;
        if (action == GameActionTypeID.Activate) return group is { GoalType: GameActionTypeID.Match, TargetCategory: CategoryID.IntegralCategories } && kind.HasDiscoveryBonus ? kind.DiscoveryRewardLevel : 0;
        if (action != group.GoalType) return 0;

        return (action, thing) switch
        {
            (GameActionTypeID.IslandDig, ObstacleObject { GetCostItem: { } price }) => UIHelper.GetCurrencyIDByString(price.name) == CurrencyID.IslandEnergy ? PerVigour * price.num : 0,
            (GameActionTypeID.IslandDig, MineObject mine) => PerVigour * mine.MineEnergyCost,
            (GameActionTypeID.IslandBuild, MineObject mine) => forMines.ElementAtOrDefault(mine.StarCount - 1),
            (GameActionTypeID.IslandBuild, _) => kind.HasCategory(CategoryID.castle) ? ForCastle : forBuildings.ElementAtOrDefault(kind.ChainPosition - 3),
            (GameActionTypeID.Match, _) when !kind.CountsAs(group.TargetCategory) => 0,
            (GameActionTypeID.Match, _) when group.TargetCategory == CategoryID.IntegralCategories => forChests.ElementAtOrDefault(kind.ChainPosition - 2),
            (GameActionTypeID.Match, _) => forMerges.ElementAtOrDefault((kind.ChainPosition < 0 ? kind.ItemLevel : kind.ChainPosition) - (kind.HasCategory(CategoryID.building) ? 2 : 1)),
            _ => 0,
        };
    }

    void AddScore(int score, DrawnObject? thing)
    {
        int level = Progress.Level;
        IslandBattlePassScore += score;
        LocalSaveManager.SetWithPlace(Consts.IBP_BPScore, IslandBattlePassScore);
        Changes++;
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: false);
        if (level >= IslandBattlePassTasks.Count) return;

        if (!thing) return;
        if (Button is { Node.IsShown: true } button) button.Fly(thing, score);
        else UIPanel_MainPanel.ShowPoint("IslandBattlePassBtn", UICollectEffectType.IslandBattlePass, thing, score);
    }

    /// <summary>Whoever pays for the next step, and developers.</summary>
    public void ForceFinishLevel()
    {
        if (Progress.Left is > 0 and var left) AddScore(left, null);
    }
}
