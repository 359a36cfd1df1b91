namespace Nimbrook;

// Three who walk about are hard to bring together by hand. The player holds one still, and its likes come and stay beside it.
public partial class Monster
{
    const float Hurry = 2.4f, Eagerness = 4;            // against its usual pace; of the way that is left, in a second: from anywhere it takes about one
    const float HowNear = 0.7f;                          // of a cell: near enough to merge
    const float SecondsOverWork = 1;                    // a full camp has work everywhere
    const float SecondsOfPatience = 4;                  // while the player fetches the next one

    static Monster? lastHeld;
    static double patienceEnds;

    internal bool IsComing { get; private set; }

    /// <summary>Whoever is brought together by hand is found where it was: all of a kind stand still while one of them is held, and for a moment after it was put down.</summary>
    internal bool IsWaiting => Time.Now < patienceEnds
        && lastHeld.Alive() is { MonsterState: MonsterStateID.Idle } held
        && (held == this || held.IsLikeOf(this))
        && DrawnObjectLists.TryGetValue(Definition!, out var all) && all.Count > EnoughPartners;

    void SeeWhoIsHeld()
    {
        if (MasterObjectMover.Dragged == this) (lastHeld, patienceEnds) = (this, Time.Now + SecondsOfPatience);
    }

    /// <summary>It is held still. Over work it is wanted there, unless the finger stays.</summary>
    bool IsCalling => MasterObjectMover.Dragged == this && MasterObjectMover.HasFingerRested && !PauseMonsterUpdateByGuide && (MasterObjectMover.SecondsOfRest > SecondsOverWork || !GetDropTarget());

    /// <summary>Whether holding it means its likes.</summary>
    internal bool HasLikesToCall => Likes.Skip(EnoughPartners - 1).Any();

    IEnumerable<Monster> Likes => Definition is { MatchRecipe: not null } kind && DrawnObjectLists.TryGetValue(kind, out var all) ? all.OfType<Monster>().Where(IsLikeOf) : [];

    bool IsLikeOf(Monster other) => other != this && ReferenceEquals(other.Definition, Definition) && !other.AwayFromHome && other.MatchState is MatchStateID.Idle or MatchStateID.ReservedForMatch;

    /// <summary>Only as many sleepers get up as are missing.</summary>
    void WakeLikes()
    {
        if (!IsCalling) return;

        var likes = Likes.OrderBy(static one => one.InAHome).Take(EnoughPartners).ToList();
        if (likes.Count == EnoughPartners)
            foreach (var one in likes) one.TryEjectFromHome();
    }

    /// <summary>From whatever it does, straight to the one that is held. What it carries stays in its hands. False when nobody calls.</summary>
    bool TryCome()
    {
        IsComing = false;
        if (InAHome || MasterObjectMover.Dragged is not Monster held || !held.IsLikeOf(this) || !held.IsCalling) return false;

        if (MonsterState is not (MonsterStateID.Idle or MonsterStateID.DropItem)) SetToIdleIfInterruptible(allowForceDropOfItem: false).Forget();
        float near = Board.MapGridToWorld(1, 0).Length() * HowNear;
        var way = Position2D - held.Position2D;
        if (way.Length() <= near) return true;

        IsComing = !WalkTo(held.Position2D + Vector2.Normalize(way) * (near * 0.95f), Math.Max(BeingDef!.WalkSpeed * Hurry, way.Length() * Eagerness));
        return true;
    }
}
