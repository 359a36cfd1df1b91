namespace Nimbrook;

public static partial class UIUtils
{
    public static int GetCurrency(CurrencyID currencyID) => Currencies.GetCurrencyAmount(currencyID);

    /// <summary>What the bar shows while it still counts.</summary>
    public static int GetUICurrency(CurrencyID currencyID) => Currencies.currentShowCountDict.GetValueOrDefault(currencyID);

    /// <summary>Any other word is the name of a thing already.</summary>
    public static string GetCurrencyOrPrefabIconName(string name) => UIHelper.GetPrefabNameByString(name) ?? name;
}
