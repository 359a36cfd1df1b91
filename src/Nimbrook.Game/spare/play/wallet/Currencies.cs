/*
 * Gathers small operations on currencies: asking for and moving caps, restarting the two energy
 * timers, setting a new game's amount and counting missing life. They work on the static state
 * that all of Currencies shares, and amounts change only through SetCurrencyAmount and
 * UpdateCurrencyAmount.
 */
namespace Nimbrook;

public static partial class Currencies
{
    public static bool IsCurrencyCaps(CurrencyID currencyType) => CurrencyCaps.ContainsKey(currencyType);

    public static void DEBUG_CheatCapTo(CurrencyID currency, int cap)
    {
        SetBaseCurrencyCaps(currency, cap);
        // Follows the new cap, so that the amount is held against it. Premium may stay above.
        if (currency != CurrencyID.Premium && GetCurrencyAmount(currency) > cap) SetCurrencyAmount(currency, cap, allowOverflowOfCap: false);
    }

    public static void ResetEnergyFromFullEnergy() => s_nextEnergyTime = new(EnergyCycle);
    public static void ResetIslandEnergyFromFullEnergy() => s_nextIslandEnergyTime = new(k_islandEnergyEveryNSeconds);

    public static void SetNewGameData_IndividualCurrency(CurrencyID currencyType) => UpdateCurrencyAmount(currencyType, CurrencyNewGameAmounts[currencyType], false, false, "SetNewGameData");

    /// <summary>
    /// Goes below zero when there is more life than the cap: 5 less 7 gives -2.
    /// </summary>
    public static int LifeDepleted => GetCurrencyCaps(CurrencyID.Life) - GetCurrencyAmount(CurrencyID.Life);
}
