namespace Nimbrook;

// Pieces are dropped on the castle or the building site that needs them, magic craftsmen where they can help.
public partial class DrawnObject
{
    List<Workplace>? takers;

    /// <summary>The place has a use for it.</summary>
    protected virtual bool IsWantedBy(Workplace place) => place.CanTake(this);

    Workplace? TakerAt(MetaCell target) => Game.InDemonIsland ? target.GetOccupants()?.Find(one => one is Workplace place && IsWantedBy(place)) as Workplace : null;

    /// <summary>False when it stays with the player.</summary>
    bool TryBeTakenIn(MetaCell target) => TakerAt(target).Alive() is { } taker && GoInto(taker);

    protected virtual bool GoInto(Workplace taker) => taker.CollectSource(this);

    /// <summary>While it is in the player's hand, all stretch out for it that want it.</summary>
    void ShowTakers()
    {
        takers = [.. GetAllDrawnObjects().OfType<Workplace>().Where(IsWantedBy)];
        foreach (var taker in takers) taker.TouchScale();
    }

    /// <summary>Held over one, it lets that shine.</summary>
    void ShowTakerAt(MetaCell target)
    {
        if (TakerAt(target).Alive() is not { } taker) DropSign.Hide();
        else if (!DropSign.IsFor(taker)) DropSign.Show(taker, null);
    }

    void EndShowingTakers()
    {
        DropSign.Hide();
        foreach (var taker in takers ?? []) taker.Alive()?.TouchStop();
        takers = null;
    }
}
