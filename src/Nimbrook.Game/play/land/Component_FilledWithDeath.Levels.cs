namespace Nimbrook;

public sealed partial class Component_FilledWithDeath
{
    public static readonly UberDictionary<int, DeadLevel> DeadLevels = new("DeadLevels", "ComponentFilledWithDeath");
    public static readonly List<DeadLevel> LowToHighDeadLevels = [];

    public static void AddDeadLevel(int deadLevelValue, int deadHP, float deadSaturation, float deadBrightness, int revivalScore)
    {
        var level = new DeadLevel(deadLevelValue, deadHP, deadSaturation, deadBrightness, revivalScore);
        DeadLevels.Add(deadLevelValue, level);
        LowToHighDeadLevels.Add(level);
    }

    /// <summary>The row of this number or, when there is none, the nearest.</summary>
    static DeadLevel LevelOf(int number)
    {
        if (DeadLevels.TryGetValue(number, out var level)) return level;

        level = LowToHighDeadLevels.MinBy(known => Math.Abs(known.Level - number)) ?? throw new InvalidOperationException("the tiles' sheet has no dead land");
        Log.Error($"There is no dead land of level {number}; {level.Level} takes its place.");
        return level;
    }

    /// <summary>The less is left to heal, the more colour comes back.</summary>
    static DeadLevel LookFor(float hitPoints, DeadLevel otherwise)
    {
        for (int i = LowToHighDeadLevels.Count - 1; i >= 0; i--)
            if (LowToHighDeadLevels[i].HP < hitPoints) return LowToHighDeadLevels[i];
        return otherwise;
    }
}
