namespace CorvaneGames.Nimbrook;

/// <summary>What the player did during one stay, for diagnostics.</summary>
public sealed class LevelStats
{
    public int mergeCount, movesCount, orderCount, comboCount, coinsEarned, gemsEarned, stonesEarned, lifeEarned, noOfTilesHealedByHearts, noOfTilesHealedByAutomaticallyAtEnd;
}

public static class LevelUtils
{
    public static LevelStats Stats { get; private set; } = new();

    /// <summary>A new stay begins.</summary>
    public static void Reset() => Stats = new();
}
