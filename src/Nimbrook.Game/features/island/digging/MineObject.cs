namespace Nimbrook;

/// <summary>
/// Gives pieces for each dig until it is exhausted. Then a craftsman digs it anew, which takes its time; after some rounds it becomes the
/// next mine.
/// </summary>
public sealed partial class MineObject : Workplace
{
    public enum MineStateID { Idle, Collected, Building }

    const int SecondsOfDig = 3;

    public int LoopIndex;                               // rounds that are over
    public int SizeIndex;                               // digs in this round

    public MineStateID m_mineState { get; private set; }

    PiecesMineDefinition? Row => PiecesMineDefinition.Of(Definition);

    public int StarCount => Definition?.ItemLevel ?? 0;
    public float StarFillAmount => Row is { Loop: > 0 } row ? (float)LoopIndex / row.Loop : 0;
    public bool HasNext => Row is { Loop: > 0 } && Definition!.DelayFinishTo != "";
    public int MineEnergyCost => Row?.Price?.num ?? 0;

    /// <summary>All digs of this round are done.</summary>
    public bool CanLoop => Row is { } row && SizeIndex >= row.Size;

    /// <summary>Exhausted, and its last pieces are out.</summary>
    public bool IsWaiting => CanLoop && !HasCustomLoot && WorkEnd is null;

    public override bool IsCanBuild => !Dead && (IsWaiting || m_mineState == MineStateID.Building);

    protected override bool IsLongWork => m_mineState == MineStateID.Building;
    protected override int WorkSeconds => m_mineState == MineStateID.Building || IsWaiting ? SecondsOfRebuilding : SecondsOfDig;

    /// <summary>The last round takes longer: it becomes another mine.</summary>
    int SecondsOfRebuilding => Row is not { } row ? 0 : row.Delay + (LoopIndex + 1 >= row.Loop ? (int)Definition!.Delay : 0);

    public override void TappedObjectAction()
    {
        if (WorkEnd is not null) LookAtWork();
        else if (IsWaiting) Component_BuildDelaySend.ShowOver(this, SendCraftsman);
        else if (Row != null) Component_MineCollect.ShowOver(this);
    }

    public override string GetDescriptionForInfoBar() => IsWaiting ? LanguageManager.GetText("UI/DemonIsland/LoadingTips/Desc_06") : base.GetDescriptionForInfoBar();

    public override string NextWork => WorkEnd is not null || HasCustomLoot || Row == null ? "" : IsWaiting ? "Shore/Send" : "Shore/Dig";
    public override void DoNextWork()
    {
        if (IsWaiting) SendCraftsman();
        else ClickToCollect();
    }

    /// <summary>One dig.</summary>
    public void ClickToCollect()
    {
        if (Row is not { } row || CanLoop) return;

        bool isLesson = UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DemonIsland_Mine), isPresent = UI_TutorManager.Instance.HasPresent(TutorStep.Tip_DemonIsland_Mine);
        bool isBegun = TryWork(isPresent ? null : row.Price, SecondsOfDig, () =>
        {
            m_mineState = MineStateID.Collected;
            UI_TutorManager.Instance.TakePresent(TutorStep.Tip_DemonIsland_Mine);
            if (!isPresent) LocalDB.UpdateIslandEnergySpendInOneDay(IslandEnergySpendTo.Mine, MineEnergyCost);
        });
        if (isBegun && isLesson) QmAnalyticsHelper.FirebaseTrackEvent("demonisland_step11_collect_mine");
        if (isBegun) Lessons.Deed(TutorStep.Tip_DemonIsland_Mine);
    }

    /// <summary>To dig it anew.</summary>
    public void SendCraftsman()
    {
        if (IsWaiting) TryWork(null, SecondsOfRebuilding, () => m_mineState = MineStateID.Building);
    }

    protected override void HelpBegan() => m_mineState = MineStateID.Building;

    protected override void WorkDone()
    {
        bool wasBuilt = m_mineState == MineStateID.Building;
        m_mineState = MineStateID.Idle;
        if (wasBuilt) BeginNextRound();
        else TakeOutPieces();
    }

    void TakeOutPieces()
    {
        SizeIndex++;
        CustomLootBundle.AddPrefabLoots(Row?.CollectStepPiecesRewards(this) ?? []);
        GameActionHandler.RegisterAction(GameActionTypeID.IslandUseMine, this);
        IslandBattlePassSystem.CategoryBasedGoalAction(GameActionTypeID.IslandDig, this);
        Globals.CreateFromPrefabAt(PrefabDB.Find("ParticleSystem_DemonIsland_MiningCollect"), DrawnObjectPosition with { Z = Z - 0.5f });
        BrevinTween.PunchScale(this, "Burst");
        this.UpdateShowLoot();
    }

    /// <summary>Full again or, after its last round, the next mine. One that cannot become that goes on as it is.</summary>
    void BeginNextRound()
    {
        SizeIndex = 0;
        Workplace now = this;
        if (Row is { Loop: > 0 } row)
        {
            LoopIndex++;
            if (LoopIndex >= row.Loop && Definition!.DelayFinishTo != "" && ReplaceWithNext() is { } next) now = next;
        }
        IslandBattlePassSystem.CategoryBasedGoalAction(GameActionTypeID.IslandBuild, now);
        if (now == this) ShowRebuilt();
    }

    Workplace? ReplaceWithNext() => DestroyAndReplaceWith(Definition!.DelayFinishTo).Result as Workplace;

    public override void SaveInto(SaveData_DrawnObject record)
    {
        record.m_object_type = DrawnObjectTypeID.Mine;
        ulong end = WorkEnd?.GetTime() ?? 0;
        bool isBuilding = m_mineState == MineStateID.Building;
        record.m_mineData = new()
        {
            m_loopIndex = LoopIndex,
            m_sizeIndex = SizeIndex,
            m_delayToUpdateTimer = isBuilding ? end : 0,
            m_collectTime = isBuilding ? 0 : end,
            m_isUseWorker = Worker.GetWorkerByTagret(this) != null,
        };
    }

    public override void ReadFrom(SaveData_DrawnObject record)
    {
        if (record.m_mineData is not { } data) return;

        (LoopIndex, SizeIndex) = (data.m_loopIndex, data.m_sizeIndex);
        m_mineState = data.m_delayToUpdateTimer > 0 ? MineStateID.Building : data.m_collectTime > 0 ? MineStateID.Collected : MineStateID.Idle;
        TakeWorkEnd(Math.Max(data.m_delayToUpdateTimer, data.m_collectTime));
    }
}
