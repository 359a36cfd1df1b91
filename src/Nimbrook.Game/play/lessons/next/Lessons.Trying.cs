namespace Nimbrook;

// Right before one lesson, for whoever works on it: the camp is as if all the others had been played.
public static partial class Lessons
{
    const float LongestWait = 15;                       // until its things are there and nothing else is going on

    /// <summary>What the lessons before it leave behind, with the cells where it has to lie.</summary>
    static readonly Dictionary<TutorStep, (string Thing, int X, int Y)[]> leftBehind = new()
    {
        [TutorStep.SD_MergeStep2] = [("Dreamflower_1", 22, 13), ("Dreamflower_1", 24, 13), ("Dreamflower_1", 25, 13)],
        [TutorStep.Tome_Essence_drag] = [(Flower, 23, 13)],
        [TutorStep.Tome_Essence] = [(Flower, 23, 13)],
        [TutorStep.SD_TapBall] = [(PrefabDB.kPrefabName_LifeEssence, 24, 12)],
        [TutorStep.SD_TapBall_02] = [(Orb, 24, 12)],
        [TutorStep.Tip_DragonBook] = [
            (Consts.ElfPath_Dragon_Green_0, 0, 0), (Consts.ElfPath_Dragon_Green_0, 0, 0), (Consts.ElfPath_Dragon_Green_0, 0, 0),
            (Consts.ElfPath_Dragon_Green_0, 0, 0), (Consts.ElfPath_Dragon_Green_0, 0, 0)],
        [TutorStep.Tip_Brighter] = [(Consts.ElfPath_Dragon_Crimson_1, 0, 0), (Consts.ElfPath_Dragon_Crimson_1, 0, 0)],
        [TutorStep.Tip_Friend] = [("Dragon_Wood_4_Root", 0, 0)],
        [TutorStep.Tip_NewPlayerRank] = [("Dragon_Wood_4_Root", 0, 0)],
        [TutorStep.Tip_SoulEgg2] = [("Element_SoulEgg_6", 15, 18), ("Dragon_Rock_0", 14, 18), ("Dragon_Rock_0", 14, 19)],
    };

    /// <summary>The last land that has to be there, and all before it.</summary>
    static FogGroupID LandOf(TutorStep step) => step switch
    {
        TutorStep.SD_MysteryIsland or TutorStep.SD_DragonEggs => FogGroupID.NONE,
        TutorStep.SD_MergeStep1 or TutorStep.SD_MergeStep2 or TutorStep.Tome_Essence_drag or TutorStep.Tome_Essence or TutorStep.SD_TapBall or TutorStep.SD_TapBall_02 or TutorStep.SD_MergeStep3 => FogGroupID.A0,
        TutorStep.Tip_TapCoin or TutorStep.Tip_ItemStore or TutorStep.Tip_TapBubble => FogGroupID.A,
        TutorStep.Tome_TapEggNests or TutorStep.Tip_DragonBook or TutorStep.Tip_Brighter or TutorStep.Tip_EggsMissing => FogGroupID.B0,
        TutorStep.Tip_AllAsleep or TutorStep.Tip_AwakeElf => FogGroupID.B,
        TutorStep.Tip_SoulEgg1 or TutorStep.Tip_SoulEgg2 or TutorStep.Tip_Discovery => FogGroupID.C,
        TutorStep.Tip_HomeLevelGoal => FogGroupID.E,
        TutorStep.Tip_Broom or TutorStep.Tip_NewPlayerRank => FogGroupID.H,
        _ => FogGroupID.D,
    };

    public static async Task BeginWith(TutorStep wanted)
    {
        ChangeAnimation.IsLeftOut = true;
        await Wait.Until(static () => Game.InHomeCampArea && Game.GameState == GameStateID.InLevel && !CommonUISystem.IsOpeningCloudShowing);
        if (UI_TutorManager.Instance.UI_TutorData_.GetTutorAtomData(wanted.ToString()) == null) { Log.Error($"nobody has written the lesson {wanted}"); return; }

        foreach (var step in Enum.GetValues<TutorStep>())
            if (step != wanted && !UI_TutorManager.IsOfIsland(step) && !IsLater(step, wanted)) UI_TutorManager.Instance.UpdateTutorState(step, false);
        if (wanted == TutorStep.SD_MysteryIsland) return;

        UI_TutorManager.Instance.EndCurrentTutor();
        TomeTip.ForceComplete();
        nextLook = double.PositiveInfinity;
        await OpenLandFor(wanted);
        await CloseWhatOpens();
        Lay(wanted);
        hasTold = false;
        Look();

        double end = Time.RealNow + LongestWait;
        await Wait.Until(() => UI_TutorManager.Instance.IsTutoring(wanted) || !IsPending(wanted) || State(wanted) == LessonState.Over || Time.RealNow > end);
        if (IsPending(wanted) && !UI_TutorManager.Instance.IsTutoring(wanted)) UI_TutorManager.Instance.RunTutorWithTutorStep(wanted);   // something else begins it in the game
    }

    /// <summary>The first ones follow each other. All that come later would only push themselves forward.</summary>
    static bool IsLater(TutorStep step, TutorStep wanted) =>
        Array.FindIndex(ladder, one => one.Step == wanted) is >= 0 and var place && !ladder[place].Waits && Array.FindIndex(ladder, one => one.Step == step) > place;

    static async Task OpenLandFor(TutorStep wanted)
    {
        var last = LandOf(wanted);
        if (last == FogGroupID.NONE) return;

        while (IsUnderMist(last) && Board.Instance.FindMinFirstFogAreaInAHomeArea() is { } next) next.Unfog();
        if (wanted == TutorStep.Tip_DemonIsland2 && IsUnderMist(last = FogGroupID.Z3)) Board.Instance.m_fogMap!.FogAreas[last]!.Unfog();
        await Wait.Until(() => !Board.Instance.m_fogMap!.FogAreas.ContainsKey(last));
        await DrawnObject.CreateInFreeCell(Consts.ElfPath_Dragon_Crimson_1);
    }

    /// <summary>New tasks, and presents for the new land.</summary>
    static async Task CloseWhatOpens()
    {
        for (int quiet = 0; quiet < 3; quiet++)
        {
            await Wait.Seconds(0.7f);
            TomeTip.ForceComplete();
            if (UIManager.HasUI()) quiet = 0;
            await Wait.Seconds(UIManager.Instance.CloseAllUI());
        }
    }

    static void Lay(TutorStep wanted)
    {
        foreach (var (thing, x, y) in leftBehind.GetValueOrDefault(wanted) ?? [])
        {
            if (x > 0 && IsOn(x, y, thing)) continue;
            if (x > 0) Board.Instance.GetCell(x, y).Alive()?.Occupant.Alive()?.DestroyDrawnObject_Immediate();
            if (x > 0 && Board.Instance.GetMetaCell(x, y, 1, 1) is { } place) MatchObjectDefinition.Definitions[thing]!.PlaceIn(place, isLevelLoad: true).Alive()?.Initialize();
            else DrawnObject.CreateInFreeCell(thing).Forget();
        }
        if (wanted is TutorStep.Tip_AllAsleep or TutorStep.Tip_AwakeElf) Monster.AllMonsterToSleep();
        OfFeatures.GetValueOrDefault(wanted)?.Before?.Invoke();
        if (wanted is TutorStep.Tip_UnlockChest)
        {
            LevelDataManager.GetLevel6Data()!.TimesWon = 1;
            VictoryChestManager.AddNewChestToInventory("Victory_Chest_T1");
        }
        if (wanted is TutorStep.Tip_TapBubble) Rewards.Give([new(Globals.k_DEFAULT_EGG, 1)], RewardFromType.Default);
    }
}
