namespace Nimbrook;

/// <summary>Whoever is new meets one contest an evening. What could begin as well waits for the next day.</summary>
static class NewContests
{
    const int DaysOfNewcomer = 7;
    const string BegunKey = "NewContests", DayKey = "NewContestDay";      // names of those that have begun, and the day of the last one

    public static bool HasBegun(string name) => LocalDB.GetLoginDayCount() > DaysOfNewcomer || LocalSaveManager.GetString(BegunKey, "").Split(',').Contains(name);

    /// <summary>False: not today, or not while the game may not save. True means that it is there from now on.</summary>
    public static bool TryBegin(string name)
    {
        if (HasBegun(name)) return true;

        string begun = LocalSaveManager.GetString(BegunKey, ""), today = UExt.GetDayString();
        if (LocalSaveManager.GetString(DayKey, "") == today || QmSaveLoad.BlockSave(true)) return false;

        App.Settings.Transaction(() =>
        {
            LocalSaveManager.SetString(BegunKey, begun == "" ? name : $"{begun},{name}");
            LocalSaveManager.SetString(DayKey, today);
        });
        return true;
    }
}
