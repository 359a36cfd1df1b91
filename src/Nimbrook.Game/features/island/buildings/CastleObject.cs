namespace Nimbrook;

/// <summary>Grows to five stars by the pieces of its chain, and gives others and eggs in return.</summary>
public sealed partial class CastleObject : Workplace
{
    /// <summary>In the order in which they came: of those that take the same pieces the first one gets them.</summary>
    public static readonly List<CastleObject> CastleUp = [];

    public const int MostStars = 5;

    const int SecondsOfCollecting = 3, MoreForNextStar = 2;

    public int CurentLevel = 1, Exp;

    /// <summary>From when it can be collected.</summary>
    public TimeStamp DelayToCollectTimer { get; private set; } = TimeStamp.TimeZero;

    public bool IsUpLevel => CurentLevel < MostStars;
    public bool IsCollect => DelayToCollectTimer.Done;

    /// <summary>What the next star needs: more of the step below with each one. 0 for a castle without such a step.</summary>
    public int NextExp => (Definition?.ChainObj?.GetPreNotNullBegin(Definition)?.MKExp ?? 0) * (CurentLevel + MoreForNextStar);
    public float StarFillAmount => IsUpLevel && NextExp > 0 ? (float)Exp / NextExp : 0;

    protected override bool IsLongWork => false;
    protected override int WorkSeconds => SecondsOfCollecting;

    public PiecesMakingDefinition? GetPieceDefinition() => MadeAt(Definition, CurentLevel);
    public static PiecesMakingDefinition? MadeAt(MatchObjectDefinition? castle, int level) => PiecesMakingDefinition.TryGetDefinition($"{castle?.Template}{level}", out var row) ? row : null;

    /// <summary>The castle that grows by the thing, or null.</summary>
    public static CastleObject? CanFeedingCastleUp(DrawnObject? thing) =>
        thing is null or Workplace || thing.Definition is not { MKExp: > 0 } kind ? null : CastleUp.Find(castle => kind.HasChain && castle.Definition!.EnglishChainName == kind.EnglishChainName);

    public override bool CanTake(DrawnObject piece) =>
        !Dead && !InFog && IsUpLevel && NextExp > 0 && (CanFeedingCastleUp(piece) == this || piece is { Definition.MKExp: > 0 } and not Workplace && piece.HasCategory(CategoryID.allcastle));

    /// <summary>What the fifth star doesn't need is dropped.</summary>
    protected override int TakePiece(MatchObjectDefinition kind)
    {
        for (Exp += kind.MKExp; IsUpLevel && Exp >= NextExp; CurentLevel++) Exp -= NextExp;
        if (IsUpLevel) return kind.MKExp;

        int dropped = Exp;
        Exp = 0;
        return kind.MKExp - dropped;
    }

    protected override void PieceArrived(int counted)
    {
        AudioPlayer.PlaySound("firefly_fall");
        BrevinTween.PunchScale(this, "Piece");
        AttachParticles("ParticleSystem_DemonIsland_CastleGlow", InFrontOfIt);
        FloatingText.CreateCastleExpUpAtLocation(PositionTopCenter, counted);
        if (CurentLevel == celebrated) return;

        celebrated = CurentLevel;
        UIPanel_CastleNewLevel.Open(this);
    }

    public override void TappedObjectAction()
    {
        if (WorkEnd is not null) return;
        if (IsCollect && GetPieceDefinition() is { Price: not null })
        {
            Component_CastleCollect.ShowOver(this);
            return;
        }
        if (Selected) Deselect();
        UIPanel_Castle.Open(this);
    }

    public override string NextWork => WorkEnd is null && !HasCustomLoot && IsCollect && GetPieceDefinition() is { Price: not null } ? "Shore/Collect" : "";
    public override void DoNextWork() => ClickToCollect();

    public void ClickToCollect()
    {
        if (IsCollect && GetPieceDefinition() is { Price: { } price }) TryWork(price, SecondsOfCollecting, () => LocalDB.UpdateIslandEnergySpendInOneDay(IslandEnergySpendTo.Castle, price.num));
    }

    /// <summary>What it made lies in it until a tap lets it out.</summary>
    protected override void WorkDone()
    {
        if (GetPieceDefinition() is not { } row) return;

        CustomLootBundle.AddPrefabLoots(row.CollectDrop(Definition!));
        RestFor(row.Delay);
        GameActionHandler.RegisterAction(GameActionTypeID.IslandUseMonument, this);
        Globals.CreateFromPrefabAt(PrefabDB.Find("ParticleSystem_DemonIsland_MiningCollect"), DrawnObjectPosition with { Z = Z - 0.5f });
        BrevinTween.PunchScale(this, "Burst");
        this.UpdateShowLoot();
    }

    /// <summary>For gems it can be collected at once. False when the player has too few.</summary>
    public bool SkipTimeToCollect() => Trade.Pay(CurrencyID.Premium, UIUtils.GetSkipTimeCrystal(DelayToCollectTimer), GemSpendTo.IslandBuild, () => RestFor(0));

    void RestFor(int seconds)
    {
        DelayToCollectTimer = new(seconds);
        DemonIslandManager.Instance.UpdateCastleTime(Definition!.PrefabName, TimeC.Cn.Now.AddSeconds(seconds));
    }

    /// <summary>It wakes when it can be collected again.</summary>
    public override bool HasActiveTimers() => !IsCollect || base.HasActiveTimers();

    protected override void Joined()
    {
        base.Joined();
        CastleUp.Add(this);
        celebrated = CurentLevel;
        if (!LoadedFromSave) RestFor(0);
    }

    protected override void Leaving(DeathReasonID reason, bool tellOthers)
    {
        base.Leaving(reason, tellOthers);
        CastleUp.Remove(this);
        HideSigns();
    }

    public override void SaveInto(SaveData_DrawnObject record)
    {
        record.m_object_type = DrawnObjectTypeID.Castle;
        record.m_castleData = new() { m_curentLevel = CurentLevel, m_exp = Exp, m_delayToCollectTime = DelayToCollectTimer.GetTime(), m_collectTime = WorkEnd?.GetTime() ?? 0 };
    }

    public override void ReadFrom(SaveData_DrawnObject record)
    {
        if (record.m_castleData is not { } data) return;

        (CurentLevel, Exp) = (Math.Clamp(data.m_curentLevel, 1, MostStars), data.m_exp);
        DelayToCollectTimer = new(data.m_delayToCollectTime, longest: GetPieceDefinition()?.Delay ?? 0);
        TakeWorkEnd(data.m_collectTime);
    }
}
