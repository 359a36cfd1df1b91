namespace Nimbrook;

public partial class Board
{
    /// <summary>Beside the nearest object of the same kind with room next to it, else near the point.</summary>
    public MetaCell? GetFarmTownEmptyMetaCellWithSameDef(MatchObjectDefinition def, Vector2 near, int cellRadius = -1)
    {
        if (!HasRoomOnCells(def)) return null;

        return FindBeside(ObjectsOnCells(other => ReferenceEquals(other, def)), def, near) ?? FindAt(def, near, cellRadius);
    }
}
