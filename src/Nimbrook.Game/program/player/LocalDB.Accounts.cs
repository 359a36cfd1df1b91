namespace Nimbrook;

public enum UserLoginState { None, Apple, FB, Anonymous, Google }
public enum NotificationPushState { None, Pushing, Pushed }

// How the player logs in, and of what he was told while he was away.
public static partial class LocalDB
{
    const string LoginKind = "LoginSt", Age = "ChinaAge", CloudDataKnown = "CloudDtSt", RewardTold = "LgRwdPs", VideosTold = "VideoPst", AllAwakeTold = "MonsterWakeP", EnergyTold = "LvEnergyP";

    public static UserLoginState loginState => (UserLoginState)LocalSaveManager.GetInt(LoginKind, 0);
    public static string appleID => LocalSaveManager.GetString("AppleId", "");
    public static string fbID => LocalSaveManager.GetString("FBId", "");
    public static string googleID => LocalSaveManager.GetString("GoogleId", "");

    /// <summary>Whether the player was told of it today.</summary>
    public static NotificationPushState monsterAllWakeUpPushState => (NotificationPushState)LocalSaveManager.GetInt(AllAwakeTold, 0);
    public static NotificationPushState levelEnergyFullPushState => (NotificationPushState)LocalSaveManager.GetInt(EnergyTold, 0);
    public static void UpdateMonsterWakeUpPushState(NotificationPushState state) => LocalSaveManager.SetInt(AllAwakeTold, (int)state);
    public static void UpdateLevelEnergyPushState(NotificationPushState state) => LocalSaveManager.SetInt(EnergyTold, (int)state);
    public static bool GetLoginRewardNotReceivedPushedState() => IsOn(RewardTold);
    public static void UpdateLoginRewardNotReceivedPushedState(bool state) => Set(RewardTold, state);
    public static bool GetVideoShopPushedState() => !GameCfgC.IsBlockAd() && IsOn(VideosTold);
    public static void UpdateVideoShopPushedState(bool state) => Set(VideosTold, state);

    /// <summary>The backend has forgotten the player. This device does too.</summary>
    internal static void AccountIsRemoved()
    {
        if (Game.Instance) Game.Instance.IsOn = false;     // it would save the player again at its end
        LocalSaveManager.DeleteAll();
        QuenbySdk.ForceQuit();
    }
}
