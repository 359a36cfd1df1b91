namespace Nimbrook;

/// <summary>The settings. Each change counts at once and is saved when the panel closes.</summary>
public sealed partial class Modal_Settings : PopupUIBase, IModalDialog
{
    const int Clicks = 10;                      // on the whole way of a slider

    public ToggleButton m_campAutonomyToggle = null!, m_campMergeRequiresOverlapToggle = null!, m_campAllowChainReactionsToggle = null!,
        m_preferMerge5 = null!, tapConfirmToggle = null!, clipsToggle = null!, fullScreenToggle = null!, stillToggle = null!, noticesToggle = null!;
    public Slider slider_Sound = null!, slider_Music = null!;
    public Node languageButton = null!, clipsLine = null!, obj_PrivacyPolicy = null!, contactUs = null!, restore = null!, btnRemoveAccount = null!;
    public Label m_languageButtonLabel = null!, m_versionLabel = null!;

    int heard;                                  // of these clicks, the last one

    public override void InitPanel()
    {
        InitAsPopup(UIPriority.Unique, UITweenSpeed.Slow);
        slider_Sound.Changed = AudioPlayer.UpdateSoundVolume;
        slider_Music.Changed = AudioPlayer.UpdateMusicVolume;
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        m_campAutonomyToggle.Turn(Game.CampAutonomyOn);
        m_campMergeRequiresOverlapToggle.Turn(MergeRules.OverlapHere);
        m_campAllowChainReactionsToggle.Turn(MergeRules.ChainsHere);
        m_preferMerge5.Turn(MergeRules.FivesHere);
        tapConfirmToggle.Turn(Game.TapConfirmSettingOn);
        fullScreenToggle.Turn(App.IsFullScreen);
        noticesToggle.Turn(NotificationManager.IsOn);
        stillToggle.Turn(CameraManager.Instance.Alive()?.isLocked == true);
        (slider_Sound.Value, slider_Music.Value) = (Game.Instance.audioVolume, Game.Instance.musicVolume);
        slider_Sound.Changed += Click;
        m_versionLabel.Text = LocalDB.GetCurrentVersionName();
    }

    /// <summary>Where there is but one language, there is nothing to choose.</summary>
    public override void OnShowBegin()
    {
        foreach (var ofCamp in (ToggleButton[])[m_campAutonomyToggle, m_campAllowChainReactionsToggle, m_preferMerge5, m_campMergeRequiresOverlapToggle]) ofCamp.Node.Parent!.IsOn = !Game.InDemonIsland;
        clipsLine.IsOn = AdManager.HasRewardAd();
        clipsToggle.Turn(AdManager.EnableWatchAD);
        restore.IsOn = !GameCfgC.IsBlockPayment() && PremiumCurrencyPackDefinition.Definitions.Exists(static pack => UIGlobal.IsForMoney(pack.BillingId));
        contactUs.IsOn = UIPanel_CommunityGo.HasPages;
        obj_PrivacyPolicy.IsOn = Consts.PrivacyPolicyAddress != "" && !GameCfgC.NeedHidePolicyBtnAtSetting();
        btnRemoveAccount.IsOn = !GameCfgC.NeedHideRemoveAccountAtSetting();
        languageButton.IsOn = LanguageManager.OfferedLanguages.Count() > 1;
        m_languageButtonLabel.Text = LanguageManager.GetCurrentLanguageName();
        ShowCopies();
        ShowStartOver();
    }

    partial void ShowCopies();
    partial void ShowStartOver();

    public override void OnRemove()
    {
        SaveData_Settings.StoreMergeOptions();
        QmSaveLoad.SaveEssentials();
    }

    /// <summary>Clicks on its way, so that the player hears what he chooses.</summary>
    void Click(float volume)
    {
        int step = (int)(volume * Clicks);
        if (step != heard) AudioPlayer.PlaySound("SFX_ButtonClick1");
        heard = step;
    }

    public void Event_CampMergeOverlapToggled() => MergeRules.OverlapHere = Toggle(m_campMergeRequiresOverlapToggle, "setting1_overlap_selected");
    public void Event_CampAllowChainReactionsToggled() => MergeRules.ChainsHere = Toggle(m_campAllowChainReactionsToggle, "setting2_chain_selected");
    public void Event_PreferMerge5Toggled() => MergeRules.FivesHere = Toggle(m_preferMerge5, "setting3_merge5_selected");
    public void Event_CampAutonomyToggled() => Game.CampAutonomyOn = Toggle(m_campAutonomyToggle, "setting4_autowork_selected");
    public void Event_FullScreenToggled() => App.IsFullScreen = Toggle(fullScreenToggle);
    public void Event_NoticesToggled() => NotificationManager.IsOn = Toggle(noticesToggle);
    public void Event_StillToggled()
    {
        Toggle(stillToggle);
        UIPanel_MainPanel.Current!.LockScreenBtnClicked();
    }

    public void Event_TapConfirmToggled() => Game.TapConfirmSettingOn = Toggle(tapConfirmToggle);

    public void Event_AutonomyExplained() => UIPanel_NewFunctionTips_SettingGuide.Show(UIPanel_NewFunctionTips_SettingGuide.TipsType.ElfHarvest);
    public void Event_ChainsExplained() => UIPanel_NewFunctionTips_SettingGuide.Show(UIPanel_NewFunctionTips_SettingGuide.TipsType.ChainReaction);
    public void Event_FiveExplained() => UIPanel_NewFunctionTips_SettingGuide.Show(UIPanel_NewFunctionTips_SettingGuide.TipsType.FiveMerge);
    public void Event_OverlapExplained() => UIPanel_NewFunctionTips_SettingGuide.Show(UIPanel_NewFunctionTips_SettingGuide.TipsType.Overlap);
    public void Event_NoticesExplained() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_NewFunctionTips_SettingGuide2, hideOpenUI: false);
    public void Event_AskExplained() => UIPanel_NewFunctionTips_SettingGuide.Show(UIPanel_NewFunctionTips_SettingGuide.TipsType.TapConfirm);

    /// <summary>Answers what it shows now.</summary>
    internal static bool Toggle(ToggleButton button)
    {
        button.Event_ToggledByUIButton();
        AudioPlayer.PlaySound(button.isOn ? "SFX_OptionToggleOn" : "SFX_OptionToggleOff");
        return button.isOn;
    }

    static bool Toggle(ToggleButton button, string counted)
    {
        QmAnalyticsHelper.TrackEvent(counted, QmAnalyticsHelper.premiumUser + (InnerMetrics.NumPurchasesMade > 0 ? "1" : "0"));
        return Toggle(button);
    }

    /// <summary>Free gifts hang on it, so it asks before it is off.</summary>
    public void Event_ActiveAD() => UIManager.Show(new UIPanelData_CommonPopupDoubleBtn(LanguageManager.GetText("Script/RV_Close_CloseDialog_Title"), LanguageManager.GetText("Script/RV_Close_CloseDialog_Body"),
        UIBtnType.Yellow, LanguageManager.GetText("Script/RV_Close_Button"), UIBtnType.Green, LanguageManager.GetText("Script/KeepOn"),
        static () => AdManager.EnableWatchAD = false, static () => AdManager.EnableWatchAD = true), UILayer.Normal);

    public void Event_HelpTapped() => AIHelpC.ShowAIHelp("setting");
    public void Event_LanguageTapped() => UIManager.Show(ModalDialogDefinition.Create(Consts.UIPanel_ChooseLanguage).SetExternalTapClose(false), UILayer.Normal);
    public void Event_BatterySettingsTapped() => UIManager.Show(ModalDialogDefinition.Create(Consts.UIPanel_Battery).SetExternalTapClose(false));
    public void Event_NoPurchaseModeToggled() => UIManager.Show(Consts.UIPanel_DisablePurchase);
    /// <summary>It may take a moment until the shop has looked.</summary>
    public void Event_RestoreTapped()
    {
        Billing.RestorePurchases();
        UIManager.ShowUIFloatingText(LanguageManager.GetText("Menu/Restore/Looks"));
    }

    public void Event_ContactUsTapped() => UIManager.Show(Consts.UIPanel_CommunityGo, hideOpenUI: false);
    public void Event_PolicyClicked() => GameUtil.ShowPolicy();

    /// <summary>Where the store keeps the account, it removes it; else the backend does.</summary>
    public void ClickRemoveAccount() => UIGlobal.ShowSimpleTipPanel_1(new()
    {
        Title = LanguageManager.GetText("Menu/RemoveAccount"), Body = LanguageManager.GetText("Menu/RemoveAccount/Warning"), ButtonName = LanguageManager.GetText("Menu/RemoveAccount"), IsRed = true,
        MainButtonAction = static () =>
        {
            UIManager.Instance.CloseAllUI();
            if (GameCfgC.GetAppId() == AppId.Bilibili) QuenbySdk.LogoutAccount();
            else CloudFuncC.CommonRequest(CloudFuncC.FuncName.User_RemoveAccount, "{}");
        },
    });
}
