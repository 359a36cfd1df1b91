namespace Nimbrook;

public sealed partial class GoalManager
{
    /// <summary>The leaves of the camp fill the areas one after the other.</summary>
    public void UpdateAllLeafFogGoalState()
    {
        foreach (var area in Board.Instance.m_fogMap?.LeafActivityCurFogAreas.ToArray() ?? []) (area.Key as LeafMist)?.Follow();
    }
}
