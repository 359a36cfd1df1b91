namespace Nimbrook;

/// <summary>
/// What lies in a chest, a rock, a mine or a castle hops out onto the land beside it. What lives goes home. A thing leaves the bundle in the step
/// in which it is somewhere else.
/// </summary>
static class IslandLoot
{
    const float SecondsBetween = 0.07f, InFront = -1.5f;
    const int FirstPieceX = 13, SecondPieceX = 14, PiecesY = 4;   // where the lesson about merging wants them

    /// <summary>On the island what lies in a thing comes out first, at a tap.</summary>
    internal static bool TryDrop(DrawnObject tapped)
    {
        if (!tapped.HasShowLoot) return false;

        Drop(tapped);
        return true;
    }

    /// <summary>False when there was no room for all.</summary>
    public static bool Drop(DrawnObject from)
    {
        SendLivingHome(from);
        var loot = from.CustomLootBundle;
        bool isUsedUp = from is ObstacleObject rock ? rock.ProgressEmpty : from.HasCategory(CategoryID.chest), isAnyOut = false;
        for (int isOut = 0; loot.HasPrefabLoot; isOut++)
        {
            if (isUsedUp && loot.GetLootListPrefabNames() is [var last] && TryBecome(from, last)) return true;
            if (loot.TryDrop_CheckFreeCells(from.Position3D).Result is not { } thing)
            {
                Refuse(from);
                return false;
            }
            HopOut(from, thing, isOut * SecondsBetween);
            isAnyOut = true;
        }

        if (isAnyOut) AudioPlayer.PlaySound("object_drop");
        from.UpdateShowLoot();
        if (from.Selected) from.Deselect();
        if (isUsedUp) TakeAway(from);
        else if (from is Workplace place) place.LootIsOut();
        Game.Instance.SaveLevelOrCamp(0, force: false);
        return true;
    }

    /// <summary>It is used up, and the land around it heals.</summary>
    public static void TakeAway(DrawnObject thing)
    {
        var place = thing.m_metaCell?.Anchor;
        thing.TrySetToSetToDying(DeathReasonID.Tapped);
        if (place) place.TryHealIslandNeighbors();
        if (thing is ObstacleObject && Ways.IsUnderMist(GameActionTypeID.IslandClearPile)) DemonIslandManager.ChooseTasksAnew();
        Game.Instance.SaveLevelOrCamp(0, force: false);
    }

    static void Refuse(DrawnObject from)
    {
        from.UpdateShowLoot();
        if (from.Selected) from.Deselect();
        from.ShakeHead("Script/Info_NotEnoughSpace");
        Game.Instance.SaveLevelOrCamp(0, force: false);
    }

    /// <summary>A single thing of the same size takes its place.</summary>
    static bool TryBecome(DrawnObject from, string name)
    {
        if (!MatchObjectDefinition.TryGetValue(name, out var kind) || !kind.IsSameSize(from.Definition!)) return false;

        var place = from.m_metaCell?.Anchor;
        if (from.Selected) from.Deselect();
        if (from.DestroyAndReplaceWith(name).Result is not { } made) return false;

        AudioPlayer.PlaySound("object_drop");
        if (place) place.TryHealIslandNeighbors();
        Track(from);
        if (from.GetPrefabName == "DI_Tip_Chest_1") made.AddTapArrowObstacle(0);
        if (UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DemonIsland_Obstacle)) UI_TutorManager.Instance.GoNextTutor();
        Game.Instance.SaveLevelOrCamp(0, force: false);
        return true;
    }

    static void HopOut(DrawnObject from, DrawnObject thing, float delay)
    {
        void Land() => thing.AttachParticles("ParticleSystem_DemonIsland_FallGlow", InFront);

        if (PlaceOfLesson(from) is { } wanted && wanted.CanBeOccupiedBy(thing))
        {
            thing.SetRootPosition(from.Position2D);
            thing.OccupyMetaCell(wanted);
            thing.TrySwitchToJumping(delay, Land);
        }
        else thing.PositionTapSpawn(from.Position2D, delay, Land);
        thing.Initialize();
        ObjectAnim.PlayNewObjectAppear(thing);
        Flasher.FlashWhite(from);
    }

    static MetaCell? PlaceOfLesson(DrawnObject from)
    {
        if (from.GetPrefabName != "DI_A_Pile_1_Obstacle" || !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_DemonIsland_StormPort)) return null;

        int x = from.CustomLootBundle.GetLootListPrefabNames().Count == 1 ? SecondPieceX : FirstPieceX;
        return Board.Instance.GetCell(x, PiecesY) is { } cell ? new(cell) : null;
    }

    /// <summary>Into a ball that waits in the camp.</summary>
    static void SendLivingHome(DrawnObject from)
    {
        var living = from.CustomLootBundle.GetLootListPrefabNames()
            .FindAll(static name => MatchObjectDefinition.TryGetValue(name, out var kind)
                && (kind.IsEgg || kind.HasCategory(CategoryID.Eggs) || kind.HasCategory(CategoryID.Dragons) || kind.HasCategory(CategoryID.Nests)));
        if (living.Count == 0) return;

        foreach (string name in living) from.CustomLootBundle.RemoveLootOnce(name);
        Rewards.Give(living.ConvertAll(static name => new GoodsData(GoodsType.Item, name, 1)), RewardFromType.DemonIsland, RewardPlace.Home);
        UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DemonIsland/CastleCollect_RewardTip"));
        if (UIPanel_MainPanel.Current?.btn_Level_Exit.Alive() is not { } wayHome) return;

        foreach (string name in living) UICollectEffect.StartPlay(name, new(GuiManager.GetUIPositionOfWorld(from.DrawnObjectPosition2D), 0), wayHome.WorldPosition, null);
    }

    static void Track(DrawnObject from)
    {
        if (from.GetPrefabName == "DI_A_Pile_Tip_Obstacle"
            && UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_DemonIsland_DemonShip1)
            && DrawnObject.GetDefObject("DI_A_Pile_Tip_Obstacle") is null or { Count: 0 })
            QmAnalyticsHelper.FirebaseTrackEvent("demonisland_step5-1");
    }
}
