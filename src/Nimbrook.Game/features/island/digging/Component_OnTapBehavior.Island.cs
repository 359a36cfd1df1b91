namespace Nimbrook;

// Things of the Far Shore. What they give is the player's in the step in which they leave the board.
public sealed partial class Component_OnTapBehavior
{
    const string FirstHorn = "DI_Item_Horn_1", FirstChest = "DI_Tip_Chest_1", FirstRock = "DI_A_Pile_Tip_Obstacle", KnownChest = "KnownChest_";
    const string OfCastle = "_Max_Build";

    public bool CustomCall_IslandEnergyTapped()
    {
        if (m_owner.Definition is not { ConfirmOnTap: true } kind) return TakeVigour();

        UIPanel_DemonIsland_SecondConfirm.Ask(kind.Name, () => { if (m_owner) TakeVigour(); });
        return false;
    }

    /// <summary>It may go beyond its limit.</summary>
    bool TakeVigour()
    {
        int vigour = (int)m_owner.Strength;
        if (!m_owner.TrySetToSetToDying(DeathReasonID.Tapped)) return false;

        Currencies.Credit(CurrencyID.IslandEnergy, vigour, forceAdd: true, "");
        LocalDB.UpdateIslandEnergySourceInOneDay(IslandEnergySourceFrom.Item, vigour);
        UIPanel_MainPanel.ShowGain(CurrencyID.IslandEnergy, vigour, m_owner);
        return true;
    }

    /// <summary>A second one would be lost: it stays.</summary>
    public bool CustomCall_IslandInfiniteEnergyTapped()
    {
        if (LocalDB.IsInfiniteEnergy())
        {
            m_owner.ShakeHead("UI/DemonIsland/UnlimitedVigor30_Tip", InfoTextColorID.Yellow);
            return false;
        }

        int seconds = (int)m_owner.Definition!.Delay;
        if (!m_owner.TrySetToSetToDying(DeathReasonID.Tapped)) return false;

        LocalDB.UpdateDemonIslandInfiniteEnergyTime(TimeC.Cn.GetEpochTimestampFromNow() + seconds, upload: true);
        Flasher.FlashWhite(m_owner);
        FloatingText.CreateCurrencyFloatingText($"+{Timer.GetDisplayString(seconds, false, 1)}", CurrencyID.IslandEnergy, m_owner.PositionTopCenter, 1);
        return true;
    }

    /// <summary>A horn, here or in the camp.</summary>
    public bool CustomCall_ManaTapped()
    {
        int horns = m_owner.Definition!.Score;
        if (!m_owner.TrySetToSetToDying(DeathReasonID.Tapped)) return false;

        Currencies.Credit(CurrencyID.IslandPower, horns, forceAdd: true, "");
        if (IsFirst(FirstHorn) && !Any(FirstRock) && !Any(FirstChest)) QmAnalyticsHelper.FirebaseTrackEvent("demonisland_step5-3");
        UIPanel_MainPanel.ShowGain(CurrencyID.IslandPower, horns, m_owner);
        if (UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DemonIsland2)) UI_TutorManager.Instance.GoNextTutor();
        return true;
    }

    /// <summary>The first of a kind shows what may be inside, and opens when the player wants; the next ones open at once. It never uses up a tap: the chest stays until it is empty.</summary>
    public bool CustomCall_chestTapped()
    {
        if (m_owner.HasCustomLoot) return false;

        string known = KnownChest + m_owner.GetPrefabName;
        if (LocalSaveManager.GetBool(known, false)) OpenIslandChest();
        else UIPanel_OpenChest.OpenChest(m_owner, () =>
        {
            LocalSaveManager.SetBool(known, true);
            OpenIslandChest();
        });
        return false;
    }

    void OpenIslandChest()
    {
        if (!m_owner || m_owner.HasCustomLoot) return;
        if (Board.Instance.BoardTooFullFor(m_owner.Definition!))
        {
            m_owner.Deselect();
            m_owner.ShakeHead("Script/Info_NotEnoughSpace");
            return;
        }

        if (IsFirst(FirstChest) && !Any(FirstRock)) QmAnalyticsHelper.FirebaseTrackEvent("demonisland_step5-2");
        ChestDefinition.OpenChestByTap(m_owner);
        ShowSuccess();
        IslandBattlePassSystem.CategoryBasedGoalAction(GameActionTypeID.Activate, m_owner);
        IslandLoot.Drop(m_owner);
    }

    bool IsFirst(string kind) => m_owner.GetPrefabName == kind && UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_DemonIsland_DemonShip1) && DrawnObject.GetDefObject(kind) is { Count: 1 };
    static bool Any(string kind) => DrawnObject.GetDefObject(kind) is { Count: > 0 };

    /// <summary>A piece for a castle or its site flies there. Without either, the player sees what a castle needs.</summary>
    public bool CustomCall_CastleFakeCollect()
    {
        if (BuildObject.TryCollectSource(m_owner.GetPrefabName!) is { IsCanSourceCollect: true } site)
        {
            site.CollectSource(m_owner);
            CameraManager.Instance.Alive()?.SwoopTo(site.Position2D, speed: 0.05f);
            if (!UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DemonIsland_Castle2)) return false;

            UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_DemonIsland_Castle2, pending: false);
            UI_TutorManager.Instance.GoNextTutor();
        }
        else if (CastleObject.CanFeedingCastleUp(m_owner) is { } castle) castle.CollectSource(m_owner);
        else if (MatchObjectDefinition.TryGetValue(CastleSiteOf(m_owner.GetPrefabName!), out var kind)) UIPanel_Tip_CreatCastle.Open(kind);
        return false;
    }

    /// <summary>"DI_I_WebLair_10" → "DI_I_WebLair_Max_Build"</summary>
    static string CastleSiteOf(string piece) => piece[..Math.Max(0, piece.LastIndexOf('_'))] + OfCastle;

    /// <summary>One of the two who wait at the shore: both join.</summary>
    public bool CustomCall_TapWorker()
    {
        if (UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DemonIsland_Craftsman)) UI_TutorManager.Instance.GoNextTutor();
        else if (!UI_TutorManager.Instance.IsTutoring() && Game.InDemonIsland) Worker.LetFoundJoin();
        return false;
    }
}
