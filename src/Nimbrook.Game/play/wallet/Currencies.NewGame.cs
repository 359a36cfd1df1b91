namespace Nimbrook;

// What a player begins with.
public static partial class Currencies
{
    const int FirstStone = 30, FirstEnergyAboveCap = 8, FirstIslandPowerCap = 1;

    public static readonly UberDictionary<CurrencyID, int> CurrencyNewGameAmounts = new("CurrencyNewGameAmounts", "Currencies");

    /// <summary>What the bars in the HUD show while they count towards the amount.</summary>
    public static readonly Dictionary<CurrencyID, int> currentShowCountDict = [];

    /// <summary>When the next one comes back by itself. Null until the player's record or a new game sets it.</summary>
    public static TimeStamp? s_nextEnergyTime, s_nextIslandEnergyTime, s_nextLifeTime;

    static readonly CurrencyID[] shown = [CurrencyID.Emblems, CurrencyID.Stone, CurrencyID.Premium, CurrencyID.Energy, CurrencyID.IslandPower, CurrencyID.IslandEnergy];
    static readonly CurrencyID[] given =
    [
        CurrencyID.Emblems, CurrencyID.Stone, CurrencyID.Premium, CurrencyID.Energy, CurrencyID.Life,
        CurrencyID.Booster_Shovel, CurrencyID.Booster_Bomb, CurrencyID.Booster_Swapper,
    ];

    /// <summary>An empty wallet with the limits of the sheet "Globals".</summary>
    public static void Init()
    {
        foreach (var currency in (CurrencyID[])[.. given, CurrencyID.IslandEnergy, CurrencyID.IslandPower])
        {
            CurrencyCaps[currency] = Globals.CurrencyBaseStorageAmounts[currency];
            CurrencyAmounts[currency] = CurrencyNewGameAmounts[currency] = 0;
        }
        CurrencyCaps[CurrencyID.IslandPower] = FirstIslandPowerCap;

        CurrencyNewGameAmounts[CurrencyID.Stone] = FirstStone;
        CurrencyNewGameAmounts[CurrencyID.Premium] = NimbrookAppConfig.INITIAL_GEM_AMOUNT;
        CurrencyNewGameAmounts[CurrencyID.Energy] = Globals.CurrencyBaseStorageAmounts[CurrencyID.Energy] + FirstEnergyAboveCap;
        CurrencyNewGameAmounts[CurrencyID.Life] = Globals.CurrencyBaseStorageAmounts[CurrencyID.Life];
        CurrencyNewGameAmounts[CurrencyID.Booster_Shovel] = k_Booster_Initial_Value_Shovel;
        CurrencyNewGameAmounts[CurrencyID.Booster_Bomb] = k_Booster_Initial_Value_Bomb;
        CurrencyNewGameAmounts[CurrencyID.Booster_Swapper] = k_Booster_Initial_Value_Swapper;
        CurrencyNewGameAmounts[CurrencyID.IslandEnergy] = Globals.CurrencyBaseStorageAmounts[CurrencyID.IslandEnergy];
        ShowWithoutCounting();
    }

    public static void SetNewGameData()
    {
        Init();
        BuffImproveManager.Instance.InitFromSaveData(null);
        foreach (var currency in given) UpdateCurrencyAmount(currency, CurrencyNewGameAmounts[currency], isNewGame: true, forceAdd: false, "new player");
        ShowWithoutCounting();

        s_nextEnergyTime = new TimeStamp(k_energyEveryNSeconds);
        s_nextIslandEnergyTime = new TimeStamp(k_islandEnergyEveryNSeconds);
        s_nextLifeTime = new TimeStamp(k_lifeEveryNSeconds);
    }

    internal static void ShowWithoutCounting()
    {
        foreach (var currency in shown) currentShowCountDict[currency] = CurrencyAmounts[currency];
    }
}
