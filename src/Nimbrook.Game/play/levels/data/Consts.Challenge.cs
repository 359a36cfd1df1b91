namespace Nimbrook;

public static partial class Consts
{
    /// <summary>The challenge behind the fourth level, in the set of levels that is played.</summary>
    public static string LEVEL_START_4_CHALLENGE => LevelManager.Level_BTest ? "Level_2_1B_Challenge" : "Level_1_4_Challenge";
    public static string LEVEL_START_4_CHALLENGE_OLD => LevelManager.Level_BTest ? "Level_2_2B_Challenge" : "Level_1_4_Challenge";
}
