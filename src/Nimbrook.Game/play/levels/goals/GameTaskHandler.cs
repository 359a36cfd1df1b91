using CorvaneGames.Nimbrook.Goals;
using Nimbrook;

namespace MyGame.Task;

/// <summary>The feature whose step, level or score an action tells of.</summary>
public enum TaskActivity { None, Event, Airship, MergeChallenge, BattlePass, CommonEvent, FestivalEvent }

/// <summary>Tells tasks what the player has just done. Whoever listens decides what counts.</summary>
public static partial class GameTaskHandler
{
    public delegate void BaseDelegate(GameActionTypeID id);
    public delegate void ActionWithCountDelegate(GameActionTypeID id, int count, bool isTotal);       // a total takes the place of the one before, anything else is added
    public delegate void MatchObjectDefinitionDelegate(GameActionTypeID id, MatchObjectDefinition target);
    public delegate void ActivityDelegate(GameActionTypeID id, TaskActivity activity, int param, bool isTotal);

    public static event BaseDelegate? OnBaseAction;
    public static event ActionWithCountDelegate? OnCountAction;
    public static event MatchObjectDefinitionDelegate? OnDefinitionAction;
    public static event ActivityDelegate? OnActivityAction;

    public static void TryTriggerAction(GameActionTypeID id)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(OnBaseAction))
            try { listener(id); }
            catch (Exception error) { Failed(id, error); }
    }

    public static void TryTriggerAction(GameActionTypeID id, int count, bool isTotal)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(OnCountAction))
            try { listener(id, count, isTotal); }
            catch (Exception error) { Failed(id, error); }
    }

    public static void TryTriggerAction(GameActionTypeID id, MatchObjectDefinition? target)
    {
        if (target == null) return;

        foreach (var listener in Delegate.EnumerateInvocationList(OnDefinitionAction))
            try { listener(id, target); }
            catch (Exception error) { Failed(id, error); }
    }

    public static void TryTriggerAction(GameActionTypeID id, TaskActivity activity, int param, bool isTotal)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(OnActivityAction))
            try { listener(id, activity, param, isTotal); }
            catch (Exception error) { Failed(id, error); }
    }

    static void Failed(GameActionTypeID id, Exception error) => Log.Failure(error, null, $"a task after {id}");
}
