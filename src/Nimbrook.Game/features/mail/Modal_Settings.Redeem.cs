namespace Nimbrook;

public sealed partial class Modal_Settings
{
    public void Event_RedeemTapped() => UIPanelRedeemCode.Open();
}
