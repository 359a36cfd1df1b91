namespace Nimbrook;

public static partial class GameLoginC
{
    static bool isLoggedOutPanelShown;
    static bool hasEntered;                 // the player has agreed to the terms and pressed the button
    static bool hasLoggedInAgain;           // by itself, since he last did

    /// <summary>The log-in was lost, or somebody else logged in. Who has not entered yet is never logged in by itself.</summary>
    public static void CheckRequireWXLogin()
    {
        if (!hasEntered) return;

        if (!IsDownloadSuccessOnce)
        {
            if (hasLoggedInAgain) { DownloadFailed(); return; }

            hasLoggedInAgain = true;
            QuenbySdk.Logout();
            QuenbySdk.Login();
        }
        else if (!GameCfgC.ForceCheckLoginRepeat()) RestartGame();
        else if (Game.HasResetMainPanel) ShowLoginOutPanel();
        else Game.ReadyShowLoginOutPanel = true;
    }

    /// <summary>Logs in anew; the cloud copy of that player then replaces the running game.</summary>
    public static void RestartGame() => Restart(logInAgain: true, ignoreReload: false);
    public static void RestartGameWithoutLogin(bool ignoreReload) => Restart(logInAgain: false, ignoreReload);

    static void Restart(bool logInAgain, bool ignoreReload)
    {
        if (!ignoreReload && (ReadyRestartGame || ReloadScene)) return;

        Game.BlockSaveAndUpload = true;
        if (IsDownloadSuccessOnce)
        {
            if (UIManager.Instance) UIManager.Instance.WhenRestartGame();
            Game.ReadyReload();
        }
        Game.ReadyShowLoginOutPanel = isLoggedOutPanelShown = false;
        ReadyRestartGame = true;
        if (logInAgain) QuenbySdk.Logout();
        OpenId = UnionId = "";
        if (logInAgain) QuenbySdk.Login();
        TrySetReloadProgress(0.05f, show: true);
    }

    /// <summary>Without the copy nobody goes on: the start screen asks again, the running game stays behind its curtain.</summary>
    public static void DownloadFailed()
    {
        if (!IsDownloadSuccessOnce) { Event_DownloadFailed?.Invoke(); return; }

        App.ShowError(
            LanguageManager.GetText("Home/NotOpened"),
            (LanguageManager.GetText("Home/TryAgain"), LoginState == LoginState.Success ? QmSaveLoad.RequestSaveData : QuenbySdk.Login),
            (LanguageManager.GetText("Script/Button_Exit"), QuitGame));
    }

    public static void TrySetReloadProgress(float progress, bool show = false, bool hide = false)
    {
        string text = LanguageManager.GetText("UI/DataLoading");
        if (show) Game.ShowScreenTransition(text);
        if (hide) Game.HideScreenTransition();
        Game.SetScreenTransitionProgress(progress, text);
    }

    public static void ShowLoginOutPanel()
    {
        if (isLoggedOutPanelShown) return;

        isLoggedOutPanelShown = true;
        Assets.Get<Template>(UIPanel_LoginOutPanel.Prefab).Alive()?.Create(UIManager.GetUIParent(UILayer.MostTop));
    }
}
