namespace Nimbrook;

/// <summary>Something to do for a star.</summary>
public sealed partial class Goal;
