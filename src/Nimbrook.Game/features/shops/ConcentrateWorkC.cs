namespace Nimbrook;

/// <summary>For a while all creatures work on one kind of thing only. It is bought.</summary>
public static class ConcentrateWorkC
{
    public static MatchObjectDefinition? _workTarget;

    public static bool WorkIsValid() => NotBuilt.Yet("work on one kind of thing", false);
}
