namespace Nimbrook;

public partial class Monster
{
    /// <summary>One frame on the way to a burrow, or in it.</summary>
    void MonsterUpdate_SleepOrRelax(HomeEnterReasonID reason) => NotBuilt.Yet("sleep");

    /// <summary>Rested, and a little more than that.</summary>
    public void RefreshWorkCapacity(int bonusEnergy) => NotBuilt.Yet("sleep");
    public void SetMonsterLimitlessEnergy() => NotBuilt.Yet("sleep");

    /// <summary>The burrow hides it, or shows it again.</summary>
    public void SetActiveState(bool active) => NotBuilt.Yet("sleep");

    /// <summary>Called by the burrow that it has left.</summary>
    public void ExitedHome(bool setToWander, DrawnObject home) => NotBuilt.Yet("sleep");

    /// <summary>To be merged, or selected in the book.</summary>
    public void TryEjectFromHome() => NotBuilt.Yet("sleep");
}
