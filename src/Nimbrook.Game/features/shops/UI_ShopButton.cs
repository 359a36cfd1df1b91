namespace Nimbrook;

/// <summary>The way to Odda. It speaks up when no more coins fit.</summary>
public sealed class UI_ShopButton : UI_HudButton
{
    public Component_Vexa_UITransition spendCoins = null!;      // from the template

    bool wasFull;

    public override void Refresh(HudButton button)
    {
        base.Refresh(button);
        bool isFull = AreJarsFull;
        if (isFull && !wasFull) spendCoins.Show();
        else if (!isFull) spendCoins.HideImmediate();
        wasFull = isFull;
    }

    internal static bool AreJarsFull => Game.InAHomeArea && Currencies.IsFull(CurrencyID.Emblems);

    /// <summary>The player has tried to put in more.</summary>
    public static void RemindToSpend(CurrencyID full)
    {
        if (full == CurrencyID.Emblems && AreJarsFull && UIPanel_MainPanel.Current?.Button("UberShopButton").Alive()?.Get<UI_ShopButton>() is { } shop) shop.spendCoins.Show();
    }
}
