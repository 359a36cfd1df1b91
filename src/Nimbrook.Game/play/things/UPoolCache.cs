namespace Nimbrook;

/// <summary>The pool of the board's cells.</summary>
public sealed partial class UPoolCache : SingletonClass<UPoolCache>
{
    const int CellsAtOnce = 2, MostCells = 500;

    /// <summary>Where things wait, below all that a camera shows.</summary>
    public static readonly Vector3 UnLookPosition = new(0, -1000, 0);

    public readonly Node rootContainer = new("PoolCache") { OutlivesScenes = true };
    CacheObjList<Cell>? cells;

    public Task<Cell?> PopCell(string prefabName) => (cells ??= new(CellsAtOnce, MostCells)).PopGo(prefabName);
    internal Cell? TakeCell(string prefabName) => PopCell(prefabName) is { IsCompletedSuccessfully: true, Result: var cell } ? cell : null;
}
