namespace Nimbrook;

public enum DeathReasonID
{
    None, LifeTimedOut, HarvestedAway, MasterMatched, SlaveMatched, ReachedTarget, Tapped, Replaced, SoldOrTrashed,
    PurposeFulfilled, UnSummoned, CheatUsed, Sold, NoHPLeft, LootOrbExchange, Error, SourceCollected, DemonShip,
}

public partial class DrawnObject
{
    public static event Action<DrawnObject>? OnObjectDestroy;

    public DeathReasonID m_deathReason;

    /// <summary>Takes it off the board and out of all lists, within this call.</summary>
    public virtual void DestroyDrawnObject(DeathReasonID reason) => NotBuilt.Yet("objects");

    /// <summary>The same without telling anybody.</summary>
    public void DestroyDrawnObject_Immediate(DeathReasonID reason = DeathReasonID.None) => NotBuilt.Yet("objects");
}
