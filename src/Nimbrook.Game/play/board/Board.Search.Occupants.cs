namespace Nimbrook;

// Where things of a kind lie: creatures carry others to them.
public sealed partial class Board
{
    public List<MetaCell> GetMetaCellsWithOccupantOfType(MatchObjectDefinition defToMatch, bool allowDeadCells) =>
        PlacesOf(def => ReferenceEquals(def, defToMatch), allowDeadCells);

    /// <summary>Only those nearest in the chain to the given position; all when it is below 0.</summary>
    public List<MetaCell> GetMetaCellsWithOccupantOfSameChainAs(string chain, int chainIndexToBiasToward, bool allowDeadCells)
    {
        var places = PlacesOf(def => def.HasChain && def.EnglishChainName == chain, allowDeadCells);
        if (chainIndexToBiasToward < 0 || places.Count == 0) return places;

        int Distance(MetaCell place) => Math.Abs(place.Anchor.Occupant!.Definition!.ChainPosition - chainIndexToBiasToward);
        int nearest = places.Min(Distance);
        return places.FindAll(place => Distance(place) == nearest);
    }

    List<MetaCell> PlacesOf(Predicate<MatchObjectDefinition> isWanted, bool allowDeadCells)
    {
        var places = new List<MetaCell>();
        foreach (var cell in allowDeadCells ? LivingCells.Concat(DeadCells) : LivingCells)
            if (cell.Occupant is { Definition: { } def, m_metaCell: { } place } && place.Anchor == cell && isWanted(def)) places.Add(place);
        return places;
    }
}
