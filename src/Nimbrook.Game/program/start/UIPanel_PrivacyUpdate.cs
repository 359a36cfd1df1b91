namespace Nimbrook;

/// <summary>The terms or the privacy notes have changed.</summary>
public sealed class UIPanel_PrivacyUpdate : Component
{
    public Node linkPolicy = null!, linkService = null!;

    protected override void OnCreated()
    {
        linkPolicy.IsOn = Consts.PrivacyPolicyAddress != "";
        linkService.IsOn = Consts.UserAgreementAddress != "";
    }

    public void Event_PolicyClicked() => GameLoginC.ClickPolicyBtn();
    public void Event_ServiceClicked() => GameLoginC.ClickUserBtn();

    public void Event_Confirm()
    {
        LocalSaveManager.SetInt(Consts.PU_Clicked, 1);
        Node.IsOn = false;
    }
}
