namespace Nimbrook;

/// <summary>Looped effects on things and at places of the world, each known by its template and by whom it belongs to.</summary>
public static partial class ParticleManager
{
    static readonly Dictionary<(string Template, string Owner), Node> AttachedParticles = [];

    /// <summary>Follows the thing until it is removed. A second one of the same kind is not made: the first is returned.</summary>
    public static Node? AddLoopedParticlesTo(string particlePrefab, DrawnObject target) =>
        target.m_localPositionAnimTarget is { } moved ? AddLoopedParticlesTo(particlePrefab, moved, target.DrawnObjectPosition, target.m_guidString) : null;

    /// <summary>Beside the target, so that it does not take part in its animation.</summary>
    public static Node? AddLoopedParticlesTo(string particlePrefab, Node target, Vector3 position, string uniqueObjectID) => Add(particlePrefab, uniqueObjectID, position, target.Parent);

    public static Node? AddLoopedParticlesAt(string particlePrefab, Vector3 position, string key) => Add(particlePrefab, key, position, null);

    static Node? Add(string template, string owner, Vector3 position, Node? parent)
    {
        if (AttachedParticles.TryGetValue((template, owner), out var known) && known) return known;
        if (PrefabDB.Find(template).Alive()?.Create(parent) is not { } effect) return null;

        effect.WorldPosition = position;
        return AttachedParticles[(template, owner)] = effect;
    }

    public static void RemoveLoopedParticlesFrom(string particlePrefab, DrawnObject fromTarget) => RemoveLoopedParticlesFrom(particlePrefab, fromTarget.m_guidString);

    public static void RemoveLoopedParticlesFrom(string particlePrefab, string key)
    {
        if (AttachedParticles.Remove((particlePrefab, key), out var effect)) effect.Alive()?.Destroy();
    }

    /// <summary>The effects themselves go with their scene.</summary>
    public static void SceneChangeCleanup() => AttachedParticles.Clear();
}
