/*
 * Adds looped particles at a target's own position, and removes those of one template from all
 * their owners.
 */
namespace Nimbrook;

public static partial class ParticleManager
{
    public static Node? AddLoopedParticlesTo(string particlePrefab, Node target, string uniqueObjectID) => AddLoopedParticlesTo(particlePrefab, target, target.WorldPosition, uniqueObjectID);

    /// <summary>All of this kind, wherever they are.</summary>
    public static void RemoveLoopedParticlesFrom(string particlePrefab)
    {
        // Walks a copy of the keys, since removing an entry during the loop would disturb a walk
        // over the dictionary itself.
        foreach (var (template, owner) in AttachedParticles.Keys.ToList())
            if (template == particlePrefab) RemoveLoopedParticlesFrom(template, owner);
    }
}
