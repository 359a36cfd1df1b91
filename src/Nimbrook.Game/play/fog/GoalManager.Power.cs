using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

public sealed partial class GoalManager
{
    /// <summary>The camp's total is another one: goals about it, and what the next mist needs, follow.</summary>
    public void DragonPowerChanged()
    {
        if (Playing?.Data is not { } level) return;

        foreach (var goal in level.FogGoals.Values)
            if (!goal.Complete && IsAboutPower(goal)) goal.TimesDoneSoFar = Math.Clamp(DrawnObject.TotalDragonPower, 0, goal.TimesToComplete);
        foreach (var area in Board.Instance.m_fogMap?.FogAreas.Values ?? [])
            if (area.m_drawnObject.Node.IsShown) area.UpdateCountText();
    }

    static bool IsAboutPower(Goal goal) => goal.GoalType == GameActionTypeID.DragonPower || IsAboutRichLand(goal.GoalType);

    /// <summary>Land that is bought; Glow alone only invites to it.</summary>
    public static bool IsAboutRichLand(GameActionTypeID action) => action is GameActionTypeID.PremiumLand or GameActionTypeID.PremiumLand0
        or GameActionTypeID.PremiumLand2 or GameActionTypeID.PremiumLand3 or GameActionTypeID.GemLand1;
}
