namespace Nimbrook;

public partial class LevelData
{
    /// <summary>How hushed its place is: fully before the first win, not at all once it was won with every star.</summary>
    public int GetMapLocationDeadLevel()
    {
        int hushed = Component_FilledWithDeath.DeadLevels.Count, parts = MaxStars + 1;
        return MaxStars < 1 ? EverCompleted ? 0 : hushed : hushed * (parts - MaxStarsAchieved - (EverCompleted ? 1 : 0)) / parts;
    }
}
