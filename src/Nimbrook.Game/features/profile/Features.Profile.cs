namespace Nimbrook;

public static partial class Features
{
    const int OrderOfCard = 4;                          // after all gifts
    const string AskedForCard = "CampProfileAsked";

    static Feature Profile() => new()
    {
        Records = [new("the own card", PlayerInfoData.Instance.Forget)],
        AutoPanels = [new(AutoPanelMoment.Home, OrderOfCard, AskForCard) { IsFree = true }],
        Gallery =
        [
            new("UIPanel_EditProfile_new", static () =>
            {
                foreach (var wonder in MatchObjectDefinition.GetDefinitionsForCategories([nameof(CategoryID.Wonders)]).Take(4)) wonder.m_discoveryState = DiscoveryItemStateID.Discovered;
                UIManager.Show(new ProfileModalDefinition(false), UILayer.Normal);
            }),
        ],
    };

    /// <summary>Once, when the first neighbours come by and ask whose camp it is.</summary>
    static void AskForCard()
    {
        if (!UIPanel_MainPanel.AreFriendsOpen
            || UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_Friend)
            || PlayerInfoData.Instance.HasCampProfileBeenSet
            || LocalSaveManager.GetBool(AskedForCard, false))
            return;

        AutoPanelC.Instance.AfterGreeting(static () =>
        {
            LocalSaveManager.SetBool(AskedForCard, true);
            TomeTip.Tell("Tip_CampName", static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_EditProfile));
        });
    }
}
