namespace Nimbrook;

public static partial class Currencies
{
    public static bool IsCurrencyCaps(CurrencyID currencyType) => CurrencyCaps.ContainsKey(currencyType);

    public static void DEBUG_CheatCapTo(CurrencyID currency, int cap)
    {
        SetBaseCurrencyCaps(currency, cap);
        if (currency != CurrencyID.Premium && GetCurrencyAmount(currency) > cap) SetCurrencyAmount(currency, cap, allowOverflowOfCap: false);
    }

    public static void ResetEnergyFromFullEnergy() => s_nextEnergyTime = new(EnergyCycle);
    public static void ResetIslandEnergyFromFullEnergy() => s_nextIslandEnergyTime = new(k_islandEnergyEveryNSeconds);

    public static void SetNewGameData_IndividualCurrency(CurrencyID currencyType) => UpdateCurrencyAmount(currencyType, CurrencyNewGameAmounts[currencyType], false, false, "SetNewGameData");

    /// <summary>What stands for it beside prices and rewards.</summary>
    public static readonly UberDictionary<CurrencyID, string> CurrencyIconPrefabs = new("CurrencyIconPrefabs", "Currencies")
    {
        [CurrencyID.Emblems] = "Magic_Coin_Currency_Root", [CurrencyID.Stone] = "Stone_Currency_Root", [CurrencyID.Premium] = "Premium_Currency_Root", [CurrencyID.Energy] = "Energy_Currency_Root",
        [CurrencyID.Life] = PrefabDB.kPrefabName_Currency_Life, [CurrencyID.IslandPower] = PrefabDB.kPrefabName_Currency_Life, [CurrencyID.IslandEnergy] = "Energy_Currency_Root",
    };

    public static int LifeDepleted => GetCurrencyCaps(CurrencyID.Life) - GetCurrencyAmount(CurrencyID.Life);
}
