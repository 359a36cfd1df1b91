namespace Nimbrook;

// Its land belongs to the player at once. Then the mist lifts bank by bank, the nearest first.
public sealed partial class Component_FogArea
{
    const float SecondsToLift = 0.45f, LiftsBy = 0.95f, SizeAtEnd = 0.35f;
    const float SecondsOfBadge = 1.1f, BadgeRisesBy = 1.2f, BadgeInFront = -3, BadgeGrows = 1.5f;

    /// <summary>Frees its land, objects and reward in one step, then shows it tile by tile.</summary>
    public void Unfog()
    {
        if (m_inCompletionPhase) return;

        m_inCompletionPhase = true;
        Key.Open();
        Free();
        Features.Run(static feature => feature.LandFreed, m_fogGroup);

        if (UI_TutorManager.MilestoneOf(m_fogGroup) is { } milestone) QmAnalyticsHelper.FirebaseTrackEvent(milestone);
        QmAnalyticsHelper.TrackBrevinEventUnlockFogArea();
        AudioPlayer.PlaySound("SFX_FogAreaCompleted");
        if (Game.InDemonIsland) AudioPlayer.PlaySound("SFX_ReviveDeadLand");        // for all its banks
        Run(Lift());
    }

    /// <summary>All of it, and the present for it, in one transaction.</summary>
    void Free()
    {
        App.Settings.Transaction(() =>
        {
            Key.Pay();
            m_fogGoal?.ForceComplete();
            Board.Instance.OpenLand(m_fogGroup, isRich: IsAnyPremiumType);
            GoalManager.Instance.RefreshActiveGoals();
            Key.LandIsFree();
            if (!Game.InHomeCampArea) return;

            FogUnlockPackManager.Instance.AddFogUnlockRewards(m_fogGroup);
            NewTutorTaskSystem.Instance.LandIsFree(m_fogGroup);
            QmSaveLoad.SaveCamp(Game.Instance.CurrentLevel!);
        });
    }

    IEnumerator<Wait> Lift()
    {
        try
        {
            if (Game.InHomeCampArea)
            {
                RaiseBadge();
                TakeSignAway();
            }
            foreach (var bank in Board.Instance.NearestFirst(Fog))
            {
                yield return Wait.Seconds(Key.SecondsBetweenBanks);
                UnfogATile(bank);
            }
            yield return Wait.Seconds(SecondsToLift);
        }
        finally { DestroyFogArea(); }
    }

    /// <summary>The pictures of what the land gives rise from the sign to where the present will hang.</summary>
    void RaiseBadge()
    {
        if (fogUnlockPack.Alive()?.Node is not { IsShown: true } badge) return;

        badge.Attach(Board.Instance.Node, keepWorld: true);
        Tween.Move(badge, m_drawnObject.Position3D + new Vector3(0, BadgeRisesBy, BadgeInFront), SecondsOfBadge, world: true).With(Ease.OutBack);
        Tween.Scale(badge, badge.Scale * BadgeGrows, SecondsOfBadge).With(Ease.OutBack).Then(() => Tween.Scale(badge, Vector3.UnitZ, SecondsToLift).With(Ease.InBack).Then(() => badge.Destroy()));
    }

    /// <summary>The land is the player's: nothing invites to it any more, however long its mist takes.</summary>
    void TakeSignAway()
    {
        KillProgressMeter();
        if (Sign.Alive() is { } sign) Tween.Scale(sign, Vector3.UnitZ, SecondsToLift).With(Ease.InBack);
    }

    void UnfogATile(DrawnObject bank)
    {
        var effect = PrefabDB.Find(GetFogClearParticlePrefabName()).Alive()?.Create();
        if (effect) effect!.WorldPosition = bank.Position3D;
        if (!Game.InDemonIsland) AudioPlayer.PlaySound("SFX_FogUnitCleared");
        foreach (var (x, y) in Board.Instance.m_fogMap!.PlacesBelow(bank)) Board.Instance.Uncover(x, y);

        var root = bank.m_root!;
        Tween.MoveBy(root, new(0, LiftsBy, 0), SecondsToLift).With(Ease.InQuad);
        Tween.Scale(root, root.Scale * SizeAtEnd, SecondsToLift).With(Ease.InQuad).Then(() => bank.DestroyDrawnObject_Immediate(DeathReasonID.PurposeFulfilled));
        if (bank.Node.Get<Sprite>() is { } cloud) Tween.Tint(cloud, cloud.Color with { A = 0 }, SecondsToLift).With(Ease.InQuad);
    }

    string GetFogClearParticlePrefabName() =>
        isKeyedFog ? PrefabDB.kPrefabName_Particles_FogCleared_CloudDungeon : IsAnyPremiumType ? PrefabDB.kPrefabName_Particles_PremiumFogCleared : PrefabDB.kPrefabName_Particles_FogCleared;

    /// <summary>Also when its mist could not lift as it should: nothing stays hidden.</summary>
    void DestroyFogArea()
    {
        if (Game.IsChangingScenes || !Board.Exists) return;

        var place = m_drawnObject.Position2D;
        Board.Instance.UncoverAll();
        Board.Instance.m_fogMap!.FogAreas.Remove(m_fogGroup);
        KillProgressMeter();
        preview.Alive()?.Destroy();
        foreach (var bank in Fog)
            if (bank) bank.DestroyDrawnObject_Immediate(DeathReasonID.PurposeFulfilled);
        m_drawnObject.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
        Board.Instance.m_fogMap.SetVisibilityOfFogUI();
        if (Game.InHomeCampArea && !Lessons.AreFirst) TomeTip.ShowGameTip("Tip_FirstUnfog");
        if (Game.InHomeCampArea) FogUnlockPackManager.Instance.GiveOnLand(place).Forget();
    }
}
