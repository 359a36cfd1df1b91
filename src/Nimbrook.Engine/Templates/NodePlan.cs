using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Where a word of a template stands.</summary>
readonly record struct Spot(string File, TemplateLine Line, string Template)
{
    public void Report(string what, string? word = null)
    {
        int column = word == null ? -1 : Line.Source.IndexOf(word, StringComparison.Ordinal);
        if (column < 0) column = Line.Source.Length - Line.Source.TrimStart().Length;
        TemplateMistakes.Report(File, Line.Line, column + 1, what);
    }
}

/// <summary>A node as the lines of a template describe it, with everything that it has from its bases.</summary>
sealed class NodePlan(string name)
{
    public string Name { get; } = name;
    public bool IsOn = true;
    public Vector3 Position, Scale = Vector3.One;
    public float Turn;
    public int Group;
    public List<PartPlan> Parts { get; private init; } = [];
    public List<NodePlan> Below { get; private init; } = [];
    public List<Clip> Clips { get; private init; } = [];
    public List<Wish> Fields { get; private init; } = [];         // fields of components above that want this node
    public List<Wish> Taps { get; private init; } = [];           // methods of components above that its tap calls

    public readonly record struct Wish(string Name, Spot Spot);

    public NodePlan? Child(string path)
    {
        var node = this;
        foreach (string name in path.Split('/'))
            if ((node = node.Below.Find(child => child.Name == name)) == null) return null;
        return node;
    }

    public PartPlan? Part(Type type) => Parts.Find(part => type.IsAssignableFrom(part.Type));

    public PartPlan GetOrAdd(Type type)
    {
        if (Part(type) is { } known) return known;

        var part = new PartPlan(type);
        Parts.Add(part);
        return part;
    }

    /// <summary>Takes over all that another plan has, as the beginning of this one.</summary>
    public NodePlan Copy(string name) => new(name)
    {
        IsOn = IsOn, Position = Position, Scale = Scale, Turn = Turn, Group = Group,
        Parts = Parts.ConvertAll(part => part.Copy()),
        Below = Below.ConvertAll(child => child.Copy(child.Name)),
        Clips = [.. Clips], Fields = [.. Fields], Taps = [.. Taps],
    };
}

/// <summary>A component of a planned node and what is written about it.</summary>
sealed class PartPlan(Type type)
{
    public Type Type { get; set; } = type;
    public Spot? Spot { get; set; }                     // where a template names it
    public List<(TemplateMember Member, object? Value)> Settings { get; private init; } = [];

    public Action<Widget>? Anchor;

    public void Set(TemplateMember member, object? value)
    {
        Settings.RemoveAll(setting => setting.Member == member);
        Settings.Add((member, value));
    }

    public PartPlan Copy() => new(Type) { Spot = Spot, Settings = [.. Settings], Anchor = Anchor };
}
