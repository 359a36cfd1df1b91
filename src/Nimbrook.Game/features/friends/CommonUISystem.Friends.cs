namespace Nimbrook;

// What the neighbours have done while the player was elsewhere.
public sealed partial class CommonUISystem
{
    const float SecondsUntilThanks = 3;

    partial void AskForFriends() => FirestoreSocialDataManager.Instance.RequestSocialInit(showMask: false, static isGood =>
    {
        if (isGood) TakeHelpOfFriends();
    });

    /// <summary>Two camps of one name would be mixed up: the player's gets a number.</summary>
    partial void CheckCampName() => CloudFuncC.TryCheckNameIfRepeat(PlayerInfoData.Instance.GetCampName(), static answer =>
    {
        if (ServerUtils.GetBool(answer, "is_repeated")) PlayerInfoData.Instance.ResetSetName(ServerUtils.GetString(answer, "tag"));
    }, static () => { });

    /// <summary>Somebody may have finished the trade for which the player asked for help.</summary>
    internal static bool TakeHelpOfFriends()
    {
        if (Game.Visiting || FirestoreSocialDataManager.SelfTaskHelpData is not { HelpCompleted: true } help || !DailyQuestManager.Instance.IsActive(help)) return false;

        DailyQuestManager.Instance.CompleteQuest();
        DelayInvoke.DelayDo(() => UIManager.Instance.TryShowTipActionWithoutUI(canChangeScene: false, () =>
        {
            if (Game.InAHomeArea && Game.GameState == GameStateID.InLevel) UIManager.Show(new FriendLikeModalDefinition(help));
        }), SecondsUntilThanks);
        return true;
    }
}
