namespace Nimbrook;

// Small questions about the game.
public sealed partial class Globals
{
    /// <summary>Null without a name.</summary>
    public static LootTable? TryGetLoot(string? lootName) => string.IsNullOrEmpty(lootName) ? null : LootTable.GetLoot_CreateIfNecessary(lootName);

    public static void RemoveAllParticleSystemsFrom(Node obj)
    {
        var particles = new List<Particles>();
        obj.AllBelow(particles, hidden: true);
        foreach (var one in particles) one.Node.Destroy();
    }
}
