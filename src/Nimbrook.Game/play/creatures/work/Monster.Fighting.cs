namespace Nimbrook;

public partial class Monster
{
    void MonsterUpdate_Attack() => NotBuilt.Yet("fights");

    public void StopAttacking() => NotBuilt.Yet("fights");
    public bool CanAutonomouslyAttack(DrawnObject target) => NotBuilt.Yet("fights", false);
    public Task InitiatePlayerDirectedAttackOn(DrawnObject target) => NotBuilt.Yet("fights", Task.CompletedTask);

    /// <summary>One who is free.</summary>
    public static Task TrySendAttackerToTarget(DrawnObject target) => NotBuilt.Yet("fights", Task.CompletedTask);
    public static Task TrySendAllAttackersToTarget(Enemy enemy) => NotBuilt.Yet("fights", Task.CompletedTask);
}
