namespace Nimbrook;

/// <summary>How the player sees that he was given something.</summary>
public sealed record RewardShow
{
    public static readonly RewardShow Usual = new();

    /// <summary>Nobody says what it is.</summary>
    public static readonly RewardShow Quiet = new() { Tells = false };

    /// <summary>Whoever gives it shows it himself.</summary>
    public static readonly RewardShow Nothing = new() { Tells = false, Flies = false };

    public bool Tells { get; init; } = true;
    public bool Flies { get; init; } = true;

    /// <summary>Where things begin to fly; otherwise where the panel in front says.</summary>
    public Node? ThingsFrom { get; init; }

    /// <summary>Gems fly from there to the wallet.</summary>
    public Node? GemsFrom { get; init; }

    /// <summary>Things lie in a golden ball, like those that were paid for.</summary>
    public bool IsGolden { get; init; }
}
