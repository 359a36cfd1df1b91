namespace Nimbrook;

/// <summary>An object or a currency, and how many: a price, when it is a currency.</summary>
public sealed class PrefabItem(string name, int num)
{
    public readonly string name = name, source = "unknow";
    public readonly int num = num;

    /// <summary>"name,count"; null for any other text.</summary>
    public static PrefabItem? Parse(string text) => text.Split(',') is [var name, var count] ? new(name, count.Int32()) : null;

    public CurrencyID Currency => UIHelper.GetCurrencyIDByString(name);

    /// <summary>Whether the player can pay it. If not, he is told so.</summary>
    public bool IsCharge() => Currency != CurrencyID.NONE && Currencies.CanAffordOrTip(Currency, num, true);
}
