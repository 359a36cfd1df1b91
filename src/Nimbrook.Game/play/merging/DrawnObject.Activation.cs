using CorvaneGames.Nimbrook;

namespace Nimbrook;

// How a merge begins: by a drop, or by itself where a merge has left three of a kind together.
public partial class DrawnObject
{
    /// <summary>For each thing that enters a merge.</summary>
    public static event Action<DrawnObject>? OnMergeStart;

    public bool CreatedByMatch;
    public bool MasterCreatedByMatch;                   // main output, or the one for a five
    public bool IsLeftoverFromMatch;                    // was given back

    internal ChainMatchInfo? MatchChain;                // while it may still merge on by itself

    const float SecondsToGrow = 0.35f;

    float growth;                                       // seconds since it came to rest
    DrawnObject? m_matchTarget;                         // who leads the merge in which it takes part

    bool IsMatchLeader => ReferenceEquals(m_matchTarget, this);

    /// <summary>Merges it with the partners that it has claimed. They only glide from here on; nothing has changed on the board yet.</summary>
    public bool TryActivateMatch()
    {
        if (MatchPartners is not { } partners) return false;

        partners.RemoveAll(static one => one.MatchState != MatchStateID.ReservedForMatch);
        if (partners.Count + 1 < MergeRules.Here.LeastOf(mergesAs!))
        {
            ClearMatchPartners();
            return false;
        }

        DestroyMergeTipNumObj();
        SetToMatchingState(this);
        foreach (var one in partners) one.SetToMatchingState(this);

        LevelUtils.Stats.mergeCount++;
        if (ChainReactionDepth > 0) LevelUtils.Stats.comboCount++;
        return true;
    }

    void SetToMatchingState(DrawnObject leader)
    {
        m_matchTarget = leader;
        hasReachedLeader = false;
        ObjectAnim.StopPotentialMatch(this);
        RemoveHighlight();
        SetMatchState(MatchStateID.Matching);
        OnMergeStart?.Invoke(this);
    }

    public bool TryFindAndTriggerAnyMerges()
    {
        if (RequiresCellPlacement) CheckForMatchPartners(needTip: false);
        else CheckForMatchPartners_OffGrid();
        return TryActivateMatch();
    }

    /// <summary>What a merge gave is seen for a moment before it merges on, and never under the finger.</summary>
    bool IsStillGrowing()
    {
        growth += Time.Delta;
        return MatchChain != null && (growth < SecondsToGrow || Selected && MasterObjectMover.IsDraggingObject);
    }

    /// <summary>In its first idle frame. What a merge gave may merge on by itself, once.</summary>
    void TryChainReactionMatch()
    {
        if (MatchChain != null && Idle && (MasterCreatedByMatch || IsLeftoverFromMatch) && TryFindAndTriggerAnyMerges()) return;

        ChainReactionDepth = 0;
        MatchChain?.Leave(this);
    }
}
