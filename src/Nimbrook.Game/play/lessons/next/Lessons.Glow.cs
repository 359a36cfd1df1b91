namespace Nimbrook;

// Whoever asks how the camp can glow more is answered on the land itself.
public static partial class Lessons
{
    const int Hops = 3;
    const float SecondsBetweenHops = 0.55f;

    /// <summary>The view goes to eggs or brooklings that can be merged, else to a nest that still has eggs, and they hop. False when there are none.</summary>
    public static bool ShowWhatGlows()
    {
        List<DrawnObject>? found = null;
        foreach (var (kind, all) in DrawnObject.DrawnObjectLists)
            if (kind is { MatchRecipe: not null } && (kind.IsEgg || kind.HasCategory(CategoryID.Dragons)) && all.FindAll(static one => one.AvailableForGeneralUse) is { Count: > DrawnObject.EnoughPartners } ready
                && (found == null || kind.IsEgg && !found[0].Definition!.IsEgg)) found = ready;
        found ??= Tools.GetDrawnObjectsByCategoryID(CategoryID.Nests, OwnedOnly: true)?.FindAll(static nest => nest is { AvailableForGeneralUse: true, OnTapRequiresPayment: false } && nest.HasTapsAvailable());
        if (found is null or { Count: 0 }) return false;

        var middle = found.Aggregate(Vector2.Zero, static (sum, one) => sum + one.Position2D) / found.Count;
        var nearest = found.OrderBy(one => Vector2.DistanceSquared(one.Position2D, middle)).First();
        CameraManager.Instance.SwoopTo(nearest.Position2D);
        for (int hop = 0; hop < Hops; hop++)
            Globals.Instance.WaitThenDo((hop + 1) * SecondsBetweenHops, () => found.ForEach(static one => { if (one) ObjectAnim.PlaySpawnedSomething(one); }), abortIfSceneChanges: true);
        return true;
    }
}
