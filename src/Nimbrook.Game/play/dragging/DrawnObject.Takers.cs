namespace Nimbrook;

// On the Far Shore some things take in what is dropped on them.
public partial class DrawnObject
{
    List<DrawnObject>? takers;

    /// <summary>It has a use for the other one.</summary>
    protected virtual bool Wants(DrawnObject one) => false;

    /// <summary>False when that stays with the player.</summary>
    protected virtual bool TakeIn(DrawnObject one) => false;

    /// <summary>The player holds something for it, or no longer.</summary>
    public virtual void TouchScale() { }
    public virtual void TouchStop() { }

    /// <summary>While it is in the player's hand.</summary>
    internal bool IsWantedBy(DrawnObject one) => takers?.Contains(one) == true;

    DrawnObject? TakerAt(MetaCell target) => Game.InDemonIsland ? target.GetOccupants()?.Find(one => one.Wants(this)) : null;

    bool TryBeTakenIn(MetaCell target) => TakerAt(target).Alive() is { } taker && taker.TakeIn(this);

    /// <summary>While it is in the player's hand, all stretch out for it that want it.</summary>
    void ShowTakers()
    {
        takers = GetAllDrawnObjects().FindAll(one => one.Wants(this));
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
