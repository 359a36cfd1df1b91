namespace Nimbrook;

/// <summary>Takes and gives in one step: wherever the program is stopped, all of it has happened or nothing.</summary>
public static class OfferClaim
{
    static readonly List<Action> toShow = [];
    static bool isRunning;

    /// <summary>
    /// Changes the game, then writes wallet, goods, marks and the place the player is in as one. False, and nothing has changed, while the
    /// game may not save. When it throws, wallet, goods and marks are as before, and nothing is shown. One inside another joins it.
    /// </summary>
    public static bool Run(Action change)
    {
        if (isRunning) { change(); return true; }
        if (QmSaveLoad.BlockSave(true)) return false;

        isRunning = true;
        try
        {
            App.Settings.Transaction(() =>
            {
                change();
                QmSaveLoad.SaveAllTogether();
            });
        }
        catch
        {
            toShow.Clear();
            throw;
        }
        finally { isRunning = false; }

        var shown = toShow.ToArray();
        toShow.Clear();
        foreach (var show in shown)
            try { show(); }
            catch (Exception error) { Log.Error(error, "what was claimed cannot be shown:"); }
        return true;
    }

    /// <summary>What the player sees and hears of a change: after the claim that it belongs to, at once when there is none.</summary>
    public static void Show(Action show)
    {
        if (isRunning) toShow.Add(show);
        else show();
    }
}
