namespace Nimbrook;

/// <summary>Takes and gives in one step: wherever the program is stopped, all of it has happened or nothing.</summary>
public static class OfferClaim
{
    static bool isRunning;

    /// <summary>
    /// Changes the game, then writes wallet, goods, marks and the place the player is in as one. False, and nothing has changed, while the
    /// game may not save. When it throws, wallet, goods and marks are as before. What is shown comes after the claim. One inside another joins it.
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
            return true;
        }
        finally { isRunning = false; }
    }
}
