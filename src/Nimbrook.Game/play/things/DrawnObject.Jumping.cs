namespace Nimbrook;

// Hopping in an arc to cells that it owns already: what comes out of chests and bushes.
public partial class DrawnObject
{
    const float SecondsPerUnit = 0.08f, ShortestJump = 0.2f, LongestJump = 0.8f;
    const float HeightOfWay = 0.1f;
    const float TrailFadeSeconds = 0.4f;

    Node? trail;

    public void TrySwitchToJumping(float delayTime = 0, Action? callBack = null)
    {
        if (MatchState is MatchStateID.Idle or MatchStateID.PostSwoopStillSelected) SetMatchState(MatchStateID.JumpToCell, delayTime, callBack);
    }

    /// <summary>A new object comes out at a point and hops to a free place near it, beside its own kind when there is room. The place is its own at once.</summary>
    /// <param name="landing">Where whoever calls wants it; left out, the land is searched.</param>
    public void PositionTapSpawn(Vector2 from, float delayTime = 0, Action? callBack = null, MetaCell? landing = null)
    {
        SetRootPosition(from);
        if (RequiresCellPlacement && (landing ?? FindLanding(from)) is { } free && OccupyMetaCell(free)) TrySwitchToJumping(delayTime, callBack);
        else Globals.SwoopDropToFreeMetaCell_OrShoveIntoOrb(this, wasObjectCreatedThisFrame: true).Forget();
    }

    /// <summary>Whoever sees it come out also sees where it lands, as long as there is room.</summary>
    MetaCell? FindLanding(Vector2 from) => Definition!.LandsBesideItsLike ? Board.Instance.GetFarmTownEmptyMetaCellWithSameDef(Definition, from)
        : FreeRoom.IsSeen(from, 0) ? Board.Instance.GetFarmTownEmptyMetaCellByMatchDefinitionInScreen(Definition!, from)
        : Board.Instance.GetFarmTownEmptyMetaCellByMatchDefinition(Definition!, from);

    void Start_JumpToCell(float delayTime, Action? callBack)
    {
        if (m_targetMetaCell is not { } target || !m_root)
        {
            SetMatchState(MatchStateID.Idle);
            return;
        }

        Vector2 from = Position2D, to = target.Center;
        float way = Vector2.Distance(from, to);
        trail = Light(IsReadyJumpToUnlockFog ? "ParticleSystem_CloudLock_FallTrail" : Game.InDemonIsland ? "ParticleSystem_DemonIsland_FallTrail" : "ParticleSystem_HomeLand_FallTrail");
        trail.Alive()?.Attach(Node, keepWorld: false);
        Tween.Value(0, 1, Math.Clamp(way * SecondsPerUnit, ShortestJump, LongestJump) * (IsReadyJumpToUnlockFog ? SlowerWithKey : 1), share => ShowJump(from, to, way * HeightOfWay, share))
            .With(Ease.InOutSine).After(delayTime).Then(() => JUmpToCell_ForceComplete(callBack));
    }

    void ShowJump(Vector2 from, Vector2 to, float height, float share)
    {
        if (MatchState != MatchStateID.JumpToCell) return;

        SetRootPosition(Vector2.Lerp(from, to, share) + new Vector2(0, 4 * height * share * (1 - share)));
    }

    void JUmpToCell_ForceComplete(Action? callBack)
    {
        if (trail)
        {
            trail.Get<Particles>().Alive()?.Stop();
            trail.Destroy(afterSeconds: TrailFadeSeconds);
        }
        if (IsDestroyed || MatchState != MatchStateID.JumpToCell) return;

        SwoopToCell_ForceComplete();
        callBack?.Invoke();
    }
}
