/*
 * Keeps the time span, the end flag and the player's place in the newcomers' ranking in
 * LocalSaveManager. UpdateNewComerUndeadTimeSec writes the span and the flag together, while the
 * place has its own update.
 */
namespace Nimbrook;

// The ranking that new players begin with.
public static partial class LocalDB
{
    const string NewcomersFrom = "NewComer_Undead_StartTime", NewcomersUntil = "NewComer_Undead_EndTime", NewcomersOver = "NewComer_Undead_RankOver", NewcomersRank = "NewComer_Undead_RankIdx";

    public static long NewComerUndeadStartTimeSec => GetLong(NewcomersFrom);
    public static long NewComerUndeadEndTimeSec => GetLong(NewcomersUntil);
    public static bool IsNewComerUndeadRankOver => IsOn(NewcomersOver);
    /// <summary>
    /// Also 0 while no place was noted.
    /// </summary>
    public static int NewComerUndeadRankIdx => LocalSaveManager.GetInt(NewcomersRank, 0);

    public static void UpdateNewComerUndeadTimeSec(long start, long end, bool isOver)
    {
        Set(NewcomersFrom, start);
        Set(NewcomersUntil, end);
        Set(NewcomersOver, isOver);
    }

    public static void UpdateNewComerRankIdx(int rank) => LocalSaveManager.SetInt(NewcomersRank, rank);

    public static void TryDeleteNewComerRankInfo()
    {
        // Removes only these two keys. Span, flag and place stay as they are.
        LocalSaveManager.DeleteKey("NewComer_Undead_RankInfo");
        LocalSaveManager.DeleteKey("NewComer_Undead_RankUserInfo");
    }
}
