namespace Nimbrook;

/// <summary>
/// A panel beside the land, onto which things are dragged. While one is open the land rests: creatures stand still, nothing merges but what comes off it,
/// and only what may come aboard can be touched.
/// </summary>
public interface IDeck
{
    /// <summary>At most one. The panel puts itself here, and takes itself away however it goes.</summary>
    static IDeck? Open { get; set; }

    /// <summary>Nothing else lies over it, so the land beside it can be reached.</summary>
    static bool IsInFront => Open != null && Open == UIManager.Instance.GetLastShowingUI() as IDeck;

    /// <summary>Where the thing in the hand lay.</summary>
    MetaCell? CameFrom { get; }

    /// <summary>What was put back on the land last.</summary>
    DrawnObject? Unloaded { get; }

    bool MayCome(MatchObjectDefinition? kind);

    /// <summary>Each frame in which something from the land is in the hand. True when it hovers over the deck.</summary>
    bool Follow(DrawnObject thing);

    /// <summary>It was let go. True when it has come aboard.</summary>
    bool TryTake(DrawnObject thing);
}
