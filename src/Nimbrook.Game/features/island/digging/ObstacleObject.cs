namespace Nimbrook;

/// <summary>A rock that is cleared step by step. Things lie below it; when it goes, the land around it heals.</summary>
public sealed partial class ObstacleObject : Workplace
{
    const int SecondsOfStep = 3, SecondsOfHighest = 2400;
    const string RisingKind = "OB_A";                   // as high as it gets in its area, it takes longer
    const int HighestThatRises = 11;

    Component_ObstacleAdd? marker;

    public int curentIndex;                             // the step that was begun last

    int Steps => Definition?.ItemLevel ?? 0;

    public bool IsObstacle => Definition is { Template: not "" } kind && ObstacleDefinition.HasKey(kind.Template);

    /// <summary>It cannot be moved out of the way.</summary>
    public bool IsNail => IsObstacle && Definition is { Draggable: false };

    public bool ProgressEmpty => curentIndex >= Steps;
    public int StepsLeft => Steps - curentIndex;

    /// <summary>What the step cost that was begun last.</summary>
    public PrefabItem? GetCostItem => RowOf(Math.Min(curentIndex, Steps))?.Price;

    /// <summary>What the next step costs.</summary>
    public PrefabItem? NextPrice => RowOf(Math.Min(curentIndex + 1, Steps))?.Price;

    ObstacleDefinition? RowOf(int step) => Definition is { } kind && ObstacleDefinition.TryGetDefinition(kind.Template, step, out var row) ? row : null;

    protected override int WorkSeconds => (WorkEnd is null ? curentIndex + 1 : curentIndex) >= Steps ? GetOB_ALastDelay() : SecondsOfStep;
    protected override bool IsLongWork => ProgressEmpty && WorkSeconds > FREE_BUILD_TIME;
    public override bool CanStop => true;

    /// <summary>Its last step.</summary>
    int GetOB_ALastDelay()
    {
        int seconds = RowOf(Steps)?.Delay ?? 0;
        if (Definition is not { Template: RisingKind, ItemLevel: <= HighestThatRises } kind) return seconds;

        var kin = kind.Categories
            .Where(static category => category != CategoryID.obstacle)
            .Select(static category => MatchObjectDefinition.CategoryObjects.GetValueOrDefault(category.ToString()))
            .FirstOrDefault(static all => all is { Count: > 0 });
        if (kin == null) return seconds;
        return seconds == 0 || !kin.Exists(other => other.ItemLevel > kind.ItemLevel) ? SecondsOfHighest : seconds;
    }

    /// <summary>The loot that lies in it comes first; the board asks for that before.</summary>
    public override void TappedObjectAction()
    {
        if (WorkEnd is not null) LookAtWork();
        else if (IsObstacle && !HasCustomLoot) ShowObstacleProgress();
    }

    public override string NextWork => WorkEnd is null && IsObstacle && !HasCustomLoot ? "Shore/Clear" : "";
    public override void DoNextWork() => ClickFreeToClear();

    public void ShowObstacleProgress() => Component_ShowObstacle.ShowOver(this);

    /// <summary>The next step.</summary>
    public void ClickFreeToClear()
    {
        int step = Math.Min(curentIndex + 1, Steps);
        if (RowOf(step) is not { } row) return;

        bool isBegun = TryWork(row.Price, WorkSeconds, () =>
        {
            curentIndex = step;
            if (row.Price is { } price) LocalDB.UpdateIslandEnergySpendInOneDay(IslandEnergySpendTo.Obstacle, price.num);
        });
        if (isBegun) DemonIslandManager.Instance.TryShowOnceEnergyBillingPanel();
    }

    protected override void WorkDone()
    {
        bool hasLoot = ObstacleDefinition.TryReplaceChestIdPrefabName(this) || ObstacleDefinition.TryAddCustomLootBundle(this);
        GameActionHandler.RegisterAction(GameActionTypeID.IslandClearPile, this);
        IslandBattlePassSystem.CategoryBasedGoalAction(GameActionTypeID.IslandDig, this);
        ShowBurst();
        if (ProgressEmpty && !hasLoot && !HasCustomLoot) IslandLoot.TakeAway(this);
        else this.UpdateShowLoot();
    }

    /// <summary>How many steps are left, below one that was begun or can be moved.</summary>
    protected override void ShowSigns(bool isResting)
    {
        bool isOn = isResting && Steps > 1 && WorkEnd is null && !HasCustomLoot && (!IsNail || curentIndex > 0) && !Component_WorldPopup.IsOpenOver(this);
        if (isOn && !marker) marker = Component_ObstacleAdd.Below(this);
        else if (!isOn && marker)
        {
            marker.Node.Destroy();
            marker = null;
        }
    }

    void ShowBurst()
    {
        Globals.CreateFromPrefabAt(PrefabDB.Find("ParticleSystem_DemonIsland_MiningCollect"), DrawnObjectPosition with { Z = Z - 0.5f });
        BrevinTween.PunchScale(this, "Burst");
    }

    protected override void WorkStopped() => curentIndex = Math.Max(0, curentIndex - 1);

    public override void SaveInto(SaveData_DrawnObject record)
    {
        record.m_object_type = DrawnObjectTypeID.Obstacle;
        record.m_obstacleData = new() { m_clearTimer = WorkEnd?.GetTime() ?? 0, m_curentIndex = curentIndex };
    }

    public override void ReadFrom(SaveData_DrawnObject record)
    {
        curentIndex = record.m_obstacleData?.m_curentIndex ?? 0;
        TakeWorkEnd(record.m_obstacleData?.m_clearTimer ?? 0);
    }
}
