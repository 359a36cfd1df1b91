/*
 * Fills a question popup from its definition, which carries the energy to add and the action for
 * consent. InitFromDefinition must run before Event_ConfirmClicked, as it stores that action.
 */
namespace Nimbrook;

/// <summary>Asks before energy is taken that goes beyond what one can hold.</summary>
public sealed class UIPanel_EnergyStoreLimit : QuestionPopup
{
    public Label EnergyCaps = null!;

    Action? confirmCB;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        var question = (ModalDefinition_EnergyStoreLimit)definition;
        confirmCB = question.confirmCB;
        // Shows only the excess: with 90 held, 30 coming and a cap of 100 it is 20.
        EnergyCaps.Text = LanguageManager.GetText("UI/EnergyStoreLimit/Tip1").With(Currencies.Energy + question.energyCount - Currencies.GetCurrencyCaps_Energy);
    }

    public void Event_ConfirmClicked() => Answer(confirmCB);
}

public sealed class ModalDefinition_EnergyStoreLimit(int energyCount, Action? confirmCB) : ModalDialogDefinition(Consts.UIPanel_EnergyStoreLimit)
{
    public readonly int energyCount = energyCount;
    public readonly Action? confirmCB = confirmCB;
}
