namespace Nimbrook;

// Around the clock of a challenge.
public sealed partial class InLevel_UIEventHandler
{
    /// <summary>What is to be made has been read: three, two, one.</summary>
    static void OnChallengeIntroClose()
    {
        if (Game.Instance.CurrentLevel is not { Data: { IsChallenge: true } level } playing) return;

        UIManager.Show(new ModalDialogDefinition_ChallengeCountDown(level.DisplayStars + 1), UILayer.Normal);
        playing.ShowLevelStartTipAndStartMusic();
    }

    /// <summary>There is something in it for this moment.</summary>
    internal static bool HasShop => UIPanel_MainPanel.Current?.Button("UberShopButton") is { IsOn: true };

    public void ShowBuyTimePopup()
    {
        if (ChallengeLevelController.IsCounting) UIManager.Show(Consts.UIPanel_BuyMoreTime);
    }

    /// <summary>Who wants to leave may only need something, or more time.</summary>
    public void ShowChallengeExit() => UIManager.Show(Consts.UIPanel_ExitChallengeLevel);
}
