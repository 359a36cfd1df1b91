/*
 * Registers the comeback gifts as a feature: their table, the check when a day begins, the
 * greeting at home and two gallery entries.
 */
namespace Nimbrook;

public static partial class Features
{
    const int LoginDaysUntilWelcome = 4;

    static Feature Returning() => new()
    {
        Tables = [new("gifts for those who come back", ReturnRewardData.Load)],
        BeginDay = ReturnerState.CheckAndOpenReturnRewardSystem,
        AutoPanels = [new(AutoPanelMoment.Home, 0, WelcomeBack)],
        Gallery =
        [
            new("UIPanel_FreeRewards_WelcomeBack", static () =>
            {
                // Makes today the first day and sets the claims back, so that the panel has a
                // running return to show.
                ReturnerState.Open();
                UIManager.Show(Consts.UIPanel_FreeRewards_WelcomeBack);
            }),
            new("UIPanel_FreeRewards", static () =>
            {
                ReturnerState.Open();
                UIPanel_ReturnReward.Show();
            }),
        ],
    };

    static void WelcomeBack()
    {
        if (LocalDB.GetLoginDayCount() < LoginDaysUntilWelcome || !ReturnerState.IsToBeGreeted) return;

        AutoPanelC.Instance.AfterGreeting(static () =>
        {
            // Noted before the panel opens, since IsToBeGreeted asks for 0 here: one greeting for
            // each return, until ReturnerState.Open sets it back.
            LocalSaveManager.SetInt(Consts.ReturnReward_Popup, 1);
            UIManager.Instance.OpenUIPanel(Consts.UIPanel_FreeRewards_WelcomeBack);
        });
    }
}
