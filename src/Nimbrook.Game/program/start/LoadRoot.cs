namespace Nimbrook;

/// <summary>The first screen the player acts on: consent, log-in, identity, age and version.</summary>
public sealed partial class LoadRoot : Component
{
    public const float SecondsToHurry = 5;              // into the camp

    const float TipSeconds = 3;

    public Button btnEnter = null!;
    public Toggle toggle_ConfirmPolicy = null!;
    public Node linkAgreement = null!, linkPrivacy = null!, linkRegistration = null!;
    public Node ui_Waiting = null!, ui_Uninstall = null!, ui_LoginFail = null!, ui_ConfirmPolicy = null!, ui_VerifySuccess = null!, ui_DownloadLatestRetrying = null!;

    public UI_NormalPopup ui_NormalPopup = null!;
    public UI_Notice ui_Notice = null!;

    float tipSecondsLeft;

    Node[] Tips => [ui_Uninstall, ui_LoginFail, ui_ConfirmPolicy, ui_VerifySuccess, ui_VerifyFail, ui_DownloadLatestRetrying];

    public void Init()
    {
        VersionManager.PopupDownloadLatest -= PopupLatestUrl;
        VersionManager.PopupDownloadLatest += PopupLatestUrl;
        VersionManager.RetryDownloadLatest -= RetryLatestPopup;
        VersionManager.RetryDownloadLatest += RetryLatestPopup;
        GameLoginC.Event_DownloadFailed -= DownloadFailed;
        GameLoginC.Event_DownloadFailed += DownloadFailed;
        btnEnter.Node.IsOn = toggle_ConfirmPolicy.Node.IsOn = false;
        linkAgreement.IsOn = Consts.UserAgreementAddress != "";
        linkPrivacy.IsOn = Consts.PrivacyPolicyAddress != "";
        linkRegistration.IsOn = Consts.RegistrationAddress != "";
    }

    protected override void OnDestroyed()
    {
        VersionManager.PopupDownloadLatest -= PopupLatestUrl;
        VersionManager.RetryDownloadLatest -= RetryLatestPopup;
        GameLoginC.Event_DownloadFailed -= DownloadFailed;
    }

    /// <summary>Without a button the player has agreed before and goes straight in.</summary>
    public void UI_BeforeLogin(bool noBtn, bool noPolicy)
    {
        toggle_ConfirmPolicy.Node.IsOn = !noPolicy;
        toggle_ConfirmPolicy.Value = noBtn || noPolicy;
        btnEnter.Node.IsOn = !noBtn;
        if (noBtn && GameCfgC.GetAppId() != AppId.Honor) Click_EnterBtn();
    }

    public void Click_EnterBtn()
    {
        if (!toggle_ConfirmPolicy.Value) { ShowTip(ui_ConfirmPolicy); return; }

        App.Mark("enter");
        App.Hurry(SecondsToHurry);
        CloseAllTips();
        if (GameLoginC.IsDownloadSuccessOnce && GameLoginC.LoginState == LoginState.Success && GameLoginC.IDVerify != nameof(IdVerifyState.Success)) { uipanel_RealNameVerified.IsOn = true; return; }

        btnEnter.Node.IsOn = toggle_ConfirmPolicy.Node.IsOn = false;
        GameStartUIC.Instance.Alive()?.Cheer();
        ui_Waiting.IsOn = true;
        LocalSaveManager.Single.SetPolicyState();
        GameLoginC.TryLogin();
    }

    void LetEnter()
    {
        App.Hurry(0);
        ui_Waiting.IsOn = false;
        btnEnter.Node.IsOn = true;
    }

    public void UI_LoginAndIdVerifyResult(LoginState login, IdVerifyState idState)
    {
        if (login == LoginState.Success)
        {
            if (idState == IdVerifyState.Success) CloseAllTips();
            return;
        }
        ShowTip(login == LoginState.Uninstall ? ui_Uninstall : ui_LoginFail);
        LetEnter();
    }

    /// <summary>The backend does not give the saves back: the player may ask again.</summary>
    void DownloadFailed()
    {
        ShowTip(ui_LoginFail);
        LetEnter();
    }

    void ShowTip(Node tip)
    {
        CloseAllTips();
        tip.IsOn = true;
        tipSecondsLeft = TipSeconds;
    }

    void CloseAllTips()
    {
        foreach (var tip in Tips) tip.IsOn = false;
        tipSecondsLeft = 0;
    }

    protected override void OnFrame()
    {
        if (Input.WentUp(Key.Escape)) Close12Plus();
        if (tipSecondsLeft <= 0) return;

        tipSecondsLeft -= Time.Delta;
        if (tipSecondsLeft <= 0) CloseAllTips();
    }

    public void OpenUserAgreement() => GameLoginC.ClickUserBtn();
    public void OpenPrivacyPolicy() => GameLoginC.ClickPolicyBtn();

    /// <summary>Where the operator has registered the game, in countries that ask for it.</summary>
    public void OpenRegistration() => GameUtil.JumpBeiAn();
}
