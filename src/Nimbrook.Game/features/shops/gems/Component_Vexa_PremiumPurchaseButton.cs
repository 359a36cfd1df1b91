namespace Nimbrook;

/// <summary>Beside the gems: the way to more of them, or a lock while buying is turned off.</summary>
public sealed class Component_Vexa_PremiumPurchaseButton : Component
{
    static readonly List<Component_Vexa_PremiumPurchaseButton> btnObjectList = [];

    // from the template
    public Node m_button = null!, m_purchaseLockIcon = null!;

    protected override void OnCreated()
    {
        btnObjectList.Add(this);
        Show();
    }

    protected override void OnDestroyed() => btnObjectList.Remove(this);

    /// <summary>After buying was turned on or off, and when the shop has been explained.</summary>
    public static void UpdateStatusForCurrentNoPurchaseMode()
    {
        foreach (var button in btnObjectList) button.Show();
    }

    void Show()
    {
        m_purchaseLockIcon.IsOn = !Game.CanMakePurchase;
        m_button.IsOn = PremiumShopSystem.IsPremiumShopActive && !GlobalPackManager.IsNewcomer && !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_ItemStore);
    }

    public void Event_Tapped()
    {
        if (m_button.IsOn || m_purchaseLockIcon.IsOn) PremiumShopSystem.ShowPanel();
        else UIManager.Show(Consts.UIPanel_GemInfo);
    }

    public static void SayThatBuyingIsOff() => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(LanguageManager.GetText("Script/Dialog_PurchaseFail_NoPurchaseMode_Title"),
        LanguageManager.GetText("Script/Dialog_PurchaseFail_NoPurchaseMode_Body"), LanguageManager.GetText("Script/Button_Okay"), picture: "icon_lock"), UILayer.PopupNear, hideOpenUI: false);
}
