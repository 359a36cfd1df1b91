namespace Nimbrook;

/// <summary>How creatures and enemies move. The one place that chooses the clip of a figure.</summary>
public static class MonsterAnim
{
    public const float k_PlayGoInside_AnimTime = 0.5f;  // seconds
    const float FadeSeconds = 0.15f, Nearly = 0.05f;

    /// <summary>What fits its state and phase. Looked at in every frame.</summary>
    internal static void Follow(Being being, string pose)
    {
        if (being.Figure is not { } figure || pose == being.Pose || Time.Now < being.GestureEnds) return;

        being.Pose = pose;
        figure.Play(pose, fade: FadeSeconds);
    }

    /// <summary>Something it does once, such as "throw", "yawn", "happy" or "hatch". It may begin some seconds later than its clip.</summary>
    public static void Play(Being being, string gesture, float fade = FadeSeconds, float from = 0)
    {
        if (being.Figure is not { } figure || !figure.Has(gesture)) return;

        being.Pose = "";
        being.GestureEnds = (float)Time.Now + figure.Seconds(gesture) - from;
        figure.Play(gesture, fade: fade, from: from);
    }

    internal static string PoseOf(Monster creature)
    {
        if (creature.MatchState is MatchStateID.SwoopingToOffGridLocation or MatchStateID.Matching) return "fly";
        if (!creature.Idle) return "idle";
        if (creature.IsComing) return "walk";
        if (creature.IsWaiting) return "idle";

        return creature.MonsterState switch
        {
            MonsterStateID.Wander => creature.BeingSubState_DropItemState == BeingSubState_DropItemID.EnRoute ? "walk" : "idle",
            MonsterStateID.DropItem => creature.BeingSubState_DropItemState == BeingSubState_DropItemID.EnRoute ? "carry" : "idle",
            MonsterStateID.Attack => creature.BeingSubstate_InBattleState == BeingSubstate_InBattleID.GetIntoPosition ? "fly" : "idle",
            MonsterStateID.Harvest or MonsterStateID.Build or MonsterStateID.WorkOn => creature.BeingSubState_UseObjectState switch
            {
                BeingSubState_UseObjectStateID.EnRoute => creature.AutonomyLevel == AutonomyLevelID.UserDirected ? "fly" : "walk",
                BeingSubState_UseObjectStateID.UsingObject => creature.MonsterState == MonsterStateID.Harvest ? "reach" : "work",
                _ => "idle",
            },
            MonsterStateID.Sleep or MonsterStateID.Relax => creature.BeingSubState_UseObjectState == BeingSubState_UseObjectStateID.EnRoute ? "walk" : "sleep",
            _ => "idle",
        };
    }

    internal static string PoseOf(Enemy enemy) => enemy.EnemyState switch
    {
        EnemyStateID.Wander or EnemyStateID.DropItem when enemy.BeingSubState_DropItemState == BeingSubState_DropItemID.EnRoute => "walk",
        EnemyStateID.KillTile => enemy.BeingSubState_InteractingWithCellState == BeingSubState_InteractWithCellID.Interacting ? "channel" : "walk",
        EnemyStateID.BreakSomething when enemy.BeingSubstate_InBattleState == BeingSubstate_InBattleID.GetIntoPosition => "walk",
        _ => "idle",
    };

    /// <summary>It shrinks into the door. The burrow takes it in when that time is over.</summary>
    public static void PlayGoInside(Monster creature, Component_MonsterHome home)
    {
        if (creature.m_root is not { } root) return;

        var door = home.m_doorLocator.Alive()?.WorldPosition ?? home.Node.WorldPosition;
        BrevinTween.MoveTo_Root(creature, "GoInside", k_PlayGoInside_AnimTime, door.X, door.Y);
        Tween.Scale(root, new(Nearly, Nearly, 1), k_PlayGoInside_AnimTime).Named("GoInside");
    }

    /// <summary>At its full size again, at once.</summary>
    public static void StopGoingInside(Monster creature)
    {
        if (creature.m_root is not { } root) return;

        Tween.Stop(root, "GoInside");
        root.Scale = Vector3.One;
    }
}
