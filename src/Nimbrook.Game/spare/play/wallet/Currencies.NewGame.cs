/*
 * Sets one currency to its amount in CurrencyNewGameAmounts, with "SetNewGameData" as the reason
 * passed along.
 */
namespace Nimbrook;

public static partial class Currencies
{
    public static void SetNewGameData_IndividualCurrency(CurrencyID currencyType) => UpdateCurrencyAmount(currencyType, CurrencyNewGameAmounts[currencyType], false, false, "SetNewGameData");
}
