namespace Nimbrook;

/// <summary>Something that developers do by hand: look at a list, give themselves things, begin or end what would take days. Their page closes before it runs.</summary>
public sealed record DeveloperTool(string Name, Action Run);
