namespace Nimbrook;

// How much of each currency fits.
public static partial class Currencies
{
    /// <summary>With the storages the player has built, without buffs.</summary>
    public static readonly UberDictionary<CurrencyID, int> CurrencyCaps = new("CurrencyCaps", "Currencies");

    public static bool IsFull(CurrencyID currencyType) => GetCurrencyAmount(currencyType) >= GetCurrencyCaps(currencyType);

    /// <summary>Below 0 for what has no limit of its own.</summary>
    public static int GetCurrencyCaps(CurrencyID currencyType)
    {
        if (!CurrencyCaps.TryGetValue(currencyType, out int cap)) return -1;
        return currencyType is CurrencyID.Emblems or CurrencyID.Stone ? WithStorageBuff(cap, BuffImproveManager.GetBuffValue(BuffImproveID.Dragon_Storage_Capacity)) : cap;
    }

    internal static int WithStorageBuff(int cap, float buff) => buff == 0 ? cap : (int)Math.Round((double)((buff + 1) * cap));

    public static int GetBaseCurrencyCaps(CurrencyID currencyType)
    {
        if (CurrencyCaps.TryGetValue(currencyType, out int cap)) return cap;

        Log.Error("GetBaseCurrencyCaps Error!currencyType not exist!currencyType=" + currencyType);
        return -1;
    }

    public static void SetBaseCurrencyCaps(CurrencyID currencyType, int value)
    {
        if (CurrencyCaps.ContainsKey(currencyType)) CurrencyCaps[currencyType] = value;
        else Log.Error("SetBaseCurrencyCaps Error!currencyType not exist!currencyType=" + currencyType);
    }

    public static void MakeSureCapIsAtLeast(CurrencyID currency, int cap)
    {
        if (GetBaseCurrencyCaps(currency) < cap) SetBaseCurrencyCaps(currency, cap);
    }

    /// <summary>A storage was built or is gone. Coins and gems stay even when they no longer fit.</summary>
    public static void UpdateCurrencyCap(CurrencyID currency, int delta, bool decreaseCurrencyIfCapSinksBelowIt)
    {
        int smallest = Globals.CurrencyBaseStorageAmounts[currency];
        long asked = (long)GetBaseCurrencyCaps(currency) + delta;
        if (asked < smallest) GuiManager.ErrorMessage($"Trying to reduce currency cap below the base starting value: {currency}. Request cap: {asked}");
        int cap = (int)Math.Clamp(asked, smallest, int.MaxValue);

        SetBaseCurrencyCaps(currency, cap);
        if (delta < 0 && decreaseCurrencyIfCapSinksBelowIt && cap < GetCurrencyAmount(currency) && currency is not (CurrencyID.Emblems or CurrencyID.Premium))
            SetCurrencyAmount(currency, cap, allowOverflowOfCap: false);
    }
}
