namespace Nimbrook;

/// <summary>A reward in money, as tables write it: gold, stone or gem.</summary>
public class CurrencyItem
{
    public readonly CurrencyID currencyId;
    public readonly int addNumer;

    public CurrencyItem(string key, int addValue)
    {
        addNumer = addValue;
        currencyId = key switch { "gold" => CurrencyID.Emblems, "stone" => CurrencyID.Stone, "gem" => CurrencyID.Premium, _ => CurrencyID.NONE };
        if (currencyId == CurrencyID.NONE) Log.Error("CurrencyItem Error! key:" + key);
    }

    public virtual void GetRewardLucky() => Currencies.CreditOrPutBack(currencyId, addNumer, Globals.GetScreenCenter_WorldSpace(), "RewardLucky");
}
