namespace Nimbrook;

// Pieces are dropped on the castle or the building site that needs them.
public partial class DrawnObject
{
    /// <summary>What lies there and has a use for it.</summary>
    protected virtual Workplace? TakerAt(MetaCell target) => Game.InDemonIsland ? target.GetOccupants()?.Find(one => one is Workplace place && place.CanTake(this)) as Workplace : null;

    /// <summary>False when it stays with the player.</summary>
    protected virtual bool TryBeTakenIn(MetaCell target) => TakerAt(target).Alive()?.CollectSource(this) == true;

    /// <summary>Held over what would take it, it lets it shine.</summary>
    void ShowTakerAt(MetaCell target)
    {
        if (TakerAt(target).Alive() is not { } taker) DropSign.Hide();
        else if (!DropSign.IsFor(taker)) DropSign.Show(taker, null);
    }

    void EndShowingTakers()
    {
        DropSign.Hide();
        CastleObject.CanFeedingCastleUp(this).Alive()?.TouchStop();
    }
}
