namespace Nimbrook;

/// <summary>What work costs, on its button.</summary>
static class IslandPrice
{
    public static void Write(Label label, PrefabItem? price)
    {
        label.Text = (price?.num ?? 0).ToString("n0");
        Currencies.MarkPrice(label, price is not { num: > 0 } || Currencies.CanAfford(UIHelper.GetCurrencyIDByString(price.name), price.num));
    }
}
