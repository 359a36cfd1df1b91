using System.Globalization;

namespace Nimbrook;

/// <summary>The boat between the camp and the island: its cargo, its places, and where it is.</summary>
public sealed partial class DemonShipManager : SingletonClass<DemonShipManager>
{
    const int UnlockCountByBuy = 4, PlacesAtFirst = 8, NoMorePlaces = 99999;

    static readonly int[] pricesOfPlaces = [150, 300, 500];

    public readonly List<string> ToHomeRewardIds = [], ToIslandRewardIds = [];  // templates, in the order in which they came aboard

    public UIPanel_DemonShip? UIPanelDemonShip => IDeck.Open as UIPanel_DemonShip;

    int buyUnlockTimes;
    bool dataHasInit;

    /// <summary>The panel in which it is loaded is open: only what may board can be touched, and creatures stand still.</summary>
    public bool DemonShipShowing => UIPanelDemonShip;

    public int unlockShipCapacity => PlacesAtFirst + UnlockCountByBuy * buyUnlockTimes;

    /// <summary>What is loaded where the player is, and what a voyage has brought there.</summary>
    internal List<string> Loaded => Game.InDemonIsland ? ToHomeRewardIds : ToIslandRewardIds;
    internal List<string> Arrived => Game.InDemonIsland ? ToIslandRewardIds : ToHomeRewardIds;

    public void LoadData(bool forceLoad)
    {
        if (dataHasInit && !forceLoad) return;

        buyUnlockTimes = Math.Clamp(LocalSaveManager.GetInt(Consts.IDS_BuyCapTimes, 0), 0, pricesOfPlaces.Length);
        Read(ToHomeRewardIds, Consts.IDS_ToHomeShipList);
        Read(ToIslandRewardIds, Consts.IDS_ToIslandShipList);
        string started = LocalSaveManager.GetString(Consts.IDS_LastSendShipTime, "");
        if (!DateTime.TryParseExact(started, Consts.TimeFormat_second, CultureInfo.InvariantCulture, DateTimeStyles.None, out LastShipTime) && started != "")
            Log.Error($"\"{started}\" is no time at which the boat can have sailed, so it has arrived");
        ShipType = LocalSaveManager.GetInt(Consts.IDS_DemonShipType, 0) is var saved and (ToHome or ToIsland) ? saved : Idle;
        dataHasInit = true;
    }

    static void Read(List<string> cargo, string key)
    {
        cargo.Clear();
        cargo.AddRange(LocalSaveManager.GetString(key, "").Split(',', StringSplitOptions.RemoveEmptyEntries));
    }

    /// <summary>Changes the boat, and what it takes from the board or brings there, in one step. False when the game may not save just now; then nothing has changed.</summary>
    bool Change(Action change) => OfferClaim.Run(() =>
    {
        change();
        LocalSaveManager.SetInt(Consts.IDS_BuyCapTimes, buyUnlockTimes);
        LocalSaveManager.SetString(Consts.IDS_ToHomeShipList, string.Join(',', ToHomeRewardIds));
        LocalSaveManager.SetString(Consts.IDS_ToIslandShipList, string.Join(',', ToIslandRewardIds));
        LocalSaveManager.SetTime(Consts.IDS_LastSendShipTime, LastShipTime);
        LocalSaveManager.SetInt(Consts.IDS_DemonShipType, ShipType);
    });

    /// <summary>In gems. 99999 when the boat has all the places it can have.</summary>
    public int GetMoreItemsCost() => buyUnlockTimes < pricesOfPlaces.Length ? pricesOfPlaces[buyUnlockTimes] : NoMorePlaces;
    internal bool CanHaveMorePlaces => buyUnlockTimes < pricesOfPlaces.Length;

    /// <summary>False when the player has too few gems, or the boat has all places.</summary>
    public bool TryBuyPlaces()
    {
        int price = GetMoreItemsCost();
        return CanHaveMorePlaces && Currencies.CanAfford(CurrencyID.Premium, price) && Trade.Pay(CurrencyID.Premium, price, null, () => Change(() => buyUnlockTimes++));
    }
}
