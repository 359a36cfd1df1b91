namespace Nimbrook;

// Places for creatures that do something with it. Full is full, and each success is released exactly once.
public partial class DrawnObject
{
    const int Plenty = 5;                               // enough for the best merge

    public readonly List<Monster> m_harvesters = [];

    List<Monster>? m_users;                             // harvesters are among them

    public bool HasUsers => m_users is { Count: > 0 };
    public bool HasHarvester => m_harvesters.Count > 0;

    public bool TryReserveForGeneralUse(Monster reserver)
    {
        if (!AvailableForGeneralUse || m_users?.Contains(reserver) == true) return false;

        (m_users ??= []).Add(reserver);
        return true;
    }

    /// <summary>Whom the player sends may take the place of one who came by itself.</summary>
    public bool TryReserveForHarvest(Monster reserver, AutonomyLevelID autonomyLevel)
    {
        if (!Harvest_IsAvailable(autonomyLevel) || m_users?.Contains(reserver) == true) return false;

        if (m_harvesters.Count >= Definition!.MaxConcurrentHarvesters)
        {
            var other = FirstAutonomousHarvester!;
            other.StopHarvesting();
            other.SetToIdle();
        }
        m_harvesters.Add(reserver);
        return TryReserveForGeneralUse(reserver);
    }

    public bool TryReserveForBuild(Monster reserver) => Build_IsAvailable && TryReserveForGeneralUse(reserver);

    public void ReleaseFromHarvestReservation(Monster harvester)
    {
        m_harvesters.Remove(harvester);
        ReleaseFromUse(harvester);
    }

    public void ReleaseFromUse(Monster user)
    {
        if (m_users?.Remove(user) != true) Log.Error($"{user} does not use {this}, and cannot be released");
    }

    public bool Harvest_IsAvailable(AutonomyLevelID autonomyLevel) =>
        MayBeHarvested(autonomyLevel) && (!Definition!.HarvestIsExhaustible || m_harvestChargesLeft > m_harvesters.Count)
        && (m_harvesters.Count < Definition.MaxConcurrentHarvesters || autonomyLevel == AutonomyLevelID.UserDirected && FirstAutonomousHarvester);

    /// <summary>There is something to fetch, but others are at it.</summary>
    public bool HarvestAvailableButFull(AutonomyLevelID autonomyLevel) =>
        MayBeHarvested(autonomyLevel) && m_harvesters.Count >= Definition!.MaxConcurrentHarvesters
        && (!Definition.HarvestIsExhaustible || m_harvestChargesLeft > (autonomyLevel == AutonomyLevelID.Autonomous ? m_harvesters.Count : 0));

    bool MayBeHarvested(AutonomyLevelID autonomyLevel) =>
        AvailableForGeneralUse && Definition is { HarvestLoot: not null } kind && m_harvestTimeoutTimer is not { Going: true }
        && (autonomyLevel == AutonomyLevelID.UserDirected
            || !(kind.HarvestRequiresDeadLand && !Board.Instance.HasDeadCells
                || kind.PreventHomeAutonomyHarvest && (Game.InAHomeArea || Game.InAnEventArea)
                || Game.InAHomeArea && IsYieldInPlenty));

    /// <summary>So much of it lies about that nobody fetches more without being told: a camp left alone keeps its room.</summary>
    bool IsYieldInPlenty
    {
        get
        {
            if (!MatchObjectDefinition.TryGetValue(Definition!.HarvestLoot!.GetDefaultLootPrefab(), out var kind) || !DrawnObjectLists.TryGetValue(kind, out var alike)) return false;

            int free = 0;
            foreach (var one in alike)
                if (one.AvailableForGeneralUse && ++free >= Plenty) return true;
            return false;
        }
    }

    Monster? FirstAutonomousHarvester => m_harvesters.Find(static one => one.AutonomyLevel == AutonomyLevelID.Autonomous);

    public bool Build_IsAvailable => AvailableForGeneralUse && (Constructible is { Done: false, m_targetDefinition: not null } || Unbuilt is { needActivate: true });
    public bool WorkOnIsAvailable => AvailableForGeneralUse && WorkableComponent;

    public bool HasActionsAvailable(AutonomyLevelID autonomyLevel) =>
        Definition is { DragonBreakable: true } && AvailableForGeneralUse || Harvest_IsAvailable(autonomyLevel) || Build_IsAvailable;
}
