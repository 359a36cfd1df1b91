namespace Nimbrook;

/// <summary>A merge that has happened. What was merged is gone, and all that came of it has its place.</summary>
/// <param name="Kind">Of what was merged, or what a soul egg stood for.</param>
/// <param name="Count">How many were merged.</param>
public sealed record Merge(MatchObjectDefinition Kind, DrawnObject Made, int Count, Vector2 Place, bool WithSoulEgg);
