namespace Nimbrook;

public static partial class Currencies
{
    /// <summary>Says what is missing when the player has too little.</summary>
    public static bool CanAffordOrTip(CurrencyID currencyType, int cost, bool useInfoText) => NotBuilt.Yet("hints at what is missing", GetCurrencyAmount(currencyType) >= cost);
}
