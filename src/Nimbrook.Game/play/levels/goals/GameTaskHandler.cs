using CorvaneGames.Nimbrook.Goals;
using Nimbrook;

namespace MyGame.Task;

/// <summary>The feature whose step, level or score an action tells of.</summary>
public enum TaskActivity { None, Event, Airship, MergeChallenge, BattlePass, CommonEvent, FestivalEvent }

/// <summary>Tells tasks what the player has just done. Whoever listens decides what counts.</summary>
public static class GameTaskHandler
{
    public delegate void BaseDelegate(GameActionTypeID id);
    public delegate void ActionWithCountDelegate(GameActionTypeID id, int count, bool isTotal);       // a total takes the place of the one before, anything else is added
    public delegate void MatchObjectDefinitionDelegate(GameActionTypeID id, MatchObjectDefinition target);
    public delegate void ActivityDelegate(GameActionTypeID id, TaskActivity activity, int param, bool isTotal);

    static readonly Listeners<BaseDelegate> onBase = new();
    static readonly Listeners<ActionWithCountDelegate> onCount = new();
    static readonly Listeners<MatchObjectDefinitionDelegate> onDefinition = new();
    static readonly Listeners<ActivityDelegate> onActivity = new();

    public static event BaseDelegate? OnBaseAction { add => onBase.Add(value); remove => onBase.Remove(value); }
    public static event ActionWithCountDelegate? OnCountAction { add => onCount.Add(value); remove => onCount.Remove(value); }
    public static event MatchObjectDefinitionDelegate? OnDefinitionAction { add => onDefinition.Add(value); remove => onDefinition.Remove(value); }
    public static event ActivityDelegate? OnActivityAction { add => onActivity.Add(value); remove => onActivity.Remove(value); }

    public static void TryTriggerAction(GameActionTypeID id)
    {
        foreach (var listener in onBase.All)
            try { listener(id); }
            catch (Exception error) { Failed(id, error); }
    }

    public static void TryTriggerAction(GameActionTypeID id, int count, bool isTotal)
    {
        foreach (var listener in onCount.All)
            try { listener(id, count, isTotal); }
            catch (Exception error) { Failed(id, error); }
    }

    public static void TryTriggerAction(GameActionTypeID id, MatchObjectDefinition? target)
    {
        if (target == null) return;

        foreach (var listener in onDefinition.All)
            try { listener(id, target); }
            catch (Exception error) { Failed(id, error); }
    }

    public static void TryTriggerAction(GameActionTypeID id, DrawnObject? target) => TryTriggerAction(id, target.Alive()?.Definition);

    public static void TryTriggerAction(GameActionTypeID id, TaskActivity activity, int param, bool isTotal)
    {
        foreach (var listener in onActivity.All)
            try { listener(id, activity, param, isTotal); }
            catch (Exception error) { Failed(id, error); }
    }

    static void Failed(GameActionTypeID id, Exception error) => Log.Failure(error, null, $"a task after {id}");
}
