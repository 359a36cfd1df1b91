/*
 * Shows the regular items as wares, and the mystery item either as a locked view or, once
 * unlocked, as an ordinary card. Fill sets all of it up; Refresh only updates what stands there,
 * and redoes the mystery when its unlocking has not been shown yet.
 */
namespace Nimbrook;

/// <summary>Three things of today, and below them what comes out when all three are sold.</summary>
public sealed class TimedShopPage : WaresPage
{
    // from the template
    public Component_Vexa_TimedShopMenu_Mystery_Item mystery = null!;
    public CommonShopCardItem mysteryCard = null!;
    public Label timedShopCountdownText = null!;

    protected override IEnumerable<ShopWare> Offered => Component_Vexa_TimedShopMenu.RegularItems;

    public override void Fill()
    {
        base.Fill();
        ShowMystery();
        ShowTime();
    }

    public override void Refresh()
    {
        base.Refresh();
        // The card still being off marks an unlocking not yet shown, so sound and punch don't
        // repeat at each refresh.
        if (Component_Vexa_TimedShopMenu.IsMysteryItemUnlocked && !mysteryCard.Node.IsOn)
        {
            ShowMystery();
            AudioPlayer.PlaySound("SFX_Unlock");
            Tween.PunchScale(mysteryCard.Node, new(0.2f, 0.2f, 0), 0.5f);
        }
        mysteryCard.UpdateInfo();
        mystery.RefreshTicks();
        ShowTime();
    }

    void ShowMystery()
    {
        var item = Component_Vexa_TimedShopMenu.MysteryItem;
        bool isOpen = Component_Vexa_TimedShopMenu.IsMysteryItemUnlocked;
        mysteryCard.SetInfo(isOpen ? item : null);
        // Without an item, or once it is unlocked, the locked view is off, and InitItem never
        // receives null.
        mystery.Node.IsOn = item != null && !isOpen;
        if (mystery.Node.IsOn) mystery.InitItem(item!);
    }

    void ShowTime() => timedShopCountdownText.Text = UIGlobal.GetFormatTime(Component_Vexa_TimedShopMenu.NextDay - TimeC.Cn.Now);
}
