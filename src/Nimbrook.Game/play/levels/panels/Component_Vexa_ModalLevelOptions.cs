namespace Nimbrook;

/// <summary>Leave the level, begin it anew, or stay.</summary>
public sealed partial class Component_Vexa_ModalLevelOptions : PopupUIBase
{
    const float MusicSeconds = 1;

    public Label m_labelBody = null!;
    public Node sentHome = null!;                       // a ball with what is at home already

    bool hasAnswered;                                   // only the first answer counts

    public override void InitPanel()
    {
        base.InitPanel();
        _bgMaskBtn!.On().Tapped = _ => ClickCloseBtnEvent();
    }

    /// <summary>It outlives the level, so it begins as if nothing had been answered.</summary>
    public void Show()
    {
        hasAnswered = false;
        if (MusicManager.Exists) MusicManager.AudioPlayer.FadeToSoft(MusicSeconds);
        UIManager.Instance.OpenUIPanel(this);
    }

    /// <summary>Who leaves hears the next music instead.</summary>
    public override void OnRemove()
    {
        if (!hasAnswered && MusicManager.Exists) MusicManager.AudioPlayer.FadeIn(MusicSeconds, forceToNoVolumeFirst: false);
    }

    public override void OnShowBegin()
    {
        m_labelBody.Text = LanguageManager.GetText("ScreenUI/LevelOption/Desc");
        if (Game.Instance.CurrentLevel!.CostOfWayBack is > 0 and var energy) m_labelBody.Text += "\n" + LanguageManager.GetText("ScreenUI/LevelOption/WayBack").With(energy);
        InnerUIGoodsShip.ShowAt(sentHome, GoodsShipManager.Instance.SentHome, Consts.LEVEL_HOME);
    }

    public void Event_CampButtonPressed()
    {
        if (Answer()) InLevel_UIEventHandler.GoHome();
    }

    /// <summary>From elsewhere, without this panel.</summary>
    public void AskToStartOver()
    {
        hasAnswered = false;
        Event_ResetLevelButtonPressed();
    }

    public void Event_ResetLevelButtonPressed()
    {
        string price = LevelManager.GetFreshCost(Game.Instance.CurrentLevel!.Data!) is > 0 and var energy
            ? LanguageManager.GetText("Script/Dialog_ResetLevel_Cost").With(energy)
            : LanguageManager.GetText("Script/Dialog_ResetLevel_Free");
        UIManager.Show(
            new UIPanelData_CommonPopupSmall(
                LanguageManager.GetText("Script/Dialog_ResetLevel_Title"), LanguageManager.GetText("Script/Dialog_ResetLevel_Body") + "\n" + price,
                UIBtnType.Red, LanguageManager.GetText("Script/Button_Reset"), Event_ResetLevelConfirmed),
            UILayer.PopupNear);
    }

    public void Event_ResetLevelConfirmed()
    {
        if (!Answer()) return;

        QmAnalyticsHelper.TrackReset(Game.Instance.CurrentLevel!.Data!);
        LevelManager.Instance.isResetLevelCB = true;
        Game.Instance.CurrentLevel!.SetState(LevelStateID.Resetting);
    }

    /// <summary>What is won or lost meanwhile takes no answer any more.</summary>
    bool Answer()
    {
        if (hasAnswered || Game.IsChangingScenes || Game.Instance.CurrentLevel is not { m_state: LevelStateID.Playing }) return false;

        return hasAnswered = true;
    }
}
