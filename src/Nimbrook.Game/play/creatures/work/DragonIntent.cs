namespace Nimbrook;

/// <summary>What the player last sent a creature to. It goes on with the same kind by itself.</summary>
public sealed class DragonIntent
{
    public DrawnObject? Target;
    public MatchObjectDefinition? TargetDef;            // also when the target is gone
    public MonsterStateID ActionType;

    public void Set(DrawnObject target, MonsterStateID actionType) => (Target, TargetDef, ActionType) = (target, target.Definition, actionType);
    public bool ItemsAvailableForIntent(MonsterStateID actionType) => Game.InAHomeArea && actionType == ActionType && TargetDef != null && DrawnObject.DrawnObjectLists.ContainsKey(TargetDef);
}
