namespace Nimbrook;

/// <summary>For the developers' page.</summary>
static class LeafTools
{
    public static readonly DeveloperTool[] All =
    [
        new("leaves: 50", static () => Give(50)),
        new("leaves: 1000", static () => Give(1000)),
        new("finish leaf buildings", static () =>
        {
            foreach (var thing in DrawnObject.GuidMap.Values.ToArray()) thing.leafConstructible.Alive()?.BuildingComplete();
        }),
        new("things of the leaf season", static () =>
        {
            for (int i = 0; i < 9; i++) DrawnObject.CreateInFreeCell(LeafActivityManager.TargetObjectType).Forget();
        }),
        new("leaf chests", static () =>
        {
            for (int i = 1; i <= 5; i++) DrawnObject.CreateInFreeCell($"Leaf_Chest_{i}").Forget();
        }),
        new("open all leaf land", static () =>
        {
            foreach (var area in Board.Instance.m_fogMap!.LeafActivityCurFogAreas.ToArray()) area.Unfog();
        }),
        new("the great tree gives again", static () => LocalSaveManager.DeleteKey(Consts.MapleLeaf_RewardClaim)),
    ];

    static void Give(int leaves)
    {
        if (!Game.InHomeCampArea) return;

        Game.Instance.CurrentLevel!.UpdateLeafPoints(leaves);
        GoalManager.Instance.UpdateAllLeafFogGoalState();
    }
}
