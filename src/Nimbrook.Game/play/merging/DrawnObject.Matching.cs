namespace Nimbrook;

// The partners glide to the leader. When all are there, what they become takes their place in one step.
public partial class DrawnObject
{
    const float k_MatchSwoopDistanceRatioToCoverPer60thSecond = 0.2f;
    const float NearLeader = 0.15f;                     // the blossom hides the rest of the way

    bool hasReachedLeader;

    /// <summary>One frame of a merge in which it takes part.</summary>
    void Update_Matching()
    {
        if (IsMatchLeader)
        {
            if (MatchPartners is null || MatchPartners.TrueForAll(static one => one.hasReachedLeader)) FinishMerge();
        }
        else if (m_matchTarget is not { MatchState: MatchStateID.Matching } leader) GoBackAfterMerge();
        else hasReachedLeader = hasReachedLeader || GlideTo(leader.Position2D, k_MatchSwoopDistanceRatioToCoverPer60thSecond) || Vector2.Distance(Position2D, leader.Position2D) < NearLeader;
    }

    /// <summary>Nothing could be made: all lie again where they were.</summary>
    void CallOffMerge()
    {
        var partners = MatchPartners;
        MatchPartners = null;
        GoBackAfterMerge();
        partners?.ForEach(static one => one.GoBackAfterMerge());
    }

    void GoBackAfterMerge()
    {
        m_matchTarget = null;
        ChainReactionDepth = 0;
        MatchChain?.Leave(this);
        SetMatchState(MatchStateID.Idle);
        if (IsOnlyOver(this)) GoHome();
        else if (m_metaCell is not null)
        {
            m_targetMetaCell = m_metaCell;
            SetMatchState(MatchStateID.SwoopingToCell);
        }
    }

    void FinishMerge()
    {
        var partners = MatchPartners ?? [];
        var count = Game.InAnEventArea_Type2_ScorePuzzle ? new MergeCount(1, 0, 0) : MergeCount.Of(partners.Count + 1);
        if (partners.Count < EnoughPartners || MakeMergeOutputs(count) is not { } outputs)
        {
            CallOffMerge();
            return;
        }

        var chain = ChainMatchInfo.MasterCreatedAMatch(this);
        var place = Position2D;
        MatchChain = null;                              // it leaves the chain when those that it made have joined
        MatchPartners = null;
        var contents = new LootBundle();
        TakeContents(this);
        partners.ForEach(TakeContents);
        foreach (var one in partners) one.DestroyDrawnObject(DeathReasonID.SlaveMatched);
        DestroyDrawnObject(DeathReasonID.MasterMatched);
        PlaceMergeOutputs(outputs, place, chain, contents);
        ObjectAnim.PlayGroundWave(place);
        chain.Leave(this);

        if (partners.Count + 1 >= 5) GameActionHandler.RegisterAction(GameActionTypeID.Match5Plus, this);
        GameActionHandler.RegisterAction(GameActionTypeID.Match, this);
        Features.Run(static feature => feature.Merged, new Merge(mergesAs!, outputs[0].Thing, partners.Count + 1, place, WithSoulEgg: IsSoulEgg || partners.Exists(static one => one.IsSoulEgg)));
        Game.Instance.SaveLevelOrCamp(0, force: false);

        void TakeContents(DrawnObject one)
        {
            if (one.HasCustomLoot) contents.AddLoot(one.CustomLootBundle);
        }
    }
}
