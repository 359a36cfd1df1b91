/*
 * Opens the player's own card from the main panel and puts out the pip on the profile.
 */
namespace Nimbrook;

// The way to the player's card.
public sealed partial class UIPanel_MainPanel
{
    public void Event_CampClicked()
    {
        QmAnalyticsHelper.FirebaseTrackEventOnlyOnce("user_unknown");
        // Asked before the pip is switched off, so the flag is stored only if it was showing.
        if (profilePip.IsOn) LocalSaveManager.SetInt(Consts.EP_SexPipBefore, 1);
        profilePip.IsOn = false;
        UIManager.Show(new ProfileModalDefinition(false), UILayer.Normal);
    }
}
