namespace Nimbrook;

/// <summary>Where coins or stone come from, and what they are good for.</summary>
public sealed class Component_Vexa_ModalCurrencyInfo : PopupUIBase
{
    public CurrencyID m_currencyType { get; set; }
    public Label Label_Capacity = null!;

    public override void InitPanel()
    {
        base.InitPanel();
        ListenToMask();
    }

    public override void OnShowBegin() => Label_Capacity.Text = $"{Globals.FormatWithCommas(Currencies.GetCurrencyAmount(m_currencyType))}/{Globals.FormatWithCommas(Currencies.GetCurrencyCaps(m_currencyType))}";
}
