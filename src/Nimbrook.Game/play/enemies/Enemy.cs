namespace Nimbrook;

public enum EnemyStateID { Idle, Spawning, DropItem, Wander, KillTile, StealSomething, BreakSomething }

/// <summary>A hushling: turns living land grey and shoots at things.</summary>
public sealed partial class Enemy : Being
{
    public static readonly List<Enemy> Enemies = [];

    public Node? m_EyesEvil;                            // shown while it means harm
    public EnemyStateID EnemyState;
    public Timer m_spawnTimer = new(4, 10);             // after it came out of a cave

    /// <summary>Right after a cave has made it.</summary>
    public void SpawnInit() => NotBuilt.Yet("enemies");

    /// <summary>The weakest that can be hurt.</summary>
    public static Enemy? GetEnemyWithLeastLife() => NotBuilt.Yet<Enemy?>("enemies", null);
    public static int GetNumLivingEnemies() => Enemies.Count;
}
