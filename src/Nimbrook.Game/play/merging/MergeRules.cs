namespace Nimbrook;

/// <summary>How things merge where the player is now.</summary>
readonly record struct MergeRules(bool NeedsOverlap, bool AllowsChains, bool PrefersFive)
{
    /// <summary>Not while the assistant merges: it has said what will come of it.</summary>
    public bool AllowsChains { get; } = AllowsChains && !DrawnObject.autoMatching;

    public static MergeRules Here =>
        Game.InDemonIsland ? new(NeedsOverlap: true, AllowsChains: false, PrefersFive: false) : new(OverlapHere, ChainsHere, FivesHere);

    // The camp, driftlands and islets have switches of their own; the settings show those of the place.

    public static ref bool OverlapHere => ref Game.InAHomeArea ? ref Game.CampMergeRequiresOverlapToInitiate
        : ref Game.InAnEventArea ? ref Game.Event_CampMergeRequiresOverlapToInitiate : ref Game.Level_CampMergeRequiresOverlapToInitiate;

    public static ref bool ChainsHere => ref Game.InAHomeArea ? ref Game.CampAllowChainReactions
        : ref Game.InAnEventArea ? ref Game.Event_CampAllowChainReactions : ref Game.Level_CampAllowChainReactions;

    public static ref bool FivesHere => ref Game.InAHomeArea ? ref Game.PreferDragonMerge5
        : ref Game.InAnEventArea ? ref Game.Event_PreferDragonMerge5 : ref Game.Level_PreferDragonMerge5;

    /// <summary>How many of a kind merge at least. Some players keep eggs and brooklings for fives.</summary>
    public int LeastOf(MatchObjectDefinition kind) => PrefersFive && (kind.HasCategory(CategoryID.Dragons) || kind.HasCategory(CategoryID.Eggs)) ? 5 : DrawnObject.EnoughPartners + 1;
}
