/*
 * Runs the two starts that AppLoader.Begin chooses for the web and for mini games. Each logs in,
 * opens the local database and ends in ReadyToEnterGame, moving the progress bar on between the
 * steps. TryLogin is not awaited; its outcome is waited for later in LoggedIn. With no start
 * screen to show a failure, AskToTryAgain offers a dialog.
 */
using Brevin.MiniGame;

namespace Nimbrook;

// The starts without a start screen: the platform has shown its own, and the player goes straight in.
public sealed partial class AppLoader
{
    const float PlatformProgress = 0.08f, LongStepProgress = 0.02f;

    static bool IsWeb => QuenbySdk.GetConfig(QuenbySdk.CONFIG_KEY_APP_ID) == $"{(int)AppId.Web}";

    async Task GameStartWithMiniGame()
    {
        var screen = BeginWithoutScreen();
        // OnUserProtocol sets this once the player has accepted.
        await Wait.Until(static () => GameLoginC.IsSdkReady);
        screen.AddProgressInAppLoader(LongStepProgress);
        await Wait.Until(MiniSdk.IsInitFinish);
        screen.AddProgressInAppLoader(PlatformProgress);
        screen.btnService.IsOn = AIHelpC.HasPage;
        GameLoginC.TryLogin();
        screen.AddProgressInAppLoader(LongStepProgress);
        LocalDB.Init();
        screen.AddProgressInAppLoader(LongStepProgress);
        VersionManager.Instance.TryGetLatestVersion();
        await Wait.Until(static () => VersionManager.Instance.GetLatestVersionSuccess);
        screen.AddProgressInAppLoader(LongStepProgress);
        await LoggedIn();                               // what was told of the player's age comes with his saves, and counts for nothing here
        // Without a root there is no panel to show, so this just sets the birth date of an adult.
        await CheckUnderageLogin(null);
        screen.AddProgressInAppLoader(LongStepProgress);
        await ReadyToEnterGame(screen);
    }

    async Task GameStartWithWebGL()
    {
        var screen = BeginWithoutScreen();
        GameLoginC.TryLogin();
        LocalDB.Init();
        screen.AddProgressInAppLoader(LongStepProgress);
        await ReadyToEnterGame(screen);
    }

    static GameStartUIC BeginWithoutScreen()
    {
        App.Hurry(LoadRoot.SecondsToHurry);
        GameLoginC.Event_DownloadFailed += AskToTryAgain;
        var screen = GameStartUIC.Instance!;
        screen.SetProgress(true);
        return screen;
    }

    /// <summary>
    /// Repeats the step that failed: the saves if the login had succeeded, otherwise the login. The
    /// choice is made when the dialog opens, not when the button is pressed.
    /// </summary>
    static void AskToTryAgain() => App.ShowError(
        LanguageManager.GetText("Home/NotOpened"),
        (LanguageManager.GetText("Home/TryAgain"), GameLoginC.LoginState == LoginState.Success ? QmSaveLoad.RequestSaveData : GameLoginC.TryLogin),
        (LanguageManager.GetText("Script/Button_Exit"), GameLoginC.QuitGame));
}
