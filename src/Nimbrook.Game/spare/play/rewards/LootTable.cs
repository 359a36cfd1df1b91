namespace Nimbrook;

public partial class LootTable
{
    public bool IsSingetonLoot => !IsTable(name);

    /// <summary>One thing, which does not lie anywhere yet. Null when the board has no room for it.</summary>
    public Task<DrawnObject?> TryDrop_CheckFreeCells() =>
        MatchObjectDefinition.TryGetValue(DropPrefab(), out var kind) && !Board.Instance.BoardTooFullFor(kind) ? kind.CreateInstance() : Task.FromResult<DrawnObject?>(null);
}
