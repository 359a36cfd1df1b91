namespace Nimbrook;

// Three who walk about are hard to bring together by hand. The player holds one still, and its likes come and stay beside it.
public partial class Monster
{
    const float HearsAsFar = 14, Hurry = 2.4f;          // in the world; against its usual pace
    const float HowNear = 0.7f;                          // of a cell: near enough to merge
    const float SecondsOverWork = 1;                    // a full camp has work everywhere

    internal bool IsComing { get; private set; }

    /// <summary>While it is held over work, it is wanted there, unless the finger stays.</summary>
    static Monster? Caller => MasterObjectMover.Dragged is Monster held && MasterObjectMover.HasFingerRested && !PauseMonsterUpdateByGuide && (MasterObjectMover.SecondsOfRest > SecondsOverWork || !held.GetDropTarget()) ? held : null;

    /// <summary>Whether holding it means its likes.</summary>
    internal bool HasLikesToCall
    {
        get
        {
            if (Definition is not { MatchRecipe: not null } kind || !DrawnObjectLists.TryGetValue(kind, out var all)) return false;

            int likes = 0;
            foreach (var one in all)
                if (one is Monster like && like.WouldComeTo(this)) likes++;
            return likes >= EnoughPartners;
        }
    }

    /// <summary>What it gathers by itself can wait.</summary>
    bool HasTime => MonsterState is MonsterStateID.Idle or MonsterStateID.Wander || MonsterState == MonsterStateID.Harvest && AutonomyLevel == AutonomyLevelID.Autonomous;

    bool WouldComeTo(Monster other) =>
        other != this && ReferenceEquals(other.Definition, Definition) && CanBeClaimed && Idle && HasTime && Vector2.Distance(other.Position2D, Position2D) < HearsAsFar;

    /// <summary>From where it is, straight to the one that is held. False when nobody calls.</summary>
    bool TryCome()
    {
        IsComing = false;
        if (Caller is not { } held || !WouldComeTo(held)) return false;

        if (MonsterState == MonsterStateID.Harvest) StopHarvesting();
        if (MonsterState != MonsterStateID.Idle) SetToIdle();
        float near = Board.MapGridToWorld(1, 0).Length() * HowNear;
        var way = Position2D - held.Position2D;
        if (way.Length() <= near) return true;

        IsComing = !WalkTo(held.Position2D + Vector2.Normalize(way) * (near * 0.95f), BeingDef!.WalkSpeed * Hurry);
        return true;
    }
}
