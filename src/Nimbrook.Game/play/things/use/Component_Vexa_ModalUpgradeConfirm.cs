namespace Nimbrook;

/// <summary>Shows a thing now and after its upgrade, and what that brings.</summary>
public sealed class Component_Vexa_ModalUpgradeConfirm : PopupUIBase, IModalDialog
{
    public UICommonIconItem FromItem = null!, ToItem = null!, BonusItem = null!;
    public Label FromDescription = null!, ToDescription = null!, UpgradeCostLabel = null!;
    public Node bonus = null!;

    Action? _onPurchaseConfirmed, _onPurchaseDeclined;

    public void InitFromDefinition(ModalDialogDefinition def)
    {
        var upgrade = (UpgradeConfirmationDefinition)def;
        Show(upgrade.FromDefinition, FromItem, FromDescription);
        Show(upgrade.ToDefinition, ToItem, ToDescription);
        bonus.IsOn = upgrade.BonusItem != null;
        if (upgrade.BonusItem is { } thing) BonusItem.InitIconAsync(thing.PrefabName, upgrade.BonusQuantity);
        UpgradeCostLabel.Text = upgrade.UpgradeCost.ToString();
        Currencies.MarkPrice(UpgradeCostLabel, Currencies.CanAfford(CurrencyID.Premium, upgrade.UpgradeCost));
        (_onPurchaseConfirmed, _onPurchaseDeclined) = (def.ConfirmCallback, def.CloseCallback);
    }

    static void Show(MatchObjectDefinition kind, UICommonIconItem item, Label words)
    {
        item.InitIconAsync(kind.PrefabName, 0);
        words.Text = kind.NameAndLevel;
    }

    public void OnClick()
    {
        Once.Call(ref _onPurchaseConfirmed);
        ClickCloseBtnEvent();
    }

    public override void ClickCloseBtnEvent()
    {
        Once.Call(ref _onPurchaseDeclined);
        base.ClickCloseBtnEvent();
    }
}
