namespace Nimbrook;

/// <summary>What the player spent and bought so far.</summary>
public static class InnerMetrics
{
    public static int GemsSpent;
}
