namespace Nimbrook;

/// <summary>Its node outlives scenes.</summary>
public sealed class DontDestoryGameObject : Component
{
    protected override void OnCreated() => Node.OutlivesScenes = true;
}

/// <summary>Nodes that a template hands to the code.</summary>
public sealed class GameObjectContainer : Component
{
    public Node? GameObject1, GameObject2, GameObject3;
}

/// <summary>A place that a template hands to the code.</summary>
public sealed class PositionMark : Component
{
    public Node? pos1;
}

/// <summary>Marks a label whose font follows the language.</summary>
public sealed class ChangeVexaFont : Component;

/// <summary>Marks what may change how fast time passes, and whether that is to be logged.</summary>
public sealed class TimescaleOverride : Component
{
    public bool ShouldLogTime;
}

/// <summary>Says in the log when its node is shown or hidden.</summary>
public sealed class ComOnEnableLog : Component
{
    protected override void OnShown() => Log.Error(Node.Name + ":::OnEnable");
    protected override void OnHidden() => Log.Error(Node.Name + ":::OnDisable");
}
