namespace Nimbrook;

// Some channels want to know who plays, and one keeps achievements.
public static partial class QuenbySdk
{
    const string NotSaid = "default";

    /// <summary>Each time the player comes home. All other channels are told nothing.</summary>
    public static void ReportPlayer()
    {
        string channel = GetConfig(CONFIG_KEY_APP_ID), player = GameLoginC.Uid, camp = PlayerInfoData.Instance.GetCampName();
        switch (GameCfgC.GetAppId())
        {
            case AppId.Oppo: Tell("reportUser", player, camp, LevelManager.TryGetUnLockMaxLevel(), NotSaid, NotSaid, NotSaid, NotSaid); break;
            case AppId.Thunder: Tell("reportUser", channel, "", player, camp, "", "", $"{Currencies.Emblems}", "", 0, 0); break;
            case AppId.Yofun:
                TellPower(1, DrawnObject.TotalDragonPower);
                if (DrawnObject.TotalDragonPower == 0 && LocalDB.GetLastVersionCode() < 1 && Level.TryGetCampHighScore() == 0) TellPower(2, 0);      // he has just begun
                break;
        }

        void TellPower(int occasion, int power) => Tell("reportUser", occasion, player, camp, 0, channel, "", "", "", power, 0, Currencies.Emblems);
    }

    public static void ShowAchievement() => Tell("showAchievement");
    public static void AchievementAddSteps(string id, int step) => Tell("achievementAddSteps", id, step);
    public static void AchievementSetSteps(string id, int step) => Tell("achievementSetSteps", id, step);
    public static void AchievementReach(string id) => Tell("achievementReach", id);
}
