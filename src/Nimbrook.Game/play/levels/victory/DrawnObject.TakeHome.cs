namespace Nimbrook;

// What of a level's board can come home.
public partial class DrawnObject
{
    public bool CanBringHome => Definition is { CanTakeHome: true } && MatchState is not (MatchStateID.Dying or MatchStateID.Death or MatchStateID.Icon or MatchStateID.DrawOnly);

    /// <summary>One of each kind, creatures first, then what was worth the most points.</summary>
    public static List<DrawnObject> GetCanBringHomeList() =>
        [.. GetAllDrawnObjects().Where(static thing => thing.CanBringHome).DistinctBy(static thing => thing.Definition)
            .OrderByDescending(static thing => thing.IsAMonster).ThenByDescending(static thing => thing.Definition!.CreationScore)];
}
