namespace Nimbrook;

/// <summary>Asks for the name of a creature.</summary>
public sealed class SetDragonNamePopupDefinition(bool isFirstDragon, Monster dragon, Action<string>? callback) : ModalDialogDefinition(Consts.UIPanel_SetElvesName)
{
    public readonly bool IsFirstDragon = isFirstDragon;
    public readonly Monster Dragon = dragon;
    public readonly Action<string>? Callback = callback;    // gets the chosen name
}

/// <summary>Asks whether a thing is to become another one for gems.</summary>
public sealed class UpgradeConfirmationDefinition(MatchObjectDefinition fromDefinition, MatchObjectDefinition toDefinition, MatchObjectDefinition? bonusItem, int bonusQuantity, int upgradeCost)
    : ModalDialogDefinition(Consts.UIPanel_UpgradeConfirm)
{
    public readonly MatchObjectDefinition FromDefinition = fromDefinition, ToDefinition = toDefinition;
    public readonly MatchObjectDefinition? BonusItem = bonusItem;
    public readonly int BonusQuantity = bonusQuantity, UpgradeCost = upgradeCost;
}
