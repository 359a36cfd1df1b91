namespace Nimbrook.Engine;

/// <summary>A tree of nodes that can be made any number of times.</summary>
public sealed class Template : Asset
{
    Blueprint? blueprint;

    /// <summary>What its nodes are called; the last part of its address unless the game says otherwise.</summary>
    public string Name { get; set; } = "";

    /// <summary>All its nodes and components with their fields filled; their callbacks run inside this call.</summary>
    public Node Create(Node? parent = null) => Planned.Create(Name, parent);

    /// <summary>Reads what it is made of, so that the first one is made sooner.</summary>
    public void Plan() => _ = Planned;

    Blueprint Planned => blueprint ??= new(TemplatePlanner.Plan(Address) ?? new(Name), Address);

    internal void Forget() => blueprint = null;
}
