namespace Nimbrook;

/// <summary>Where coins, stone or gems come from, and what they are good for.</summary>
public sealed class Component_Vexa_ModalCurrencyInfo : PopupUIBase
{
    const string GreatestGem = "Premium_5_Root";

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
        bool isEndless = m_currencyType == CurrencyID.Premium;
        Label_Capacity.Text = isEndless ? Globals.FormatWithCommas(amount) : $"{Globals.FormatWithCommas(amount)}/{Globals.FormatWithCommas(most)}";
        filled.Value = isEndless ? 1 : (float)amount / Math.Max(1, most);
    }

    public void ToThings()
    {
        if (m_currencyType == CurrencyID.Premium) JumpToHelper.JumpTo(JumpPosType.HomeItem, template: GreatestGem);     // or one that merges into it
        else JumpToHelper.JumpTo(JumpPosType.HomeItem, m_currencyType == CurrencyID.Stone ? CategoryID.StoneBricks : CategoryID.Coins);
    }

    /// <summary>The traders, those who break rocks, or the book with a gem for each thing that was found.</summary>
    public void ToHelpers()
    {
        if (m_currencyType == CurrencyID.Premium) Features.PagesOf(MatchObjectDefinition.GetDefinition(GreatestGem)!).FirstOrDefault()?.Invoke();
        else JumpToHelper.JumpTo(m_currencyType == CurrencyID.Stone ? JumpPosType.Home : JumpPosType.Airship);
    }

    public void ToIslets() => JumpToHelper.JumpTo(JumpPosType.Level);
    public void ToShop() => JumpToHelper.JumpTo(JumpPosType.UberShop);
    public void ToBurrows() => JumpToHelper.JumpTo(JumpPosType.HomeItem, CategoryID.MonsterHouse);
}
