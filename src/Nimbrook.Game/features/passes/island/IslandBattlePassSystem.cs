namespace Nimbrook;

/// <summary>The pass of the island: half a week of digging, merging and building.</summary>
public sealed partial class IslandBattlePassSystem : SingletonClass<IslandBattlePassSystem>
{
    /// <summary>Something is done whose gift was not taken.</summary>
    public bool TaskFinishedButNotReceived => NotBuilt.Yet("the pass of the island", false);

    /// <summary>What the running half asks for; none: no pass runs.</summary>
    public GameActionTypeID CurrentGoal => GameActionTypeID.None;

    public static void CategoryBasedGoalAction(GameActionTypeID action, DrawnObject thing) => NotBuilt.Yet("the pass of the island");
}

public sealed partial class UIPanel_IslandBattlePass
{
    public static void BuySucceedCallBack() => NotBuilt.Yet("the pass of the island");
}
