namespace Nimbrook;

/// <summary>Takes and gives in one step: wherever the program is stopped, all of it has happened or nothing.</summary>
public static class OfferClaim
{
    static bool isRunning;

    /// <summary>
    /// Changes the game, then writes wallet, goods, marks and the place the player is in as one. False, and nothing has changed, while the
    /// game may not save. What can fail comes before the first change; what is shown comes after the claim. One inside another joins it.
    /// </summary>
    public static bool Run(Action change)
    {
        if (isRunning) { change(); return true; }
        if (QmSaveLoad.BlockSave(true)) return false;

        isRunning = true;
        try
        {
            using (App.Settings.Transaction())
            {
                change();
                Write();
            }
            return true;
        }
        finally { isRunning = false; }
    }

    /// <summary>A record that cannot be made takes the marks back too: the store writes all that belongs together, or none of it.</summary>
    static void Write()
    {
        try { QmSaveLoad.SaveAllTogether(); }
        catch (Exception error)
        {
            App.Settings.Set(QmSaveLoad.PLAYER, string () => throw new InvalidOperationException("a part of a claim is missing", error));
            throw;
        }
    }
}
