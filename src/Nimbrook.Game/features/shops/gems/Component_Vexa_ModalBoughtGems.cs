/*
 * Thanks for a purchase of gems in a popup of its own. Show wraps the pack as the panel's data,
 * InitFromAfferentData fills in text and picture from it, and OnShowEnd starts the timed part,
 * which reads the same pack. From then on it stays for 0.7 + 3.2 = 3.9 seconds unless it is closed
 * sooner.
 */
namespace Nimbrook;

/// <summary>Shows the gems that were just bought. They fly into the purse while the player looks, and it goes by itself.</summary>
public sealed class Component_Vexa_ModalBoughtGems : PopupUIBase
{
    sealed class BoughtGemsPopupDefinition(PremiumCurrencyPackDefinition pack) : PopupUIBaseData
    {
        public readonly PremiumCurrencyPackDefinition Pack = pack;
    }

    const float RoomForHeap = 330, SecondsToFly = 0.7f, SecondsToLook = 3.2f;

    // from the template
    public Label BodyText = null!;
    public Image IconContainer = null!;

    PremiumCurrencyPackDefinition pack = null!;

    public static void Show(PremiumCurrencyPackDefinition pack) =>
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_BuyGems, UILayer.PopupNear, hideOpenUI: false, afferentData: new BoughtGemsPopupDefinition(pack));

    public override void InitPanel() => InitAsPopup();

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        pack = ((BoughtGemsPopupDefinition)data).Pack;
        BodyText.Text = LanguageManager.GetText("Script/Dialog_BoughtGems_Body").With(pack.NumberOfGems);
        IconContainer.ShowFitted(PrefabDB.PictureOf(pack.IconPrefab ?? ""), RoomForHeap);
    }

    /// <summary>
    /// The flight starts from the icon, so it waits until the panel has finished appearing.
    /// </summary>
    public override void OnShowEnd() => Run(FlyAndGo());

    IEnumerator<Wait> FlyAndGo()
    {
        // The particles are optional and are not waited for; the gems fly at their own time.
        if (pack.ParticlesOnGotGemsDialog is { } particles) Globals.CreateParticlesOverUI(particles.Name, IconContainer, IconContainer.Node).Forget();
        yield return Wait.Seconds(SecondsToFly);
        UICollectEffect.StartPlay(UICollectEffectType.Premium, IconContainer.Node, UberShopSystem.Purse, pack.NumberOfGems);
        yield return Wait.Seconds(SecondsToLook);
        // The player may have closed it during the wait; then there is nothing left to close.
        if (isShowUI) ClickCloseBtnEvent();
    }
}
