using XUtils;

namespace Nimbrook;

// The lessons of the camp in their order, and what each of them needs.
public static partial class Lessons
{
    const int EggsForBook = 5, BallsWithoutBag = 20, PowerForGifts = 30, PowerOfKnowing = 10, PlacesToKnow = 5;
    const string Nest = "Elf_CrimsonElvess_Nest_Tutorial", Orb = "Life_Orb_1_Root", Flower = PrefabDB.kPrefabName_LifeFlower2, WishEgg = "Element_SoulEgg_6", UseOfWishEgg = "MergeSoulEgg";

    /// <summary>One that only waits for its time holds up none of those below it.</summary>
    static readonly (TutorStep Step, bool Waits)[] ladder =
    [
        (TutorStep.SD_MysteryIsland, false),
        (TutorStep.SD_DragonEggs, false),
        (TutorStep.SD_MergeStep1, false),
        (TutorStep.SD_MergeStep2, false),
        (TutorStep.Tome_Essence_drag, false),
        (TutorStep.Tome_Essence, false),
        (TutorStep.SD_TapBall, false),
        (TutorStep.SD_TapBall_02, false),
        (TutorStep.SD_MergeStep3, false),
        (TutorStep.Tip_TapCoin, true),
        (TutorStep.Tip_ItemStore, true),
        (TutorStep.Tome_TapEggNests, true),
        (TutorStep.Tip_DragonBook, true),
        (TutorStep.Tip_Brighter, true),
        (TutorStep.Tip_EggsMissing, true),
        (TutorStep.Tip_AllAsleep, true),
        (TutorStep.Tip_TapBubble, true),
        (TutorStep.Tip_AwakeElf, true),
        (TutorStep.Tip_SoulEgg1, true),
        (TutorStep.Tip_SoulEgg2, true),
        (TutorStep.Tip_Discovery, true),
        (TutorStep.Tip_HomeLevelGoal, true),
        (TutorStep.Tip_UnlockChest, true),
        (TutorStep.Tip_DailyTask, true),
        (TutorStep.Tip_FreeReward, true),
        (TutorStep.Tip_NewPlayerRank, true),             // ends first
        (TutorStep.Tip_SevenDayTask, true),
        (TutorStep.Tip_CompleteLevel_hard, true),
        (TutorStep.Tip_GetLevelElf2, true),
        (TutorStep.Tip_ItemBag, true),
        (TutorStep.Tip_BattlePass, true),
        (TutorStep.Tip_Broom, true),
        (TutorStep.Tip_PaidLand, true),
        (TutorStep.Tip_Event_Festival, true),
        (TutorStep.Tip_Forest, true),
        (TutorStep.Tip_DemonIsland1, true),
        (TutorStep.Tip_DemonIsland2, true),
        (TutorStep.Tip_Friend, true),
        (TutorStep.Tip_BabyHome, true),
        (TutorStep.Tip_BabySuit, true),
    ];

    /// <summary>The same of the Far Shore.</summary>
    static readonly (TutorStep Step, bool Waits)[] ladderOfShore =
    [
        (TutorStep.Tip_DemonIsland_Craftsman, false),
        (TutorStep.Tip_DemonIsland_Obstacle, false),
        (TutorStep.Tip_DemonIsland_StormPort, false),
        (TutorStep.Tip_DemonIsland_EvilFog, true),
        (TutorStep.Tip_DemonIsland_Task1, true),
        (TutorStep.Tip_DemonIsland_Task2, true),
        (TutorStep.Tip_DemonIsland_Build, true),
        (TutorStep.Tip_DemonIsland_DemonShip1, true),
        (TutorStep.Tip_DemonIsland_Mine, true),
        (TutorStep.Tip_DemonIsland_Castle1, true),
        (TutorStep.Tip_DemonIsland_Castle2, true),
        (TutorStep.Tip_DemonIsland_CraftsmanGem1, true),
        (TutorStep.Tip_DemonIsland_CraftsmanGem2, true),
        (TutorStep.Tip_DemonIsland_MagicCraftsman, true),
    ];

    /// <summary>What the player may find out himself. Nobody is interrupted: these come when he has touched nothing for so many seconds.</summary>
    static readonly Dictionary<TutorStep, float> patience = new()
    {
        [TutorStep.SD_MergeStep3] = 20,
        [TutorStep.Tip_TapCoin] = 12,
        [TutorStep.Tome_TapEggNests] = 10,
        [TutorStep.Tip_DragonBook] = 15,
        [TutorStep.Tip_Brighter] = 10,
        [TutorStep.Tip_EggsMissing] = 10,
        [TutorStep.Tip_AllAsleep] = 8,
        [TutorStep.Tip_AwakeElf] = 15,
        [TutorStep.Tip_TapBubble] = 12,
        [TutorStep.Tip_ItemStore] = 5, [TutorStep.Tip_Discovery] = 10, [TutorStep.Tip_UnlockChest] = 8, [TutorStep.Tip_DailyTask] = 10, [TutorStep.Tip_FreeReward] = 10, [TutorStep.Tip_ItemBag] = 10,
        [TutorStep.Tip_DemonIsland_Craftsman] = 12,              // first he looks around on the Far Shore
        [TutorStep.Tip_DemonIsland_Build] = 6, [TutorStep.Tip_DemonIsland_Mine] = 10, [TutorStep.Tip_DemonIsland_DemonShip1] = 6, [TutorStep.Tip_DemonIsland_Castle1] = 10, [TutorStep.Tip_DemonIsland_Castle2] = 10,
        [TutorStep.Tip_DemonIsland_CraftsmanGem1] = 10, [TutorStep.Tip_DemonIsland_CraftsmanGem2] = 10, [TutorStep.Tip_DemonIsland_MagicCraftsman] = 10,
    };

    /// <summary>Asked of board and mist, never stored.</summary>
    public static LessonState State(TutorStep step)
    {
        if (OfFeatures.TryGetValue(step, out var lesson)) return lesson.State();
        if (Game.InDemonIsland) return LessonState.Over;

        switch (step)
        {
            case TutorStep.SD_MysteryIsland: return UI_TutorManager.Instance.CheckNewPlayer() ? LessonState.Ready : LessonState.Over;
            case TutorStep.SD_DragonEggs: return IfLaid(Globals.k_DEFAULT_EGG, (20, 12), [(19, 12), (21, 12), (21, 11)], isComing: false);
            case TutorStep.Tip_TapCoin: return IsUnderMist(FogGroupID.A) ? LessonState.Coming : IfAlive(PrefabDB.kPrefabName_Currency_Emblems, isComing: IsAny(PrefabDB.kPrefabName_Currency_Emblems));
            case TutorStep.Tip_ItemStore: return IsPending(TutorStep.Tip_TapCoin) || !HasComeHome(ReturnWithShop) ? LessonState.Coming
                : Assets.Has<Template>(Consts.UIPanel_UberShop) ? LessonState.Ready
                : LessonState.Over;
            case TutorStep.Tome_TapEggNests: return IfAlive(Nest, isComing: IsUnderMist(FogGroupID.B0) || IsAny(Nest));
            case TutorStep.Tip_DragonBook: return IsPending(TutorStep.Tome_TapEggNests) ? LessonState.Coming : HasEggsForBook ? LessonState.Ready : LessonState.Over;
            case TutorStep.Tip_AllAsleep:
                if (LevelDataManager.Level1EverCompleted) return LessonState.Over;
                return Monster.AllMonstersAlseep ? LessonState.Ready : LessonState.Coming;
            case TutorStep.Tip_TapBubble:                   // the first one hangs over new land, or else comes from the first islet
                return Tools.GetDrawnObjectsByCategoryID(CategoryID.LootBallReward, OwnedOnly: true) is { Count: > 0 } ? LessonState.Ready
                    : GoodsShipManager.Instance.AllShipDataList.Count > 0 || !LevelDataManager.Level1EverCompleted ? LessonState.Coming : LessonState.Over;
            case TutorStep.Tip_SoulEgg1: return IsUnderMist(FogGroupID.C) ? LessonState.Coming : IfLaid("Element_SoulEgg_5", (15, 18), [(17, 18), (15, 17), (15, 16)], isComing: false);
            case TutorStep.Tip_SoulEgg2:
                if (IsPending(TutorStep.Tip_SoulEgg1)) return LessonState.Coming;
                return !IsOn(15, 18, WishEgg) || Board.Instance.GetCell(14, 18).Alive()?.Occupant.Alive() is not { Definition: { IsEgg: true, PrefabName: var kind } } || !IsOn(14, 19, kind) ? LessonState.Over
                    : Tools.GetDefAvailableObject(kind) is { Count: > DrawnObject.EnoughPartners } ? LessonState.Coming      // nobody spends a wish while he has a third one
                    : LessonState.Ready;
            case TutorStep.Tip_AwakeElf: return Once(!IsPending(TutorStep.Tip_AllAsleep) && !IsPending(TutorStep.Tip_TapBubble) && Monster.AllMonstersAlseep && !CanGoToIslet);
            case TutorStep.Tip_Discovery: return !IsUnderMist(FogGroupID.E) ? LessonState.Over : Once(!IsUnderMist(FogGroupID.C) && HasFivePlaces);
            case TutorStep.Tip_HomeLevelGoal: return Once(!IsUnderMist(FogGroupID.E));
            case TutorStep.Tip_UnlockChest: return Once(LevelDataManager.UnlockedBoxRewardsYet()
                && VictoryChestManager.CanStartUnlocking()
                && Array.Exists(VictoryChestManager.chestsInventory, static chest => chest.GetState() == VictoryChestState.Locked));
            case TutorStep.Tip_DailyTask or TutorStep.Tip_CompleteLevel_hard: return Once(!IsUnderMist(FogGroupID.D) && LevelDataManager.GetLevel4Data() is { EverCompleted: true });
            case TutorStep.Tip_FreeReward when HasComeHome(ReturnWithGifts): return LessonState.Over;       // he has found them
            case TutorStep.Tip_FreeReward: return Once(!IsPending(TutorStep.Tip_DailyTask) && (!IsUnderMist(FogGroupID.H) || DrawnObject.TotalDragonPower >= PowerForGifts));
            case TutorStep.Tip_GetLevelElf2 when LocalDB.GetLoginDayCount() > DaysOfDiscovery: return LessonState.Over;     // bubbles are nothing new to him
            case TutorStep.Tip_GetLevelElf2:
                if (LevelDataManager.LevelData[Consts.LEVEL_START_4_CHALLENGE] is not { EverCompleted: true }) return LessonState.Coming;
                return TutorTargets.Of(nameof(CategoryID.LootBallReward), "").That(Filter.LootOrbWithChallengeReward).Count > 0 ? LessonState.Ready
                    : GoodsShipManager.Instance.AllShipDataList.Count > 0 ? LessonState.Coming : LessonState.Over;
            case TutorStep.Tip_ItemBag: return Once(!IsUnderMist(FogGroupID.D) && (Tools.GetDrawnObjectsByCategoryID(CategoryID.LootBallReward, OwnedOnly: true)?.Count ?? 0) > BallsWithoutBag);
        }

        // All others need the first land that comes out of the mist. When much more is there, or the camp glows, it is too late for them.
        if (!IsUnderMist(FogGroupID.B) || DrawnObject.TotalDragonPower >= PowerOfKnowing) return LessonState.Over;

        bool isDragged = RemoteConfigData.GetRemoteConfigBoolean(RemoteConfigKey.tutorials, "show");
        switch (step)
        {
            case TutorStep.SD_MergeStep1: return IfLaid("PlainGrass", (22, 13), [(22, 14), (22, 12), (23, 12)], isComing: IsUnderMist(FogGroupID.A0));
            case TutorStep.SD_MergeStep2: return IfLaid("Dreamflower_1", (23, 13), [(22, 13), (24, 13), (25, 13)], isComing: IsAhead(TutorStep.SD_MergeStep1));
            case TutorStep.Tome_Essence_drag when isDragged:
            case TutorStep.Tome_Essence when !isDragged:
                return IsOn(23, 13, Flower) && FirstAwake is { } awake ? Once(awake.MonsterState is MonsterStateID.Idle or MonsterStateID.Wander)
                    : IsAhead(TutorStep.SD_MergeStep2) ? LessonState.Coming
                    : LessonState.Over;
            case TutorStep.SD_TapBall: return IfAlive(PrefabDB.kPrefabName_LifeEssence, isComing: IsDewOnItsWay || IsAhead(TutorStep.Tome_Essence_drag) || IsAhead(TutorStep.Tome_Essence));
            case TutorStep.SD_TapBall_02: return IfAlive(Orb, isComing: DrawnObject.CategoryObjects.GetValueOrDefault(CategoryID.LifeParticles) is { Count: > 0 } || IsAhead(TutorStep.SD_TapBall));
            case TutorStep.SD_MergeStep3 when !IsUnderMist(FogGroupID.A): return LessonState.Over;      // he has woken somebody himself
            case TutorStep.SD_MergeStep3: return IfLaid("Dragon_Rock_0", (26, 14), [(25, 14), (27, 14), (27, 13)], isComing: IsAhead(TutorStep.SD_TapBall_02));
            default: return LessonState.Over;
        }
    }

    static LessonState Once(bool isTime) => isTime ? LessonState.Ready : LessonState.Coming;

    /// <summary>Before that nobody is shown what is sold.</summary>
    internal static bool KnowsCamp => LocalDB.GetLoginDayCount() > DaysOfDiscovery && (!IsUnderMist(FogGroupID.F) || !IsUnderMist(FogGroupID.E) && HasFivePlaces);

    static bool HasFivePlaces => LevelManager.Instance.GetUnlockLevelData().maxCanPlayLevelIndex >= PlacesToKnow;

    internal static bool IsUnderMist(FogGroupID group) => Board.Instance.m_fogMap?.Has(group) == true;

    static bool IsOn(int x, int y, string kind) => Board.Instance.GetCell(x, y) is { Fogged: false, Occupant: { Dead: false } thing } && thing.GetPrefabName == kind;

    /// <summary>Things to merge lie where the map has them, and there is room for the one that is moved.</summary>
    static LessonState IfLaid(string kind, (int X, int Y) free, (int X, int Y)[] places, bool isComing) =>
        Board.Instance.GetCell(free.X, free.Y) is not { EmptyAndAlive: true } room || !Array.TrueForAll(places, place => IsOn(place.X, place.Y, kind)) ? isComing ? LessonState.Coming : LessonState.Over
        : room.IsCovered ? LessonState.Coming : LessonState.Ready;     // the last mist is still lifting

    static LessonState IfAlive(string kind, bool isComing) =>
        DrawnObject.GetDefObject(kind) is { } all && all.Exists(static one => !one.Dead && !one.InFog)
            ? all.Exists(static one => one.AvailableForGeneralUse) ? LessonState.Ready : LessonState.Coming
            : isComing ? LessonState.Coming : LessonState.Over;

    static bool IsAny(string kind) => DrawnObject.GetDefObject(kind) is { Count: > 0 };

    /// <summary>Whoever can still go out has something better to do than to wake somebody.</summary>
    static bool CanGoToIslet =>
        LevelManager.Instance is var places && places.GetActiveLevelData(places.GetUnlockLevelData().maxCanPlayLevelIndex) is { } next && Currencies.GetCurrencyAmount(CurrencyID.Energy) >= places.GetEntryCost(next);

    /// <summary>Eggs of both kinds that the first land has.</summary>
    static bool IsThereAChoice => Array.TrueForAll(["Dragon_Rock_0", Consts.ElfPath_Dragon_Green_0], static kind => Tools.GetDefAvailableObject(kind) is { } eggs && eggs.Count > DrawnObject.EnoughPartners);

    static bool HasEggsForBook => Tools.GetDefAvailableObject(Consts.ElfPath_Dragon_Green_0) is { Count: >= EggsForBook };

    internal static Monster? FirstAwake => Monster.ActiveMonsters.Find(static one => one.GetPrefabName == Consts.ElfPath_Dragon_Crimson_1);

    /// <summary>Somebody fetches or brings it, or could.</summary>
    static bool IsDewOnItsWay => Monster.CountNumInState(MonsterStateID.Harvest) + Monster.CountNumInState(MonsterStateID.DropItem) > 0 || IsOn(23, 13, Flower) && FirstAwake != null;

    /// <summary>The game was stopped while a brookling fetched the dew: it begins anew.</summary>
    static void HelpAlong(TutorStep step)
    {
        if (step != TutorStep.SD_TapBall || FirstAwake is not { MonsterState: MonsterStateID.Idle or MonsterStateID.Wander } brookling) return;
        if (IsOn(23, 13, Flower) && Board.Instance.GetCell(23, 13)!.Occupant is { } flower && flower.TryReserveForHarvest(brookling, AutonomyLevelID.UserDirected))
            brookling.InitiateHarvestOnReservedObject(flower, AutonomyLevelID.UserDirected);
    }

    /// <summary>Where the first dew is set down: in the open, and not behind who brings it.</summary>
    internal static readonly (int X, int Y) CellOfDew = (24, 12);

    internal static MetaCell? PlaceOfDew => Game.InAHomeArea && IsPending(TutorStep.SD_TapBall) && Board.Instance.GetMetaCell(CellOfDew.X, CellOfDew.Y, 1, 1) is { Occupied: false } place ? place : null;

    /// <summary>The first light wakes what the next lesson is about.</summary>
    internal static Cell? PlaceOfFirstLight =>
        Game.InAHomeArea
            && IsPending(TutorStep.SD_TapBall_02)
            && DrawnObject.GetDefObject(Orb)?.Find(static one => one.Dead).Alive()?.m_metaCell?.Anchor is { DeathComponent.NeedsMoreHealing: true } cell
            ? cell
            : null;
}
