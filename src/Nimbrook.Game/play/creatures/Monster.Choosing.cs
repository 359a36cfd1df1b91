namespace Nimbrook;

// What it does by itself. The first thing that is possible wins.
public partial class Monster
{
    const float k_wanderChanceIfOverDeadTiles = 0.2f, k_relaxChanceWhenBoardTooFullOfMonsters = 0.33f, k_buildChanceForNonBuilder = 0.3f;
    const int PowerOfTwoNewcomers = 2;
    const float SecondsBetweenComplaints = 60, SecondsOnDriftlands = 15;      // there all stand still until there is room

    static readonly List<DrawnObject> withinReach = [];

    static double nextComplaint;                        // about a full board

    public static int NumConcurrentHarvestersAllowed => s_baseNumConcurrentHarvesters + s_earnedAdditionalConcurrentHarvesters;
    public static bool IsBoardTooFullOfActiveMonsters => ActiveMonsters.Count >= StaticParam.MaxActiveMonster;

    public static bool WouldBoardBeTooFullOfActiveMonstersWithNMore(int more) => ActiveMonsters.Count + more >= StaticParam.MaxActiveMonster;

    /// <summary>The kinds of the three that make the camp brightest; empty when there are fewer.</summary>
    public static (string First, string Second, string Third) GetBestDragons()
    {
        var best = Monsters.OrderByDescending(static one => one.Definition!.DragonPower).Select(static one => one.Definition!.PrefabName).Take(3).Concat(["", "", ""]).ToList();
        return (best[0], best[1], best[2]);
    }

    public static int CountNumInState(MonsterStateID monsterState)
    {
        int count = 0;
        foreach (var one in Monsters)
            if (one.MonsterState == monsterState) count++;
        return count;
    }

    static int AtHarvest => CountNumInState(MonsterStateID.Harvest) + CountNumInState(MonsterStateID.DropItem);

    void ChooseAnAutonomousAction()
    {
        if (Game.Visiting) { PickFillerAction(); return; }
        if (ClosestEnemy() is { } enemy)
        {
            if (!MayLeaveToOthers(enemy) || !TryWork()) InitiateAttackOn(enemy);
            return;
        }

        bool isHome = Game.InAHomeArea, isTired = isHome && (m_workCapacityLeft < 1 || DEBUG.ForceAllMonstersToSleep);
        if (!isTired && ConcentrateWorkC.WorkIsValid() && !Board.Instance.BoardTooFullFor()) { SetMonsterStateToConcentrateWork(); return; }
        if (isTired)
        {
            if (!TrySendToSleep()) PickFillerAction();
            return;
        }
        if (isHome && (DEBUG.ForceAllMonstersToRelax || IsBoardTooFullOfActiveMonsters && Globals.Chance(k_relaxChanceWhenBoardTooFullOfMonsters)) && TrySendToRelax()) return;
        if ((!isHome || Game.CampAutonomyOn && !Lessons.IsCampAtRest) && TryWork()) return;

        PickFillerAction();
    }

    /// <summary>On driftlands half of them are enough for what only wants to be broken.</summary>
    static bool MayLeaveToOthers(DrawnObject enemy) => enemy is not Enemy && Game.InAnEventArea && CountNumInState(MonsterStateID.Attack) * 2 >= ActiveMonsters.Count;

    bool TryWork()
    {
        bool builds = MonsterDef is { MonsterType: MonsterTypeID.Builder } || Globals.Chance(k_buildChanceForNonBuilder);
        if (builds && Buildings.BuildingAvailableForWork() && Buildings.TryReserveABuildTarget(this, AutonomyLevelID.Autonomous)) return true;

        // Two newcomers would leave nothing to do for each other. On driftlands each festling that hatches is to be felt.
        int most = Game.InAHomeArea && TotalDragonPower == PowerOfTwoNewcomers ? 1 : Game.InAnEventArea ? int.MaxValue : NumConcurrentHarvestersAllowed;
        if (MonsterDef is not { Harvests: true } || AtHarvest >= most) return false;
        if (!Board.Instance.BoardTooFullForBeingToHarvest && !Board.Instance.IsIsletFullEnough) return TryFindHarvestTarget();

        if (!Game.InALevelArea) SayThatItNeedsSpace();
        return false;
    }

    /// <summary>One whom the player sees speaks for all, and not in every pause.</summary>
    void SayThatItNeedsSpace()
    {
        if (Time.Now < nextComplaint || !FreeView.Shows(Position2D, Position2D)) return;

        nextComplaint = Time.Now + (Game.InAnEventArea ? SecondsOnDriftlands : SecondsBetweenComplaints);
        Shouts.Shout(LanguageManager.GetText("Script/Info_NeedMoreSpace"), ShoutPrefabID.FloatingTextPro_ShoutYelloPurple, this);
    }

    /// <summary>Enemies first, then things that creatures break.</summary>
    DrawnObject? ClosestEnemy()
    {
        withinReach.Clear();
        foreach (var enemy in Enemy.Enemies)
            if (CanAutonomouslyAttack(enemy)) withinReach.Add(enemy);
        if (withinReach.Count == 0)
            foreach (var thing in LivingDragonBreakables)
                if (CanAutonomouslyAttack(thing)) withinReach.Add(thing);

        DrawnObject? closest = null;
        float least = float.MaxValue;
        foreach (var one in withinReach)
            if (Vector2.DistanceSquared(Position2D, one.Position2D) is var way && way < least) (closest, least) = (one, way);
        return closest;
    }

    public void InitiateAttackOn(DrawnObject enemy)
    {
        SetFlipTarget(enemy);
        MonsterState = MonsterStateID.Attack;
        BeingSubstate_InBattleState = BeingSubstate_InBattleID.GetIntoPosition;
        m_actionTarget = enemy;
        m_projectileLauncher.Alive()?.StartShootingAt(enemy);
        ChooseDesiredAttackPosition();
    }

    public void SetMonsterStateToConcentrateWork() => MonsterState = MonsterStateID.ConcentrateWork;

    /// <summary>Into the burrow with the shortest queue. False when there is none.</summary>
    public bool TrySendToSleep()
    {
        Component_MonsterHome? best = null;
        float least = float.MaxValue;
        foreach (var burrow in Burrows)
            if (burrow.Home is { } home && home.GetSleepSecondsLeftForAllOccupants() is var seconds && (seconds < least || seconds == least && Globals.CoinFlip())) (best, least) = (home, seconds);
        return best && GoTo(best, MonsterStateID.Sleep);
    }

    /// <summary>Into any of them, to make room.</summary>
    public bool TrySendToRelax() => Globals.RandomElement(Burrows).Alive()?.Home is { } home && GoTo(home, MonsterStateID.Relax);

    /// <summary>Nobody sleeps on hushed land, where he could not be woken.</summary>
    static List<DrawnObject> Burrows
    {
        get
        {
            burrows.Clear();
            foreach (var one in CategoryObjects.GetValueOrDefault(CategoryID.MonsterHouse) ?? burrows)
                if (!one.Dead) burrows.Add(one);
            return burrows;
        }
    }
    static readonly List<DrawnObject> burrows = [];

    bool GoTo(Component_MonsterHome home, MonsterStateID toDoWhat)
    {
        m_actionTarget = home.Node.Get<DrawnObject>();
        MonsterState = toDoWhat;
        BeingSubState_UseObjectState = BeingSubState_UseObjectStateID.EnRoute;
        AutonomyLevel = AutonomyLevelID.Autonomous;
        return true;
    }

    /// <summary>It goes on with what the player last sent it to.</summary>
    bool TryFindHarvestTarget()
    {
        var intent = m_userCampIntent;
        if (Game.InAHomeArea && intent.ItemsAvailableForIntent(MonsterStateID.Harvest))
        {
            if (intent.Target is { IsDestroyed: false } target && target.TryReserveForHarvest(this, AutonomyLevelID.Autonomous))
            {
                InitiateHarvestOnReservedObject(target, AutonomyLevelID.Autonomous);
                return true;
            }
            if (DrawnObjectLists.TryGetValue(intent.TargetDef!, out var alike) && TryFindHarvestTarget_FromList(Globals.RandomizedListCopy(alike))) return true;
        }
        var around = Globals.RandomizedListCopy(Harvestables);
        if (Game.InAnEventArea) around.Sort(static (one, other) => other.Definition!.ItemLevel - one.Definition!.ItemLevel);     // a great lamp bush is worth its merging, however many young ones stand around it
        return TryFindHarvestTarget_FromList(around);
    }

    /// <summary>Nobody strolls over dead land for long.</summary>
    void PickFillerAction()
    {
        if (IsOverDeadTile && !Globals.Chance(k_wanderChanceIfOverDeadTiles)) SetToIdle();
        else SetToWander();
    }
}
