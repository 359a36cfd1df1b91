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
        if (!isFull || TomeTip.IsShowing) spendCoins.HideImmediate();
        else if (!wasFull) spendCoins.Show();
        wasFull = isFull;
    }

    internal static bool AreJarsFull => Game.InAHomeArea && Currencies.IsFull(CurrencyID.Emblems);

    /// <summary>The player has tried to put in more. False where the button can't say so.</summary>
    public static bool RemindToSpend(CurrencyID full)
    {
        if (full != CurrencyID.Emblems || !AreJarsFull || UIPanel_MainPanel.Current?.Button("UberShopButton").Alive()?.Get<UI_ShopButton>() is not { Node.IsShown: true } shop) return false;

        shop.spendCoins.Show();
        return true;
    }
}
