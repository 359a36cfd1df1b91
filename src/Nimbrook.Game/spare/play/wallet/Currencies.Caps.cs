/*
 * Tells whether a currency has a cap and lets a debug call move it.
 */
namespace Nimbrook;

public static partial class Currencies
{
    public static bool IsCurrencyCaps(CurrencyID currencyType) => CurrencyCaps.ContainsKey(currencyType);

    public static void DEBUG_CheatCapTo(CurrencyID currency, int cap)
    {
        SetBaseCurrencyCaps(currency, cap);
        // Cuts what lies above the new cap, except for Premium: with a cap of 50, an amount of 80
        // becomes 50.
        if (currency != CurrencyID.Premium && GetCurrencyAmount(currency) > cap) SetCurrencyAmount(currency, cap, allowOverflowOfCap: false);
    }
}
