namespace Nimbrook;

/// <summary>Takes and gives in one step: wherever the program is stopped, all of it has happened or nothing.</summary>
public static class OfferClaim
{
    static readonly List<Action> toShow = [];
    static bool isRunning;

    /// <summary>Things that come or go belong to a claim.</summary>
    internal static bool ChangesLand => isRunning && !GivesLandBack;

    /// <summary>It has failed, and things lie again where they were.</summary>
    internal static bool GivesLandBack { get; private set; }

    /// <summary>
    /// Changes the game, then writes wallet, goods, marks and the place the player is in as one. False, and nothing has changed, while the
    /// game may not save. When it throws, wallet, goods, marks and land are as before, and nothing is shown. One inside another joins it.
    /// </summary>
    public static bool Run(Action change)
    {
        if (isRunning) { change(); return true; }
        if (QmSaveLoad.BlockSave(true)) return false;

        isRunning = true;
        try
        {
            var giveBackMarks = QmSaveLoad.KeepMarks();
            App.Settings.Transaction(() =>
            {
                App.Settings.OnTakenBack(giveBackMarks);        // said first, done last: then the store is as before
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

    /// <summary>What puts a thing back, or takes it off again, should the claim fail.</summary>
    internal static void OnFailure(Action undo) => App.Settings.OnTakenBack(() =>
    {
        GivesLandBack = true;
        try { undo(); }
        finally { GivesLandBack = false; }
    });

    /// <summary>What the player sees and hears of a change: after the claim that it belongs to, at once when there is none.</summary>
    public static void Show(Action show)
    {
        if (isRunning) toShow.Add(show);
        else show();
    }
}
