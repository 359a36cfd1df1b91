namespace Nimbrook;

// What is on the board counts: for goals to have things, and for the win.
public sealed partial class GoalManager
{
    /// <summary>It came onto the board, or woke on it.</summary>
    public void HaveObjects(DrawnObject thing)
    {
        if (!ProgressAllowed) return;

        foreach (var goal in StarGoals.ToArray())
            if (!goal.Complete && goal.GoalType == GameActionTypeID.Have && IsMeant(goal, thing)) CountWhatIsThere(goal);

        if (thing.GetPrefabName is { } kind && kind == Playing!.Data!.LevelCompletion_PrefabName) CheckForLevelCompletion(DrawnObject.GetDefObject(kind), 0);
    }

    /// <summary>Goals to have things look at what is there.</summary>
    public void HomeLoaded_RefreshHaveObjectGoals()
    {
        foreach (var goal in StarGoals.ToArray())
            if (!goal.Complete && goal.GoalType == GameActionTypeID.Have) CountWhatIsThere(goal);
    }

    static void CountWhatIsThere(Goal goal)
    {
        var things = goal.TargetCategory != CategoryID.NONE ? DrawnObject.CategoryObjects.GetValueOrDefault(goal.TargetCategory) : DrawnObject.GetDefObject(goal.PrefabName);
        if (things != null) goal.SetSatisfactionCount(NumberThatCounts(things));
    }

    /// <summary>Things that sleep, lie under mist or are mere pictures do not count.</summary>
    public static int NumberThatCounts(List<DrawnObject>? things)
    {
        int number = 0;
        if (things != null)
            foreach (var thing in things)
                if (thing is { Dead: false, InFog: false, MatchState: not (MatchStateID.Icon or MatchStateID.Keyhole or MatchStateID.Death) }) number++;
        return number;
    }

    /// <summary>The level is won when there are enough of what it asks for. A thing that is being sold is still in the list, and its number is -1.</summary>
    public void CheckForLevelCompletion(List<DrawnObject>? objects, int number)
    {
        if (!ProgressAllowed || Playing is not { Data: { HasWinCondition: true, IsAHomeArea: false } level }) return;

        number += NumberThatCounts(objects);
        if (InLevel_UIEventHandler.Exists) InLevel_UIEventHandler.Instance.UpdateTopGoal(number);
        if (number >= Math.Max(1, level.LevelCompletion_PrefabAmount)) Playing.ReachGoal();
    }
}
