namespace Nimbrook;

/// <summary>A building site: a craftsman and some time make a building of it. That of a castle collects four pieces first.</summary>
public sealed partial class BuildObject : Workplace
{
    /// <summary>In the order in which they came: of those that take the same pieces the first one gets them.</summary>
    public static readonly List<BuildObject> Builds = [];

    public const int PiecesOfCastle = 4;

    const float SecondsUntilPanel = 1.6f;               // the castle has grown until then

    public int CurentSourceCount;                       // also those on their way
    int flying;

    /// <summary>What it becomes.</summary>
    public MatchObjectDefinition? DelayFinish => MatchObjectDefinition.GetDefinition(Definition?.DelayFinishTo);

    /// <summary>What it collects: the last step before the castle. Null for all other sites.</summary>
    public MatchObjectDefinition? SourceDefinition => DelayFinish is { Template: "MK_A" } castle ? castle.ChainObj?.GetPreNotNullBegin(castle) : null;

    public int LandedSources => CurentSourceCount - flying;
    public bool IsCollectComplete => CurentSourceCount >= PiecesOfCastle || SourceDefinition == null;
    public bool IsCanSourceCollect => !Dead && !InFog && !IsCollectComplete;

    public override bool IsCanBuild => Definition is { IsBuild: true } && !Dead && !InFog && IsCollectComplete && flying == 0;
    public override bool CanStop => true;

    protected override int WorkSeconds => (int)(Definition?.Delay ?? 0);
    protected override bool IsLongWork => true;

    /// <summary>While pieces are on their way it stays where it is.</summary>
    protected override bool IsAway => flying > 0;

    /// <summary>The site for such things, or null. One that takes them now comes first.</summary>
    public static BuildObject? TryCollectSource(string prefabName) => Builds.Where(site => site.SourceDefinition?.PrefabName == prefabName).MaxBy(static site => site.IsCanSourceCollect);

    public override bool CanTake(DrawnObject piece) => IsCanSourceCollect && piece.Definition == SourceDefinition;

    protected override int TakePiece(MatchObjectDefinition kind)
    {
        CurentSourceCount++;
        flying++;
        return 1;
    }

    protected override void PieceArrived(int counted)
    {
        flying--;
        WakeUp();
        AudioPlayer.PlaySound("worker_build");
        BrevinTween.PunchScale(this, "Piece");
        if (IsCanBuild) AskForCraftsman();
    }

    public override void TappedObjectAction()
    {
        if (WorkEnd is not null) LookAtWork();
        else if (IsCanBuild) AskForCraftsman();
        else if (!IsCollectComplete)
        {
            if (Selected) Deselect();
            UIPanel_Tip_CreatCastle.Open(Definition!);
        }
    }

    void AskForCraftsman() => Component_BuildDelaySend.ShowOver(this, SendCraftsman);

    /// <summary>What it waits for, while nobody works here.</summary>
    public override string GetDescriptionForInfoBar() =>
        WorkEnd is not null ? base.GetDescriptionForInfoBar() : LanguageManager.GetText(IsCollectComplete ? "Info/From/Site" : "Shore/BringFour");

    public override string NextWork => WorkEnd is null && IsCanBuild ? "Shore/Send" : "";
    public override void DoNextWork() => SendCraftsman();

    void SendCraftsman()
    {
        if (!IsCanBuild || !TryWork(null, WorkSeconds, static () => { })) return;

        AudioPlayer.PlaySound("worker_build");
        Lessons.Deed(TutorStep.Tip_DemonIsland_Build);
    }

    /// <summary>A castle brings gems: they are saved with it, or it waits.</summary>
    protected override bool CanBeDone => base.CanBeDone && (DelayFinish?.HasCategory(CategoryID.castle) != true || !QmSaveLoad.BlockSave(true));

    /// <summary>The building stands in its place. A castle brings its reward in the same step. What cannot stand there leaves the site as it is.</summary>
    protected override void WorkDone()
    {
        DrawnObject? made = null;
        if (DelayFinish is not { } result) return;
        if (!result.HasCategory(CategoryID.castle)) made = DestroyAndReplaceWith(result.PrefabName).Result;
        else if (!OfferClaim.Run(() =>
        {
            made = DestroyAndReplaceWith(result.PrefabName).Result;
            if (made && DemonIslandManager.Instance.GetCastleUnlockReward(result.PrefabName) is { } reward) RewardItemSystem.GiveReward(reward.groupData, RewardFromType.IslandReward, RewardShow.Quiet);
        }))
        {
            TakeWorkEnd(TimeStamp.Current.GetTime());       // hurried while nothing can be saved: it ends a little later
            return;
        }
        if (!made) return;

        IslandBattlePassSystem.CategoryBasedGoalAction(GameActionTypeID.IslandBuild, made!);
        if (made is CastleObject) DelayInvoke.DelayDo(() => UIPanel_CastleUpgrade.Open(result.PrefabName), SecondsUntilPanel);
    }

    protected override void Joined()
    {
        base.Joined();
        Builds.Add(this);
    }

    protected override void Leaving(DeathReasonID reason, bool tellOthers)
    {
        base.Leaving(reason, tellOthers);
        Builds.Remove(this);
        HideSigns();
    }

    public override void SaveInto(SaveData_DrawnObject record)
    {
        record.m_object_type = DrawnObjectTypeID.Build;
        record.m_buildData = new() { m_buildAppointmentFinishTime = WorkEnd?.GetTime() ?? 0, m_curentSourceCount = CurentSourceCount, m_isUseWorker = Worker.GetWorkerByTagret(this) != null };
    }

    public override void ReadFrom(SaveData_DrawnObject record)
    {
        if (record.m_buildData is not { } data) return;

        CurentSourceCount = data.m_curentSourceCount;
        TakeWorkEnd(data.m_buildAppointmentFinishTime);
    }
}
