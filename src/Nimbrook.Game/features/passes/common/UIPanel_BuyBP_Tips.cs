namespace Nimbrook;

/// <summary>Offers the paid row of the season.</summary>
public sealed class UIPanel_BuyBP_Tips : PopupUIBase
{
    /// <summary>Once, after the season's gold pass was bought here: whoever marks it as bought calls this afterwards.</summary>
    public static Action? BuyBPTipsCallBack;

    public override void InitPanel() => NotBuilt.Yet("the offer of a pass");
}
