namespace Nimbrook;

/// <summary>Looped effects on things and at places of the world, each known by its template and by whom it belongs to.</summary>
public static class ParticleManager
{
    static readonly Dictionary<(string Template, string Owner), Node> running = [];

    /// <summary>Follows the thing until it is removed. A second one of the same kind is not made.</summary>
    public static void AddLoopedParticlesTo(string particlePrefab, DrawnObject target) =>
        Add(particlePrefab, target.m_guid.ToString(), target.DrawnObjectPosition, target.m_root);

    public static void AddLoopedParticlesAt(string particlePrefab, Vector3 position, string key) => Add(particlePrefab, key, position, null);

    public static void RemoveLoopedParticlesFrom(string particlePrefab, DrawnObject fromTarget) => RemoveLoopedParticlesFrom(particlePrefab, fromTarget.m_guid.ToString());

    public static void RemoveLoopedParticlesFrom(string particlePrefab, string key)
    {
        if (running.Remove((particlePrefab, key), out var effect)) effect.Alive()?.Destroy();
    }

    /// <summary>The effects themselves go with their scene.</summary>
    public static void SceneChangeCleanup() => running.Clear();

    static void Add(string template, string owner, Vector3 position, Node? parent)
    {
        if (running.TryGetValue((template, owner), out var known) && known) return;
        if (PrefabDB.Find(template).Alive()?.Create(parent) is not { } effect) return;

        effect.WorldPosition = position;
        running[(template, owner)] = effect;
    }
}
