namespace Nimbrook;

public static partial class QmSaveLoad
{
    const double SecondsUntilTold = 10;

    static double refusedSince = -1;   // real seconds

    /// <summary>Whether saving is refused now. Without the full condition only a friend's camp stops it.</summary>
    public static bool BlockSave(bool fullCondition)
    {
        string? reason = WhyBlocked(fullCondition);
        if (fullCondition) Watch(reason);
        return reason != null;
    }

    static string? WhyBlocked(bool fullCondition)
    {
        if (Game.Visiting) return "the player is in a friend's camp";
        if (!fullCondition) return null;
        if (Game.BlockSaveAndUpload) return "it was blocked for a change of place or log-in";
        if (!Game.HasResetMainPanel) return "the main panel was not reset yet";
        if (GameLoginC.ReloadScene) return "a new log-in replaces the game";
        if (GameLoginC.ReadyRestartGame) return "another log-in is under way";
        if (Game.GameState != GameStateID.InLevel) return "the game is in no level";
        if (!Board.IsValidToSave()) return "the board is not built";
        if (DrawnObject.autoMatching) return "the assistant merges";
        return null;
    }

    /// <summary>A player who cannot save for long would lose it all without a word.</summary>
    static void Watch(string? reason)
    {
        if (reason == null || Game.GameState != GameStateID.InLevel) refusedSince = -1;
        else if (refusedSince < 0) refusedSince = Time.RealNow;
        else if (Time.RealNow - refusedSince > SecondsUntilTold)
        {
            Log.Error($"Nothing was saved for {SecondsUntilTold} seconds: {reason}.");
            refusedSince = double.MaxValue;
        }
    }
}
