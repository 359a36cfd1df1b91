namespace Nimbrook;

// Castles and their sites take pieces. One belongs to them from the step in which it leaves the land, whatever is still seen of its way.
public abstract partial class Workplace
{
    const float SecondsOfFlight = 0.5f, SizeAtEnd = 0.35f, SecondsOfSwelling = 0.12f, Swollen = 1.25f;

    const float Stretched = 1.06f, SecondsToStretch = 0.4f;
    const string Longing = "Longing";

    public override void TouchScale() => Tween.Scale(Node, m_restingScale * new Vector3(1, Stretched, 1), SecondsToStretch).With(Ease.InOutQuad, Repeat.PingPong).Named(Longing);
    public override void TouchStop()
    {
        Tween.Stop(Node, Longing);
        Tween.Scale(Node, m_restingScale, SecondsToStretch).With(Ease.InOutQuad);
    }

    /// <summary>Magic craftsmen help where they can; all else is a piece.</summary>
    protected override bool Wants(DrawnObject one) => one is WorkerObject craftsman ? craftsman.IsCanWorker && IsCanBuild : CanTake(one);
    protected override bool TakeIn(DrawnObject one) => one is WorkerObject craftsman ? VeryFastBuildByWorkerObject(craftsman) : CollectSource(one);

    public virtual bool CanTake(DrawnObject piece) => false;

    /// <summary>False when it stays where it is.</summary>
    public bool CollectSource(DrawnObject piece)
    {
        if (!CanTake(piece)) return false;

        var kind = piece.Definition!;
        var from = piece.Position3D;
        if (piece.Selected) piece.Deselect();
        if (piece) piece.DestroyDrawnObject(DeathReasonID.SourceCollected);
        int counted = TakePiece(kind);
        Game.Instance.SaveLevelOrCamp(0, force: false);
        ShowFlight(kind, from, counted);
        return true;
    }

    /// <summary>Says how much of it has counted.</summary>
    protected virtual int TakePiece(MatchObjectDefinition kind) => 0;

    /// <summary>It is seen inside.</summary>
    protected virtual void PieceArrived(int counted) { }

    /// <summary>Where pieces are seen to go.</summary>
    protected virtual Vector3 PlaceOfPieces => DrawnObjectPosition;

    void ShowFlight(MatchObjectDefinition kind, Vector3 from, int counted)
    {
        AudioPlayer.PlaySound("object_release");
        if (CreateIcon_ForInWorld(kind.PrefabName).Result.Alive()?.m_root is not { } likeness)
        {
            PieceArrived(counted);
            return;
        }

        Globals.SetSortingLayerOnAll(likeness, "FloatingText", SortOrderTransferTypeID.CollapseToZ);
        likeness.WorldPosition = from;
        Tween.Scale(likeness, new(Swollen, Swollen, 1), SecondsOfSwelling).With(Ease.OutQuad)
            .Then(() => Tween.Scale(likeness, new(SizeAtEnd, SizeAtEnd, 1), SecondsOfFlight).With(Ease.InQuad));
        Tween.Move(likeness, PlaceOfPieces with { Z = from.Z }, SecondsOfFlight, world: true).After(SecondsOfSwelling).With(Ease.InOutQuad).Then(() =>
        {
            likeness.Destroy();
            if (this) PieceArrived(counted);
        });
    }
}
