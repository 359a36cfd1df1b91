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
    public virtual void DestroyDrawnObject(DeathReasonID reason) => Leave(reason, tellOthers: isInitialized);

    /// <summary>The same without telling anybody.</summary>
    public void DestroyDrawnObject_Immediate(DeathReasonID reason = DeathReasonID.None) => Leave(reason, tellOthers: false);

    /// <summary>Whoever destroyed its node without a word: the board does not keep what is gone.</summary>
    protected override void OnDestroyed()
    {
        bool boardGoes = Game.IsChangingScenes || Node.Scene is not { } scene || !Scene.All.Contains(scene);
        if (listedAs == null || _matchState == MatchStateID.Death || boardGoes) return;

        Log.Error($"{this} was destroyed, but never left the board");
        Leave(DeathReasonID.Error, tellOthers: false);
    }

    /// <summary>Still on the board, and in all lists.</summary>
    protected virtual void Leaving(DeathReasonID reason, bool tellOthers) => ReduceDragonPower();

    /// <summary>Should the claim fail that takes it, it lies there again.</summary>
    void KeepForFailure()
    {
        if (listedAs == null || !ShouldSaveToLevelFile()) return;

        var record = GetSaveDataObject();
        OfferClaim.OnFailure(() => LoadFromSave_Entity(record).Forget());
    }

    void Leave(DeathReasonID reason, bool tellOthers)
    {
        if (_matchState == MatchStateID.Death) return;

        if (OfferClaim.ChangesLand) KeepForFailure();
        m_deathReason = reason;
        Leaving(reason, tellOthers);
        if (tellOthers) OnObjectDestroy?.Invoke(this);
        if (tellOthers && listedAs != null) CustomCalls.OnDestroyed(this, reason);
        _matchState = MatchStateID.Death;
        VacateMetaCell();
        ClearMatchPartners();
        MatchChain?.Leave(this);
        RemoveHighlight();
        RemoveFromCategoryLists();
        if (m_root) m_root!.Destroy();
    }
}
