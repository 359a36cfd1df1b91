namespace Nimbrook;

/// <summary>Hands out rewards that are written in texts.</summary>
public static partial class RewardItemSystem
{
    /// <summary>One reward of such a text.</summary>
    public sealed record RewardID(string name, int count, string type = "Item");
}
