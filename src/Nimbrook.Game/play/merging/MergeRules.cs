namespace Nimbrook;

/// <summary>How things merge where the player is now.</summary>
readonly record struct MergeRules(bool NeedsOverlap, bool AllowsChains, bool PrefersFive)
{
    /// <summary>Not while the assistant merges: it has said what will come of it.</summary>
    public bool AllowsChains { get; } = AllowsChains && !DrawnObject.autoMatching;

    public static MergeRules Here =>
        Game.InDemonIsland ? new(NeedsOverlap: true, AllowsChains: false, PrefersFive: false)
        : Game.InAHomeArea ? new(Game.CampMergeRequiresOverlapToInitiate, Game.CampAllowChainReactions, Game.PreferDragonMerge5)
        : Game.InAnEventArea ? new(Game.Event_CampMergeRequiresOverlapToInitiate, Game.Event_CampAllowChainReactions, Game.Event_PreferDragonMerge5)
        : new(Game.Level_CampMergeRequiresOverlapToInitiate, Game.Level_CampAllowChainReactions, Game.Level_PreferDragonMerge5);
}
