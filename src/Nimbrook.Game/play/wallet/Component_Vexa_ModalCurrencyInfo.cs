namespace Nimbrook;

/// <summary>Where coins or stone come from, and what they are good for.</summary>
public sealed class Component_Vexa_ModalCurrencyInfo : PopupUIBase
{
    public CurrencyID m_currencyType { get; set; }
    public Label Label_Capacity = null!;
    public Slider filled = null!;

    public override void InitPanel()
    {
        base.InitPanel();
        ListenToMask();
    }

    public override void OnShowBegin()
    {
        int amount = Currencies.GetCurrencyAmount(m_currencyType), most = Currencies.GetCurrencyCaps(m_currencyType);
        Label_Capacity.Text = $"{Globals.FormatWithCommas(amount)}/{Globals.FormatWithCommas(most)}";
        filled.Value = (float)amount / Math.Max(1, most);
    }

    public void ToThings() => Go(JumpPosType.HomeItem, m_currencyType == CurrencyID.Stone ? CategoryID.StoneBricks : CategoryID.Coins);
    public void ToHelpers() => Go(m_currencyType == CurrencyID.Stone ? JumpPosType.Home : JumpPosType.Airship);
    public void ToIslets() => Go(JumpPosType.Level);
    public void ToShop() => Go(JumpPosType.UberShop);

    void Go(JumpPosType to, CategoryID category = CategoryID.ANY)
    {
        ClickCloseBtnEvent();
        JumpToHelper.JumpTo(to, category);
    }
}
