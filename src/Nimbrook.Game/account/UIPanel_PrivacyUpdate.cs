/*
 * Offers links to the policy and the agreement, each shown only when its address is not empty, and
 * on confirmation stores a mark and switches its own node off.
 */
namespace Nimbrook;

/// <summary>The terms or the privacy notes have changed.</summary>
public sealed class UIPanel_PrivacyUpdate : Component
{
    const string Confirmed = "PU_Click";

    public Node linkPolicy = null!, linkService = null!;

    protected override void OnCreated()
    {
        linkPolicy.IsOn = Consts.PrivacyPolicyAddress != "";
        linkService.IsOn = Consts.UserAgreementAddress != "";
    }

    public void Event_PolicyClicked() => App.OpenAddress(Consts.PrivacyPolicyAddress);
    public void Event_ServiceClicked() => App.OpenAddress(Consts.UserAgreementAddress);

    public void Event_Confirm()
    {
        // The mark is only written in this class; nothing here reads it.
        LocalSaveManager.SetInt(Confirmed, 1);
        Node.IsOn = false;
    }
}
