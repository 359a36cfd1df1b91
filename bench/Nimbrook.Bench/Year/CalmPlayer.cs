using Nimbrook.Engine;
using Nimbrook.Tests;

namespace Nimbrook.Bench;

/// <summary>Spends an evening in the camp: takes what is free, merges what lies about, lets others gather, goes to an islet while there is energy. He does only what a finger can do, and knows only what can be seen.</summary>
sealed class CalmPlayer
{
    const float SecondsOfTap = 0.6f, SecondsOfDrag = 1, SecondsToThink = 1.5f, SecondsToArrive = 40, SecondsOfHelp = 8, SecondsOfWork = 3, SecondsToTakeAll = 4, SecondsBetweenShops = 60;
    const float SecondsForIslet = 60, SecondsElsewhere = 130, SecondsOfPatience = 12, SecondsForStepInWood = 4, SecondsNextDoor = 10, SecondsBetweenLands = 270, SecondsAtHome = 150, SecondsToOpen = 80;
    const int RoomToUnpack = 8, LeastRoom = 5, DearGems = 20, KindsForHelp = 4, WayThroughWood = 10, WondersOfAKind = 5, MostUnopened = 25, CoinsLeft = 5;

    static readonly Shelf[] boards = [Shelf.Today, Shelf.Week, Shelf.Events, Shelf.Board, Shelf.Camp, Shelf.Shop];

    readonly GameHost game;
    readonly Newcomer hand;
    readonly double came, end;
    readonly HashSet<string> tried = [];                    // that led to nothing this evening
    readonly HashSet<LevelData> islets = [];                // this evening
    readonly HashSet<DrawnObject> asked = [];
    readonly Func<bool>[] atHome, elsewhere;                // what he does, the first that can be done
    string lastMove = "";
    double leaves;                                          // the driftland
    int visits;

    public List<string> Notes { get; } = [];
    public int Merges { get; private set; }                 // in the camp
    public double FirstMerge { get; private set; } = -1;    // seconds after he came
    public double Idle { get; private set; }                // seconds in which he could only watch
    public Dictionary<string, int> Seconds { get; } = [];   // at home and on lands, for each kind of move

    static double Now => Time.RealNow;
    static Level? Here => Nimbrook.Game.Instance.CurrentLevel;

    public CalmPlayer(GameHost game, float seconds)
    {
        (this.game, came, end) = (game, Now, Now + seconds);
        hand = new(game) { Plan = Plan };
        atHome = [Take, BeginMerging, Tidy, LetHelp, GreetFriends, LookIntoShop, Build, GoOut, MergeBrooklings, MakeRoom, SellSpare, OpenSome, Merge, Open, WalkThroughWood, Travel, Buy, Send];
        elsewhere = [Take, MakeRoom, Open, Merge, MergeBrooklings, Send, Purse.LightLanterns];
    }

    public void Play()
    {
        for (double idle = 0; Now < end;)
        {
            double began = Now;
            int gems = Currencies.Premium;
            string place = Newcomer.Place;
            bool hasDone = Nimbrook.Game.InALevelArea ? PlayIslet() : Answer() || hand.Play() || IsFreeElsewhere && Plan();
            game.Seconds(hasDone ? 0.3f : 1);
            LookAtLand();
            if (gems - Currencies.Premium >= DearGems) Note($"paid {gems - Currencies.Premium} gems in {place}");
            idle = hasDone || Newcomer.Place != place ? 0 : idle + Now - began;      // a lesson that comes because he rests has not kept him waiting
            if (!hasDone) Idle += Now - began;
            if (idle < SecondsOfPatience) continue;

            if (UI_TutorManager.Instance.IsTutoring()) Note($"a lesson holds him: {Newcomer.Place}");
            if (UIManager.HasUI()) Leave();
            else if (!Nimbrook.Game.InHomeCampArea) GoHome();
            idle = 0;
        }
        GoHome();
    }

    /// <summary>Where nothing can be seen, something can be put.</summary>
    void LookAtLand()
    {
        if (Nimbrook.Game.IsChangingScenes || !Nimbrook.Game.InAHomeArea) return;

        foreach (var cell in Board.Instance.AllCells)
            if (cell.Occupant is { } there && (there.IsDestroyed || there.m_metaCell is not { } place || !place.Cells.Contains(cell)))
                Note($"{cell} is not free, and nothing is there: {(there.IsDestroyed ? "destroyed" : there.MatchState)}, {lastMove}");
    }

    static bool IsFreeElsewhere => (Nimbrook.Game.InAnEventArea || Nimbrook.Game.InDemonIsland) && !UIManager.HasUI() && !UI_TutorManager.Instance.IsTutoring() && !Nimbrook.Game.IsChangingScenes;

    /// <summary>A panel that he has seen this evening has nothing new to offer.</summary>
    bool Answer()
    {
        if (!UIManager.HasUI() || UI_TutorManager.Instance.IsTutoring() || Once(Newcomer.Place)) return false;

        game.Play("0 key Escape");
        return true;
    }

    /// <summary>A panel asks for nothing that he knows.</summary>
    void Leave()
    {
        game.Play("0 key Escape");
        game.Seconds(1);
        if (!UIManager.HasUI()) return;

        Note($"no way out of {Newcomer.Place}");
        game.Seconds(UIManager.Instance.CloseAllUI());
    }

    void Note(string what)
    {
        if (!Notes.Contains(what)) Notes.Add(what);
    }

    /// <summary>One thing of what can be done on land of his own. False when he can only watch.</summary>
    bool Plan()
    {
        if (!Nimbrook.Game.InHomeCampArea && Now > leaves) return GoHome();
        if (Nimbrook.Game.InDemonIsland && Shore.DoNext()) return After(SecondsOfWork);

        double began = Now;
        if (Array.Find(Nimbrook.Game.InHomeCampArea ? atHome : elsewhere, static move => move()) is not { } next) return false;

        lastMove = next.Method.Name;
        Seconds[lastMove] = Seconds.GetValueOrDefault(lastMove) + (int)(Now - began + 0.5);
        return true;
    }

    /// <summary>What is free lies on the boards, in letters, on golden stars and under lifted mist.</summary>
    bool Take()
    {
        if (!Nimbrook.Game.InAHomeArea) return false;
        if (GoalManager.StarGoals.Concat(Here!.Data!.AllGoalsIDMap.Values).FirstOrDefault(static goal => goal is { Complete: true, Receive: false, IsFogGoal: false }) is { } done && Once(done.LocalID))
        {
            done.DropReward();
            return After(SecondsOfTap);
        }
        if (!Nimbrook.Game.InHomeCampArea) return false;
        if (Board.Instance.m_fogMap!.FogAreas.Values.FirstOrDefault(static mist => mist is { HasEnough: true, Key.IsLocked: false, m_inCompletionPhase: false }) is { } bright && Once($"mist {bright.m_fogGroup}"))
        {
            bright.Tapped();
            return After(3);
        }
        if (Once("take all"))
        {
            UIPanel_MainPanel.TakeEverything();
            return After(SecondsToTakeAll);
        }
        var gifts = MailC.Instance.mailDataList.FindAll(static letter => letter is { HasRewardReceive: true, hasRead: false, IsClosed: false, IsControl: false });
        if (gifts.Find(letter => Once($"letter {letter.mailId} {letter.mailStartTime} {letter.mailTitle}")) is { } letter)
        {
            MailC.Instance.Receive(letter).Forget();
            return After(SecondsOfTap / 2);
        }
        var trader = DailyQuestManager.Instance;
        if (trader.GetCountOfRequestedItemAvailableInCamp >= trader.GetRemainingItemCount && trader.CollectAvailableItemsFromCamp() > 0) return trader.ReceiveAll() | After(SecondsOfDrag);
        if (boards.SelectMany(UIPanel_MainPanel.On).FirstOrDefault(card => card.HasGift && Once(card.Name)) is not { } gift) return false;

        (gift.Take ?? gift.Tapped)?.Invoke();
        if (gift.HasGift && gift.Take != null) gift.Tapped?.Invoke();
        return After(1);
    }

    bool Once(string what) => tried.Add(what);

    bool After(float seconds)
    {
        game.Seconds(seconds);
        return true;
    }

    /// <summary>Nobody spends his whole evening with what a grown camp gives in a day.</summary>
    bool OpenSome() => Seconds.GetValueOrDefault(nameof(OpenSome)) < SecondsToOpen && Open();

    /// <summary>Bubbles, coins, chests, wonders: whatever gives something to a tap and has room for it. What a card points to comes first, then what is gone afterwards.</summary>
    bool Open()
    {
        int room = Board.Instance.EmptyLivingCells.Count;
        List<MatchObjectDefinition> missing = [.. Purse.MissingParts];
        var things = DrawnObject.GetAllDrawnObjects()
            .OrderByDescending(thing => missing.Count > 0 && Sources.ShareOf(missing, thing.Definition!) >= Sources.Sometimes)
            .ThenBy(static thing => thing.Definition is { TapBehavior.RechargesTaps: true });
        foreach (var thing in things.ToArray())
        {
            if (thing is not { AvailableForGeneralUse: true, Definition: { TapBehavior: { } tap } kind, OnTapRequiresPayment: false } || !thing.HasTapsAvailable()) continue;
            if (asked.Contains(thing) || tried.Contains("tap " + kind.PrefabName)) continue;
            if (kind.HasCategory(CategoryID.MonsterHouse) || room < (kind.HasCategory(CategoryID.LootOrbs) ? LeastRoom : tap.CreateOnTap != null ? RoomToUnpack : 0)) continue;
            if (kind.PrefabName.StartsWith("Life_", StringComparison.Ordinal) && (Board.Instance.DeadCells.Count == 0 || DrawnObject.GetDefObject(kind.PrefabName)!.Count is > 1 and < 6)) continue;     // three of it heal more

            int taps = thing.m_tapsLeft;
            thing.Tapped();
            if (kind.ConfirmOnTap) thing.ConfirmedTap();
            game.Seconds(SecondsOfTap);
            if (thing.IsDestroyed || thing.m_tapsLeft != taps) return true;

            asked.Add(thing);
            if (!kind.HasCategory(CategoryID.LootOrbs)) tried.Add("tap " + kind.PrefabName);
            return true;
        }
        return false;
    }

    /// <summary>Great things first, five where there are five. On hushed land they wake what lies beside them.</summary>
    bool Merge()
    {
        var kinds = DrawnObject.DrawnObjectLists
            .Where(static kind => kind is { Key: { Matchable: true, MatchRecipe: not null, RequiresCellPlacement: true }, Value.Count: > 2 })
            .OrderByDescending(static kind => kind.Key.IsEgg)
            .ThenByDescending(static kind => kind.Key.ItemLevel);
        foreach (var (kind, all) in kinds.ToArray())
        {
            var free = all.FindAll(static one => one.m_metaCell != null && !one.Dead && one.IsInADraggableState() && !one.OnTapRequiresPayment);
            if (free.Count == 0 || tried.Contains(kind.PrefabName)) continue;
            if (all.Exists(static one => one is { Dead: true, InFog: false })
                && MergeMove.ToMerge(kind.PrefabName) is { Partners.Count: > 1 } wakes
                && Drop(wakes))
                return HasMerged();
            if (free.Count > 2 && Gather(free.GetRange(0, free.Count >= 5 ? 5 : 3))) return HasMerged();

            if (free.Count > 2) tried.Add(kind.PrefabName);
        }
        return false;
    }

    bool BeginMerging() => Merges == 0 && Merge();

    bool HasMerged()
    {
        if (Merges++ == 0) FirstMerge = Now - came;
        return After(SecondsOfDrag);
    }

    bool Gather(List<DrawnObject> alike)
    {
        var first = alike[0];
        var last = first.m_metaCell!;
        foreach (var one in alike.Skip(1))
        {
            if (one.IsDestroyed || !PutBeside(one, last, alike)) break;

            last = one.m_metaCell!;
            game.Seconds(SecondsOfDrag);
            if (first.IsDestroyed || !first.Idle) return true;     // three have met
        }
        if (alike.Exists(static one => one && one.Idle && one.TryFindAndTriggerAnyMerges())) return true;

        // On the shore one has to lie over the other.
        if (!Nimbrook.Game.InDemonIsland || !first.Idle || last.Anchor.Occupant is not { Idle: true } there || !first.TrySwapObjectWith_OrMatchOverlap(there)) return false;

        game.Seconds(SecondsOfDrag);
        return first.IsDestroyed || !first.Idle;
    }

    /// <summary>Where no place is free, something else makes room.</summary>
    static bool PutBeside(DrawnObject thing, MetaCell at, List<DrawnObject> alike)
    {
        var kind = thing.Definition!;
        if (Board.Instance.GetEmptyMetaCellNear(at, new(kind) { Radius = 1 }) is { } beside) return Put(thing, beside);
        if (kind.AreaInTiles > 1 || thing.m_metaCell is not { } from) return false;

        var near = new[] { at.Anchor.m_left, at.Anchor.m_right, at.Anchor.m_up, at.Anchor.m_down };
        if (near.Any(cell => cell is { Occupant: { } there } && there == thing)) return true;
        if (Array.Find(near, cell => cell is { Dead: false, Occupant: { Definition.AreaInTiles: 1 } other } && !alike.Contains(other) && other.IsInADraggableState()) is not { Occupant: { } moved } place) return false;

        thing.VacateMetaCell();
        return Put(moved, from) && Put(thing, new(place));
    }

    static bool Drop(MergeMove move) =>
        move.Target.Occupant is { } below ? move.Thing.TrySwapObjectWith_OrMatchOverlap(below) : Put(move.Thing, new(move.Target)) && move.Thing.TryFindAndTriggerAnyMerges();

    static bool Put(DrawnObject thing, MetaCell place)
    {
        if (!thing.OccupyMetaCell(place)) return false;

        thing.SetRootPosition(place.Center);
        return true;
    }

    bool MergeBrooklings()
    {
        if (DrawnObject.DrawnObjectLists.Keys.FirstOrDefault(static kind => kind is { RequiresCellPlacement: false } && kind.HasCategory(CategoryID.Dragons) && ElvesBook.MergeSize(kind) > 0) is not { } small) return false;

        return ElvesBook.Merge(small) != null && After(3);
    }

    /// <summary>There is always something to do at home. He has come to see something, too.</summary>
    bool GoOut() => Now - came > SecondsAtHome && (WalkThroughWood() || Travel());

    /// <summary>To the next islet, to one that still has stars, or to a land that passes by.</summary>
    bool Travel()
    {
        if (Nimbrook.Game.IsChangingScenes || !Lessons.IsWayToIsletsOpen || end - Now < SecondsForIslet) return false;

        var unwon = LevelDataManager.LevelIndexInfoDict.Keys.Select(LevelManager.Instance.GetActiveLevelData).OfType<LevelData>().Where(static level => level.IsUnLock() && level.HasEmptyStar).ToList();
        if (LevelDataManager.KnowsIslets && Once($"land {(unwon.Count > 0 ? 0 : (int)((Now - came) / SecondsBetweenLands))}") && Lands().ToList() is { Count: > 0 } lands)
        {
            lands[(TimeC.Cn.Now.DayOfYear + visits++) % lands.Count]();
            leaves = Now + SecondsElsewhere;
            return Arrive();
        }
        var open = unwon.FindAll(level => !islets.Contains(level));
        if (open.Count > 0 && open.Min(LevelManager.Instance.GetEntryCost) > Currencies.Energy && Purse.IsCheap(Currencies.CostToBoostEnergy)) Currencies.Event_EnergyBoostPurchaseRequested();
        open.RemoveAll(static level => LevelManager.Instance.GetEntryCost(level) > Currencies.Energy);
        if ((open.Find(static level => !level.EverCompleted) ?? open.FirstOrDefault()) is not { } next) return false;

        islets.Add(next);
        return LevelManager.Instance.EnterLevelAndChargeEnergy(next.LevelID) && Arrive();
    }

    /// <summary>Open to him today. He sees one of them an evening, and a second one when no islet is left to win.</summary>
    static IEnumerable<Action> Lands()
    {
        if (EventArea.Event.IsRunning) yield return static () => EventVisit.Enter(EventArea.Event);
        if (EventArea.Festival.IsRunning) yield return static () => EventVisit.Enter(EventArea.Festival);
        if (DemonIslandManager.Instance.CanCrossOver) yield return DemonIslandManager.Instance.CrossOver;
    }

    bool Arrive()
    {
        string from = Nimbrook.Game.CurrentLevelID;
        if (!game.Until(() => Nimbrook.Game.CurrentLevelID != from && Nimbrook.Game.GameState == GameStateID.InLevel && !Nimbrook.Game.IsChangingScenes, SecondsToArrive)) Note($"never arrived from {from}");
        return true;
    }

    bool PlayIslet()
    {
        if (CommonUISystem.Instance.bringHomeMenu is { isShowUI: true }) Purse.TakeHome(Here!.Win!);
        if (Here is not { m_state: LevelStateID.Playing } level || UIManager.HasUI() || UI_TutorManager.Instance.IsTutoring()) return hand.Play();
        if (new LevelPlayer(game).Play(level.Data!.IsChallenge ? null : () => game.Seconds(SecondsToThink))) return true;

        if (level.m_state == LevelStateID.Playing) Note($"no move left on {level.Data!.LevelID}");
        return GoHome();
    }

    bool GoHome()
    {
        if (Nimbrook.Game.InHomeCampArea && Nimbrook.Game.GameState == GameStateID.InLevel && !Nimbrook.Game.IsChangingScenes) return false;

        game.Until(static () => !Nimbrook.Game.IsChangingScenes, SecondsToArrive);
        if (!Nimbrook.Game.InHomeCampArea) Nimbrook.Game.Instance.LoadLevel(Consts.LEVEL_HOME);
        if (!game.Until(static () => Nimbrook.Game.InHomeCampArea && Nimbrook.Game.GameState == GameStateID.InLevel && !Nimbrook.Game.IsChangingScenes, SecondsToArrive)) Note("never came home");
        return true;
    }

    static bool IsFull(CurrencyID purse) => Currencies.GetCurrencyAmount(purse) > Currencies.GetCurrencyCaps(purse) * 3 / 4;

    /// <summary>As far as the second golden clearing. A hushling is sung to sleep for a few gems or a clip, or keeps the basket.</summary>
    bool WalkThroughWood()
    {
        var wood = ForestManager.Instance;
        if (!wood.IsRunning || !wood.CheckForestOpen() || !wood.IsFree && !wood.IsContinue || !Once("wood")) return false;

        if (wood.IsContinue) wood.ContinueGame();
        else wood.StarGame();
        var end = RunEnd.Left;
        for (int answer; wood.CurForestLevel <= WayThroughWood; game.Seconds(SecondsForStepInWood))
        {
            answer = wood.CompleteCurLevel(wood.SafeLevelCount == ForestManager.Revived);
            if (answer == ForestManager.FirstOfTwo && !(Purse.IsCheap(wood.CurLevelData!.extraRewardPrice) && wood.BuySecondChest())) wood.LeaveSafeLevel();
            if (answer != ForestManager.Hushling || Purse.IsCheap(wood.GetReviveCost()) && wood.BuyRevive()) continue;
            if (!wood.CanVideoRevive)
            {
                end = RunEnd.GivenUp;
                break;
            }
            wood.Revive(video: true);
        }
        wood.TakeHome(end);
        return true;
    }

    /// <summary>Whoever asks is welcome, and everybody gets a gift for his.</summary>
    bool GreetFriends()
    {
        if (!FirestoreSocialDataManager.HasMessages || !Once("friends")) return false;

        var friends = FirestoreSocialDataManager.Instance;
        foreach (string who in FirestoreSocialDataManager.MsgInviteDic.Keys.ToArray()) friends.RequestAcceptFriend(who);
        if (FirestoreSocialDataManager.MsgGiftList.ToArray() is { Length: > 0 } gifts)
        {
            friends.RequestBatchHandleGift(1, gifts);
            friends.RequestBatchHandleGift(2, gifts);
        }
        game.Seconds(SecondsNextDoor);
        friends.RequestGetProcessGift();
        return After(1);
    }

    /// <summary>The broom stands in the brook when much lies far from its like.</summary>
    bool Tidy()
    {
        if (!Broom.IsThere || OpenHelper() is not { } helper) return false;

        helper.OnTidyBtnClick();
        return After(SecondsOfHelp);
    }

    /// <summary>Once a day the helper behind "Camp" merges all that can be merged for nothing.</summary>
    bool LetHelp()
    {
        if (LocalDB.GetHomeFreeMergeTimes() < 1 || DrawnObject.DrawnObjectLists.Count(static kind => kind.Key is { Matchable: true, MatchRecipe: not null } && kind.Value.Count > 2) < KindsForHelp) return false;
        if (!Once("helper") || OpenHelper() is not { } helper) return false;

        helper.mergeTab.Value = true;
        game.Seconds(1);
        helper.OnMergeBtnClick();
        return After(SecondsOfHelp);
    }

    UIPanelMergeAssistant? OpenHelper()
    {
        UIPanel_MainPanel.On(Shelf.Camp).FirstOrDefault(static card => card.Name == "mergeAssistantBtn")?.Tapped!();
        game.Seconds(1);
        return UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_MergeAssist).Alive() as UIPanelMergeAssistant;
    }

    /// <summary>Eggs, nests and chests to which he hasn't come yet. One or two of a kind wait for a third.</summary>
    static int Unopened => DrawnObject.DrawnObjectLists
        .Where(static kind => kind.Key.IsEgg || Array.Exists([CategoryID.Nests, CategoryID.TreasureChests, CategoryID.MapleChest], kind.Key.HasCategory))
        .Sum(static kind => Math.Max(0, kind.Value.Count - 2));

    bool LookIntoShop() => Once($"shop {(int)((Now - came) / SecondsBetweenShops)}") && (SpendEvenings() || Purse.BuyLand() && After(2) || Buy());

    /// <summary>The shop asks on a page of its own.</summary>
    bool SpendEvenings()
    {
        if (Purse.WishForEvenings is not { } wish || wish.Price > QuenbySdk.Evenings || !Once($"product {wish.Product}")) return false;

        wish.Order();
        game.Seconds(1);
        game.Tap("UIPanel_SpendEvenings/Container/Yes");
        Note($"paid {wish.Price} evenings for {Billing.GetBillingTitle($"{wish.Product}")}");
        return After(2);
    }

    /// <summary>What costs nothing, what a wish can use, and else what costs little of what he has. From a full purse he buys whatever he can, best of all what he doesn't know.</summary>
    bool Buy()
    {
        if (Board.Instance.EmptyLivingCells.Count < RoomToUnpack || Unopened > MostUnopened) return false;

        var wished = GoalManager.StarGoals.Where(static goal => !goal.Complete).Select(static goal => goal.PrefabName).Concat(ChainGoalManager.Instance.Shown.Select(static task => task.TargetPrefab))
            .Where(static name => name != "").Select(ChainOf).ToHashSet();
        var all = ((ShopTab[])[ShopTab.Egg, ShopTab.Chest, ShopTab.Build, ShopTab.Timed]).SelectMany(UberShopSystem.WaresOf).ToList();
        foreach (var ware in all)
            if (ware.ReadyToUnlock) OfferClaim.Run(() => ShopSaveManager.NewUnlockActivated(ware.SaveID));
        var missing = Purse.MissingParts;
        var wares = all.Where(ware => ware is { Unlocked: true, IsSoldOut: false } && !tried.Contains(ware.SaveID)).OrderByDescending(IsWanted).ThenByDescending(static ware => ware.BaseCost);
        if (wares.FirstOrDefault(ware => ware.IsFree || ware.GetCurrentCost() * (IsMissing(ware) ? 1 : IsWanted(ware) ? 1.2 : IsFull(ware.CurrencyType) ? 1 : 4) <= Purse.For(ware.CurrencyType, IsWanted(ware))) is not { } cheap) return false;

        bool isBought = cheap.BuyOntoBoard(cheap.GetCurrentCost()) == TradeResult.Done;
        if (!isBought || !IsMissing(cheap)) tried.Add(cheap.SaveID);            // one of the others is enough for an evening
        return After(2);

        bool IsMissing(ShopWare ware) => (ware.ObjectDef?.EggsInside ?? ware.ObjectDef) is { } thing && missing.Contains(thing);
        bool IsWanted(ShopWare ware) => wished.Contains(ChainOf(ware.PrefabName)) || ware.ObjectDef is { HasChain: true, IsKnown: false } || Purse.IsNestOfNew(ware);
    }

    /// <summary>"Dragon_Zephyr" for the egg and for whoever hatches from it.</summary>
    static string ChainOf(string thing) => string.Join('_', thing.Split('_').TakeWhile(static part => part is not [>= '0' and <= '9', ..]));

    /// <summary>What waits for a builder, and once an evening all go to the monument.</summary>
    bool Build()
    {
        var monuments = DrawnObject.GetAllDrawnObjects().Where(static thing => thing.AvailableForGeneralUse && thing.Node.Get<VeldmarkMonument>() != null);
        if (monuments.FirstOrDefault(static thing => thing.Definition is { ChainObj: { } chain } kind && chain.GetNextAfter(kind) != null) is { } monument && Once("monument"))
        {
            Monster.SendAllAvailableToWorkOn(monument).Forget();
            return After(SecondsOfTap);
        }
        if (Monster.FindAvailableDragon() is not { }) return false;
        if (DrawnObject.GetAllDrawnObjects().Find(thing => thing is { AvailableForGeneralUse: true, Unbuilt.needActivate: true } && !asked.Contains(thing)) is not { } site) return false;

        asked.Add(site);
        site.DoubleTapped();
        return After(SecondsOfTap);
    }

    /// <summary>Somebody who is free gathers what grows, or knocks at a boulder.</summary>
    bool Send()
    {
        if (Monster.FindAvailableDragon() is not { } || Board.Instance.EmptyLivingCells.Count < LeastRoom) return false;
        var things = DrawnObject.GetAllDrawnObjects().FindAll(static thing => thing is { AvailableForGeneralUse: true } and not Being);
        if (things.Find(thing => thing.HasActionsAvailable(AutonomyLevelID.UserDirected) && !asked.Contains(thing)) is not { } work) return false;

        asked.Add(work);
        work.DoubleTapped();
        return After(2);
    }

    /// <summary>Of a wonder some are enough, when the purse has room and no coins lie about.</summary>
    bool SellSpare()
    {
        if (DrawnObject.CategoryObjects.GetValueOrDefault(CategoryID.Coins)?.Count > CoinsLeft) return false;

        int room = Currencies.GetCurrencyCaps(CurrencyID.Emblems) - Currencies.Emblems;
        if (DrawnObject.DrawnObjectLists.Where(static kind => kind.Key.HasCategory(CategoryID.Wonders) && kind.Value.Count > WondersOfAKind).SelectMany(static kind => kind.Value)
            .FirstOrDefault(one => one is { Idle: true, Dead: false, SellValue: > 0 } && one.SellValue <= room && one.IsInASellableState()) is not { } spare) return false;

        spare.TrySell(disableConfirm: true);
        return After(SecondsOfTap);
    }

    /// <summary>Only when nothing fits any more. What he has most of goes first.</summary>
    bool MakeRoom()
    {
        if (Board.Instance.EmptyLivingCells.Count >= LeastRoom) return false;
        if (Merge()) return true;
        if (DrawnObject.DrawnObjectLists.Where(static kind => kind.Key.RequiresCellPlacement).SelectMany(static kind => kind.Value).Where(static one => one.Idle && !one.Dead && one.IsInASellableState() && one.SellValue < 50)
            .OrderBy(static one => one.Definition!.ItemLevel).FirstOrDefault() is not { } least) return false;

        Note($"sold for room: {least.GetPrefabName}");
        least.TrySell(disableConfirm: true);
        return After(SecondsOfTap);
    }
}
