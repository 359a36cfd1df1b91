using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;

namespace Nimbrook;

/// <summary>Something that is sold for what the player has in his wallet, whatever sheet it stands in.</summary>
public abstract class ShopWare
{
    public readonly string SaveID;
    public readonly CurrencyID CurrencyType;
    public readonly int BaseCost, StarsToUnlock, order;         // 0 stars: everybody can buy it

    protected ShopWare(ExcelRow row) : this(row["Save ID"].String, row["Currency"].Enum<CurrencyID>(), row["Cost"].Int32)
    {
        (PrefabName, StarsToUnlock, order) = (row["Prefab"].String, row["Stars to Unlock"].Int32, row.Cell("Order").Int32);
        ObjectDef = MatchObjectDefinition.Definitions[PrefabName];
    }

    /// <summary>Something that says by itself which thing it is.</summary>
    protected ShopWare(string saveID, CurrencyID currency, int baseCost, int order = 0) => (SaveID, CurrencyType, BaseCost, this.order) = (saveID, currency, baseCost, order);

    public virtual string PrefabName { get; } = "";
    public virtual MatchObjectDefinition? ObjectDef { get; }

    public bool Unlocked => StarsToUnlock < 1 || ShopSaveManager.DidPlayerActivateUnlock(SaveID);
    public bool Locked => !Unlocked && UnlockIn > 0;
    public bool ReadyToUnlock => !Unlocked && !Locked;

    /// <summary>Stars still missing.</summary>
    public int UnlockIn => Math.Max(0, StarsToUnlock - LevelDataManager.TotalLevelStarsEarned);

    /// <summary>How many can be bought until the count begins anew. Null without a limit.</summary>
    public virtual int? Left => null;

    /// <summary>By the game's clock; in the past when it can be bought now, null when it never comes back.</summary>
    public virtual DateTime? ComesBack => Left == 0 ? null : DateTime.MinValue;

    public bool IsSoldOut => ComesBack is not { } time || time > TimeC.Cn.Now;

    /// <summary>Stands on it then.</summary>
    public virtual string SoldOutText => LanguageManager.GetText("Misc/SOLDOUT");

    /// <summary>Sold in the leaf season only.</summary>
    public virtual bool IsOfLeafSeason => false;

    public bool IsFree => Unlocked && !IsSoldOut && GetCurrentCost() < 1;

    /// <summary>What somebody wants who buys it: of a nest its eggs.</summary>
    public string Wanted => ObjectDef?.EggsInside?.PrefabName ?? PrefabName;

    /// <summary>What waits in the ship for the player; empty when he has it at once.</summary>
    public virtual ShipCollectData Delivered => new(PrefabName, "", false);

    /// <summary>What stands above it when it was bought.</summary>
    public virtual string Gain => $"+{ObjectDef?.Name}!";

    /// <summary>For a question about it: whatever is sold in its place when the player answers, he gets what he was asked about.</summary>
    public virtual ShopWare AsShown => this;

    protected abstract GemSpendTo Shop { get; }

    public abstract int GetCurrentCost();

    /// <summary>Once one has been bought.</summary>
    public virtual int NextCost => GetCurrentCost();

    /// <summary>At the price that the player has seen.</summary>
    public TradeResult Buy(int price) => Trade.Buy(CurrencyType, price, Delivered.IsEmpty ? [] : [Delivered], RewardFromType.UberShop, () => Sell(price), Waits);

    /// <summary>Where it waits for the player.</summary>
    protected virtual RewardPlace Waits => RewardPlace.Here;

    /// <summary>The same, for somebody who looks at his land: it falls down before him.</summary>
    /// <param name="elsewhere">When its own shop isn't where he buys it.</param>
    public TradeResult BuyOntoBoard(int price, GemSpendTo? elsewhere = null) => Trade.Buy(CurrencyType, price, [], RewardFromType.UberShop, () =>
    {
        if (!Unlocked || IsSoldOut) return false;

        var making = DrawnObject.CreateInFreeCell(PrefabName, PrefabDB.Find(PrefabDB.kPrefabName_Particles_ShopBuyImpact), shakeCameraVerticalImpact: true);
        if (making is not { IsCompletedSuccessfully: true, Result: { } made }) return false;

        OfferClaim.Show(() => CameraManager.Instance.Alive()?.ShowNew(made));
        return Sell(price, elsewhere);
    });

    bool Sell(int price, GemSpendTo? elsewhere = null)
    {
        if (!Unlocked || IsSoldOut) return false;

        CountPurchase();
        Tell(price, elsewhere ?? Shop);
        return true;
    }

    /// <summary>Against limits, and for whatever makes the next one dearer.</summary>
    protected virtual void CountPurchase() => PurchaseHistoryManager.IncPurchaseCount(ObjectDef?.Name ?? PrefabName);

    void Tell(int price, GemSpendTo shop)
    {
        if (UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_ItemStore)) UI_TutorManager.Instance.FinishLesson(TutorStep.Tip_ItemStore);      // what it teaches is done
        if (CurrencyType == CurrencyID.Premium)
        {
            LocalDB.UpdateGemSpendInOneDay(Game.InAHomeArea ? shop : Game.InDemonIsland ? GemSpendTo.IslandShop : GemSpendTo.LevelShop, price);
            if (Game.InDemonIsland) QmAnalyticsHelper.SendPlain("demonisland_shop" + (Shop switch { GemSpendTo.BuildShop => 1, GemSpendTo.IslandShop => 3, _ => 2 }), ("itemid", SaveID), ("consume", price));
            if (Game.Instance.CurrentLevel is { Data.IsChallenge: true }) ChallengeLevelController.Instance.trackEventSpendDiamond += price;
            GoalManager.Instance.GenericSatisfyOnce_Tutor_GoalChecker(GameActionTypeID.UberShopPremium);
        }
        else if (CurrencyType == CurrencyID.Emblems)
        {
            GoalManager.Instance.GenericSatisfyOnce_Tutor_GoalChecker(GameActionTypeID.UberShopCoin);
            GameTaskHandler.TryTriggerAction(GameActionTypeID.UberShopBuyByCoin, ObjectDef);
            GameTaskHandler.TryTriggerAction(GameActionTypeID.UberShopCostByCoin, price, isTotal: false);
        }
        GameTaskHandler.TryTriggerAction(GameActionTypeID.UberShopBuy, ObjectDef);
    }

    /// <summary>What a card wishes for comes first, then what can be had, and what is locked in the order in which it opens.</summary>
    public static IEnumerable<T> InOrder<T>(IEnumerable<T> wares) where T : ShopWare
    {
        var wished = Wishes.Parts();
        return wares.OrderBy(ware => ware.Locked ? ware.StarsToUnlock : wished.Contains(ware.Wanted) ? -2 : -1).ThenBy(static ware => ware.order);
    }

    /// <summary>It takes three of a level to make one of the next.</summary>
    protected static long WeightOfLevel(int level) => (long)Math.Min(Math.Pow(3, Math.Max(level - 1, 0)), int.MaxValue);

    protected static int Price(long baseCost, long weight, int increment) => (int)Math.Min(baseCost + Math.Min(weight, int.MaxValue) * increment, int.MaxValue);
}
