namespace Nimbrook;

/// <summary>The pools of the board: its cells, and the sparks that heal land.</summary>
public sealed class UPoolCache : SingletonClass<UPoolCache>
{
    const int CellsAtOnce = 2, MostCells = 500, SparksAtOnce = 1, MostSparks = 20;

    /// <summary>Where things wait, below all that a camera shows.</summary>
    public static readonly Vector3 UnLookPosition = new(0, -1000, 0);

    public readonly Node rootContainer = new("PoolCache") { OutlivesScenes = true };
    CacheObjList<Cell>? cells;
    CacheObjList<DrawnObject>? lifeParticles;

    public Task<Cell?> PopCell(string prefabName) => (cells ??= new(CellsAtOnce, MostCells)).PopGo(prefabName);
    internal Cell? TakeCell(string prefabName) => PopCell(prefabName) is { IsCompletedSuccessfully: true, Result: var cell } ? cell : null;
    public Task<DrawnObject?> PopLifeParticle(string prefabName) => (lifeParticles ??= new(SparksAtOnce, MostSparks, "Life_Particles")).PopGo(prefabName);

    public void PushLifeParticle(DrawnObject obj)
    {
        if (obj.Definition != null && lifeParticles?.Recycle(obj.Definition.PrefabName, obj) == true) return;
        obj.m_root.DestroySelf();
    }

    public void SceneChangeCleanup()
    {
        cells?.RecycleAll();
        lifeParticles?.RecycleAll();
    }
}
