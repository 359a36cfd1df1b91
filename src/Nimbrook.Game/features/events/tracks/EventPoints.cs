namespace Nimbrook;

/// <summary>Things that are worth points on a driftland.</summary>
public static class EventPoints
{
    const string Prefix = "Event_Point";                // of the stones and of what makes them
    const int OnLastOfNewcomer = 30;                    // his rivals there have up to 290,000 points; who comes every day can pass them

    /// <summary>What one counts that nobody unpacked; 0 for all other things.</summary>
    public static int WorthOf(string thing) => thing.StartsWith(Prefix, StringComparison.Ordinal) && MatchObjectDefinition.TryGetValue(thing, out var kind) ? (int)kind.Strength : 0;

    /// <summary>What so much light counts on the present land.</summary>
    public static int For(EventArea area, int light) => area.Current == EventLevelID.Undead ? light * OnLastOfNewcomer : light;
}
