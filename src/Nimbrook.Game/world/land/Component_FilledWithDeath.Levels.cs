/*
 * Keeps each dead level twice, by its number and in a list.
 */
namespace Nimbrook;

public sealed partial class Component_FilledWithDeath
{
    public static readonly UberDictionary<int, DeadLevel> DeadLevels = new("DeadLevels", "ComponentFilledWithDeath");
    /// <summary>
    /// Nothing sorts this: its order is that of the AddDeadLevel calls, so the lowest must be added
    /// first.
    /// </summary>
    public static readonly List<DeadLevel> LowToHighDeadLevels = [];

    public static void AddDeadLevel(int deadLevelValue, int deadHP, float deadSaturation, float deadBrightness, int revivalScore)
    {
        var level = new DeadLevel(deadLevelValue, deadHP, deadSaturation, deadBrightness, revivalScore);
        DeadLevels.Add(deadLevelValue, level);
        LowToHighDeadLevels.Add(level);
    }
}
