namespace Nimbrook.Engine;

/// <summary>A tree of nodes that can be made any number of times.</summary>
public sealed class Template : Asset
{
    Blueprint? blueprint;

    /// <summary>What its nodes are called; the last part of its address unless the game says otherwise.</summary>
    public string Name { get; set; } = "";

    /// <summary>All its nodes and components with their fields filled; their callbacks run inside this call.</summary>
    public Node Create(Node? parent = null) => (blueprint ??= new(TemplatePlanner.Plan(Address) ?? new(Name), Address)).Create(Name, parent);

    internal void Forget() => blueprint = null;
}
