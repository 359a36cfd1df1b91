namespace Nimbrook;

/// <summary>Tells that there is all the energy one can hold.</summary>
public sealed class UIPanel_EnergyBuyLimit : PopupUIBase
{
    public Label EnergyCaps = null!;

    public override void InitPanel()
    {
        base.InitPanel();
        ListenToMask();
    }

    public override void OnRefresh() => EnergyCaps.Text = $"{Currencies.Energy}/{Currencies.GetCurrencyCaps(CurrencyID.Energy)}";
}
