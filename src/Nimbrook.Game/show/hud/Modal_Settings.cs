namespace Nimbrook;

/// <summary>The settings. Each change counts at once and is saved when the panel closes.</summary>
public sealed class Modal_Settings : PopupUIBase, IModalDialog
{
    const int Clicks = 10;                      // on the whole way of a slider
    const float HelpAside = 190;                // of the languages

    public ToggleButton m_campAutonomyToggle = null!, m_campMergeRequiresOverlapToggle = null!, m_campAllowChainReactionsToggle = null!, m_preferMerge5 = null!, tapConfirmToggle = null!;
    public Slider slider_Sound = null!, slider_Music = null!;
    public Node languageButton = null!, helpButton = null!;
    public Label m_languageButtonLabel = null!, m_versionLabel = null!;

    int heard;                                  // of these clicks, the last one

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Slow, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
        slider_Sound.Changed = AudioPlayer.UpdateSoundVolume;
        slider_Music.Changed = AudioPlayer.UpdateMusicVolume;
        IsInit = true;
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        m_campAutonomyToggle.Turn(Game.CampAutonomyOn);
        m_campMergeRequiresOverlapToggle.Turn(Game.CampMergeRequiresOverlapToInitiate);
        m_campAllowChainReactionsToggle.Turn(Game.CampAllowChainReactions);
        m_preferMerge5.Turn(Game.PreferDragonMerge5);
        tapConfirmToggle.Turn(Game.TapConfirmSettingOn);
        (slider_Sound.Value, slider_Music.Value) = (Game.Instance.audioVolume, Game.Instance.musicVolume);
        slider_Sound.Changed += Click;
        m_versionLabel.Text = LocalDB.GetCurrentVersionName();
    }

    /// <summary>Where there is but one language, there is nothing to choose.</summary>
    public override void OnShowBegin()
    {
        languageButton.IsOn = LanguageManager.OfferedLanguages.Count() > 1;
        helpButton.Position = helpButton.Position with { X = languageButton.IsOn ? HelpAside : 0 };
        m_languageButtonLabel.Text = LanguageManager.GetCurrentLanguageName();
    }

    public override void OnRemove() => QmSaveLoad.SaveEssentials();

    /// <summary>Clicks on its way, so that the player hears what he chooses.</summary>
    void Click(float volume)
    {
        int step = (int)(volume * Clicks);
        if (step != heard) AudioPlayer.PlaySound("SFX_ButtonClick1");
        heard = step;
    }

    public void Event_CampAutonomyToggled() => Game.CampAutonomyOn = Toggle(m_campAutonomyToggle);
    public void Event_CampMergeOverlapToggled() => Game.CampMergeRequiresOverlapToInitiate = Toggle(m_campMergeRequiresOverlapToggle);
    public void Event_CampAllowChainReactionsToggled() => Game.CampAllowChainReactions = Toggle(m_campAllowChainReactionsToggle);
    public void Event_PreferMerge5Toggled() => Game.PreferDragonMerge5 = Toggle(m_preferMerge5);
    public void Event_TapConfirmToggled() => Game.TapConfirmSettingOn = Toggle(tapConfirmToggle);

    public void Event_AutonomyExplained() => UIPanel_NewFunctionTips_SettingGuide.Show(UIPanel_NewFunctionTips_SettingGuide.TipsType.ElfHarvest);
    public void Event_ChainsExplained() => UIPanel_NewFunctionTips_SettingGuide.Show(UIPanel_NewFunctionTips_SettingGuide.TipsType.ChainReaction);
    public void Event_FiveExplained() => UIPanel_NewFunctionTips_SettingGuide.Show(UIPanel_NewFunctionTips_SettingGuide.TipsType.FiveMerge);
    public void Event_OverlapExplained() => UIPanel_NewFunctionTips_SettingGuide.Show(UIPanel_NewFunctionTips_SettingGuide.TipsType.Overlap);
    public void Event_AskExplained() => UIPanel_NewFunctionTips_SettingGuide.Show(UIPanel_NewFunctionTips_SettingGuide.TipsType.TapConfirm);

    static bool Toggle(ToggleButton button)
    {
        button.Event_ToggledByUIButton();
        AudioPlayer.PlaySound(button.isOn ? "SFX_OptionToggleOn" : "SFX_OptionToggleOff");
        return button.isOn;
    }

    public void Event_HelpTapped() => AIHelpC.ShowAIHelp("setting");
    public void Event_LanguageTapped() => UIManager.ShowNewUI(ModalDialogDefinition.Create(Consts.UIPanel_ChooseLanguage).SetExternalTapClose(false));
}
