namespace Nimbrook;

public sealed partial class Game
{
    const float ProgressBefore = 0.3f;                  // of the curtain's bar: the log-in and the copy

    /// <summary>The same from within the game, which stands still until then.</summary>
    internal void BeginAnew()
    {
        BlockSaveAndUpload = true;
        UIManager.Instance.WhenRestartGame();
        ReadyReload();
        ReloadFromSave(null);
    }

    /// <summary>Reads every record anew and goes home, because the saves were replaced under the running game.</summary>
    public void ReloadFromSave(Action? endCall) => ReadAgain(endCall).Forget();

    async Task ReadAgain(Action? endCall)
    {
        await Wait.Frame;
        if (!await GameData.ReadRecords(static done => GameLoginC.TrySetReloadProgress(ProgressBefore + (1 - ProgressBefore) * done))) return;   // the player has been told

        LocalDB.CheckNewDay();                       // the saves may be those of another day
        LifeCycleMgr.ExecWhenGameReload();
        GameLoginC.TrySetReloadProgress(1, hide: true);
        Request_LoadHome(false);                     // before the end call, so that the old place is not saved any more
        endCall?.Invoke();
    }
}
