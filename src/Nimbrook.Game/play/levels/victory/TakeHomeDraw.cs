/*
 * Fills the reward places of a won level: one for a chest, three free, three paid. From makes one
 * draw and runs its steps in a fixed order, from eggs and things that must be offered down to
 * whatever fills the rest, so earlier steps leave less room for later ones. Two tallies run side
 * by side: count and freeCount limit what is drawn, while freeSlots and paidSlots give out the
 * places. Offer raises the first pair and calls Add, which raises the second.
 */
namespace Nimbrook;

/// <summary>Draws what can be taken home from a won level: up to three things for nothing and three for gems.</summary>
public sealed class TakeHomeDraw
{
    public const int ChestSlot = 0, FirstFreeSlot = 1, FirstPaidSlot = 4;
    const int MostOfAKind = 3;
    const string OtherCoin = "Magic_Coin_3_Root";

    static readonly int Most = LevelDataManager.GetNumPickAndChooseRewardsAllowed();

    readonly LevelData level;
    readonly bool hasFirstDropReward, isLesson;
    readonly List<TakeHomeOffer> offers = [];
    int freeSlots, paidSlots;                               // used, also those that stay empty
    int count, freeCount;

    bool HasFreeRoom => freeCount < MostOfAKind;
    bool HasPaidRoom => count - freeCount < MostOfAKind;
    bool IsFull => count >= Most;

    TakeHomeDraw(LevelData level)
    {
        this.level = level;
        hasFirstDropReward = level.FirstGift != null;
        isLesson = level.LevelIndex == 2 && UI_TutorManager.Instance.GetTutorState(TutorStep.SD_Rewards);
    }

    public static List<TakeHomeOffer> From(LevelData level)
    {
        var draw = new TakeHomeDraw(level);
        draw.OfferChest();
        draw.OfferEgg();
        draw.OfferMoreEggs();
        // OfferForced takes its things out of this list, and OfferFromBoard draws from what is
        // left of it.
        var candidates = DrawnObject.GetCanBringHomeList();
        draw.OfferForced(candidates);
        draw.OfferCoins();
        var nests = draw.DrawNests();
        draw.OfferChanceRewards();
        // DrawNests has raised count already, so these go through Add; Offer would count them
        // twice.
        foreach (var nest in nests) draw.Add(nest, false, 1);
        if (!draw.IsFull && !level.CreationLootDisabled)
        {
            draw.OfferFromBoard(candidates);
            draw.FillUp();
        }
        return draw.offers;
    }

    /// <summary>It has a place of its own and is not counted. While the room of chests is full it costs what opening it would.</summary>
    void OfferChest()
    {
        if (!level.HasTimedChests || !LevelDataManager.UnlockedBoxRewardsYet()) return;

        var chests = Globals.Chance(Globals.k_rareEggChance) ? level.TimedChests_BigSize : level.TimedChests_BasicSize;
        if (!MatchObjectDefinition.TryGetValue(chests[VictoryChestManager.GetCurrentTierIndex()], out var chest)) return;

        // A chest without TapBehavior costs 0 and is free even when there is no space; TryTake
        // then gives it as an item if the room does not take it.
        int price = VictoryChestManager.IsThereFreeSpace() ? 0 : chest.TapBehavior?.OnTapGemCost ?? 0;
        offers.Add(new(ChestSlot, chest.PrefabName, 1, price == 0, price, false));
    }

    void OfferEgg()
    {
        bool isFree = isLesson || Globals.Chance(Globals.k_pickAndChoose_BasicEggIsFreeChance_VictoryChest);
        // Two chances: first to be free and, if that fails, to be offered for gems. A missing rare
        // egg falls back to FreeRewardEgg.
        if (isFree || Globals.Chance(Globals.k_pickAndChoose_ChanceOfBasicEggIfNotFree))
            Offer(!isLesson && Globals.Chance(Globals.k_rareEggChance) ? level.RareRewardEgg ?? level.FreeRewardEgg : level.FreeRewardEgg, isFree);
        if (!isLesson && level.PremiumReward != null && Globals.Chance(level.PremiumRewardChance)) Offer(level.PremiumReward, false);
    }

    /// <summary>Seldom something with eggs in it comes on top. It takes a place, but is not counted.</summary>
    void OfferMoreEggs()
    {
        if (!Globals.Chance(LevelData.k_chanceOfFreeEggChest)) return;

        var egg = Globals.Chance(Globals.k_rareEggChance) ? level.RareRewardEgg ?? level.FreeRewardEgg : level.FreeRewardEgg;
        if (egg == null || GameUtil.GetCampDragonPower() < egg.LEVEL_EGG_Proxy_MinDragonPower) return;

        var eggs = Globals.Chance(LevelData.k_chanceOfFreeEggVaultInsteadOfChest) ? EggNestChestMap.TryGetVaultDefinition(egg.PrefabName) : EggNestChestMap.TryGetChestDefinition(egg.PrefabName);
        // Goes past Offer, so the tallies do not know of the place it uses. If three other kinds
        // of free things are counted besides, the last finds no place and Add drops it.
        if (eggs != null) Add(eggs, true, 1);
    }

    /// <summary>Things that must be offered when they are on the board. They leave the candidates.</summary>
    void OfferForced(List<DrawnObject> candidates)
    {
        for (int i = candidates.Count - 1; i >= 0; i--)
        {
            var (thing, kind) = (candidates[i], candidates[i].Definition!);
            if (!kind.ForceIntoTakeHomeList) continue;

            // Taken out even when there is no room, so that OfferFromBoard does not offer it after
            // all. Going backwards keeps the removal from skipping a thing.
            candidates.RemoveAt(i);
            bool isFree = isLesson || kind.TakeHomeCost == 0;
            // A free thing may go beyond Most when the paid side is full: with Most at 5, 3 paid
            // and 2 free, it still gets in. A paid one needs room on its side and in the whole.
            if (isFree ? HasFreeRoom && (!IsFull || !HasPaidRoom) : HasPaidRoom && !IsFull) Offer(thing, isFree);
        }
    }

    void OfferCoins()
    {
        if (HasFreeRoom && !IsFull && level.FreeCoin1 != null) Offer(level.FreeCoin1, true, level.FreeCoin_CountRange?.Random() ?? 1);
    }

    /// <summary>They are counted now and offered after the free rewards.</summary>
    List<MatchObjectDefinition> DrawNests()
    {
        var nests = new List<MatchObjectDefinition>();
        if (isLesson) return nests;

        foreach (var (nest, chance) in new[] { (level.ExaltedReward_Nest, Globals.k_pickAndChoose_ExaltedNestChance), (level.EliteReward_Nest, Globals.k_pickAndChoose_EliteNestChance) })
            if (!IsFull && nest != null && Globals.Chance(chance))
            {
                nests.Add(nest);
                count++;
            }
        return nests;
    }

    void OfferChanceRewards()
    {
        // These stop one short of Most: with Most at 6 and 5 counted, none is added, and the last
        // place is left to later steps.
        foreach (var reward in new[] { level.FreeReward_Chance1, level.FreeReward_Chance2 })
            if (HasFreeRoom && count < Most - 1 && reward != null) Offer(reward, true, FewOf());
    }

    static int FewOf()
    {
        int count = LevelData.k_countRangePerNormalFreeItem.Random();
        return count > 2 && Globals.CoinFlip() ? 2 : count;
    }

    /// <summary>A few of the candidates. Of the creatures that were not drawn one has another chance.</summary>
    void OfferFromBoard(List<DrawnObject> candidates)
    {
        var creatures = new List<DrawnObject>();
        // Leaves as many candidates as there are open places: with Most at 6, 4 counted and 7
        // candidates, 5 go. From calls this while the draw is not full; a target below zero could
        // not be reached, and the loop would not end.
        while (candidates.Count > Most - count)
            if (Globals.RemoveRandomElement(candidates) is { IsAMonster: true } creature) creatures.Add(creature);
        if (HasPaidRoom && !IsFull && Globals.RandomElement(creatures) is { } chosen) Offer(chosen, false);

        foreach (var thing in candidates)
            if (HasPaidRoom && !IsFull) Offer(thing, false);
    }

    void FillUp()
    {
        // Each pass raises freeCount, so this ends. Add puts equal coins into one offer, so two
        // passes can fill one place with both amounts.
        while (HasFreeRoom && (!IsFull || !HasPaidRoom) && (level.FreeCoin1 ?? MatchObjectDefinition.GetDefinition(OtherCoin)) is { } coin)
            Offer(coin, true, level.FreeCoin1 == null ? 1 : level.FreeCoin_CountRange?.Random() ?? 1);

        MatchObjectDefinition[] inTurn = [.. new[] { level.RareRewardEgg, level.PremiumReward }.OfType<MatchObjectDefinition>()];
        // Takes turns, for instance rare, premium, rare. Without the test of Length, % would
        // divide by zero.
        for (int i = 0; inTurn.Length > 0 && !IsFull && HasPaidRoom; i++) Offer(inTurn[i % inTurn.Length], false);
    }

    /// <summary>Somebody who lives here comes along himself, and not one of his kind.</summary>
    void Offer(DrawnObject thing, bool isFree) => Offer(thing.Definition, isFree, 1, thing is Monster somebody ? somebody.FirstName : null);

    void Offer(MatchObjectDefinition? kind, bool isFree, int number = 1, string? firstName = null)
    {
        if (kind == null) return;

        count++;
        if (isFree) freeCount++;
        Add(kind, isFree, number, firstName);
    }

    /// <summary>Into the next place of its kind. Some places stay empty, for new players or until things can be bought.</summary>
    void Add(MatchObjectDefinition kind, bool isFree, int number, string? firstName = null)
    {
        // Equal free things share an offer and use no new place. The first name is compared, too,
        // so a named creature keeps its own.
        if (isFree && offers.FindIndex(offer => offer.Free && offer.PrefabName == kind.PrefabName && offer.FirstName == firstName) is >= 0 and var same)
        {
            offers[same] = offers[same] with { Count = offers[same].Count + number };
            return;
        }

        // The place is used up even when nothing is put there. The third paid thing has place 2
        // and so slot 6; a fourth is dropped.
        int place = isFree ? freeSlots++ : paidSlots++;
        if (place >= MostOfAKind) return;

        // In the first free place FirstDropReward, if there is one, replaces what was drawn; on
        // the level with index 1 the other free places then stay empty.
        if (!isFree)
        {
            int price = Math.Max(0, kind.TakeHomeCost);
            if (LevelDataManager.UnlockedBoxRewardsYet()) offers.Add(new(FirstPaidSlot + place, kind.PrefabName, number, price == 0, price, false, firstName));
        }
        else if (place == 0 && hasFirstDropReward) offers.Add(new(FirstFreeSlot, level.FirstDropReward!.PrefabName, level.FirstDropRewardCount, true, 0, false));
        else if (level.LevelIndex != 1 || !hasFirstDropReward) offers.Add(new(FirstFreeSlot + place, kind.PrefabName, number, true, 0, false, firstName));
    }
}
