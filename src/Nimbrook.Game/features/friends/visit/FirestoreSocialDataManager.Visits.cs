using MyGame.Task;

namespace Nimbrook;

// Whom the player visits, likes and helps.
public sealed partial class FirestoreSocialDataManager
{
    const string MonstersOf = QmSaveLoad.MONSTERS, CardOf = "PlayerMetaData";

    public static LastState LastStateIn;                // when he left for the neighbour
    public static string VisitFirebaseId = "";          // whose camp it is
    public static int VisitLikesCount, VisitHasHelpItemCount;
    public static bool VisitLikesClicked;

    static Dictionary<string, Action<QmSyncObject?>> MoreOfCamp => field ??= Features.All.SelectMany(static feature => feature.Visited).ToDictionary();

    string wantsToVisit = "";                           // whom he asked for last: other answers come too late

    sealed record VisitedCamp(SaveData_Level Camp, SaveData_OwnedMonsters Monsters, SaveData_PlayerMetaData Card, List<(Action<QmSyncObject?> Show, QmSyncObject? Record)> More);

    public void RequestVisitCamp(string uid)
    {
        if (uid == "") { Log.Error("RequestVisitCamp:::uid is null"); return; }

        wantsToVisit = uid;
        var mask = UIMostTopInteractiveMask.Instance.Alive();
        if (mask != null) mask.Open(LongestMask);
        Ask("social_view_data", reply => DataOf(reply) is not { } data || !data.ContainsKey(CardOf) || ServerUtils.GetString(data, CardOf).Contains($"\"{uid}\"", StringComparison.Ordinal), answer =>
        {
            mask.Alive()?.Close();
            if (wantsToVisit == uid) ResponseVisitCamp(uid, DataOf(answer)).Forget();
        }, ("target_id", uid), ("doc_names", string.Join(',', [Consts.LEVEL_HOME, MonstersOf, CardOf, .. MoreOfCamp.Keys])));
    }

    /// <summary>Everything is read first. Only when he can still go does it become the camp that is visited.</summary>
    async Task ResponseVisitCamp(string uid, Dictionary<string, object?>? data)
    {
        VisitedCamp? visited = null;
        try { visited = data == null ? null : await Tasks.Run(() => ReadCamp(data)); }
        catch (Exception error) { Log.Error(error, $"the camp of {uid}:"); }
        if (wantsToVisit != uid) return;

        wantsToVisit = "";
        if (visited == null)
        {
            UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DataLoadingFailed"), UILayer.Tip);
            return;
        }

        if (!Game.Instance.CanVisit) return;

        (VisitFirebaseId, OwnedMonsterManager.Visited, VisitUserData, VisitHasHelpItemCount) = (uid, visited.Monsters, visited.Card, CountOfWantedAtHome(uid));
        foreach (var (show, record) in visited.More) show(record);
        (VisitLikesClicked, VisitLikesCount) = (ServerUtils.GetBool(data!, "is_click"), ServerUtils.GetInt(data!, "likes"));
        if (visited.Card.userExtraInfo is { } card)
        {
            card.likeCount = VisitLikesCount;
            if (data!.ContainsKey("friendcount")) card.friendCount = ServerUtils.GetInt(data, "friendcount");
        }
        Game.Instance.LoadFriendCamp(visited.Camp);
    }

    static VisitedCamp? ReadCamp(Dictionary<string, object?> data)
    {
        if (!Parse(Consts.LEVEL_HOME, out var camp) || !Parse(MonstersOf, out var monsters) || !Parse(CardOf, out var about)) return null;

        var card = new SaveData_PlayerMetaData { isSelf = false };      // else it would change the player's own first day
        card.Import(about);
        var rest = MoreOfCamp.Select(more => (more.Value, Parse(more.Key, out var record) ? record : null));
        return new(SyncKeys.Read<SaveData_Level>(camp), SyncKeys.Read<SaveData_OwnedMonsters>(monsters), card, [.. rest]);

        bool Parse(string record, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out QmSyncObject? read) => QmSyncObject.TryParse(ServerUtils.GetString(data, record), out read);
    }

    /// <param name="callback">The new number of likes.</param>
    public void RequestLikeClick(string uid, Action<bool, int>? callback = null)
    {
        GameTaskHandler.TryTriggerAction(GameActionTypeID.FriendSendLike, 1, isTotal: false);
        Ask("social_like_click", null, answer =>
        {
            bool isNew = answer is { IsGood: true, Data: not null }, isRepeated = answer is { IsGood: true, Message: "Likes cannot be repeated" };
            int likes = isNew && int.TryParse($"{answer!.Data}", out int count) ? count : 0;
            if (isRepeated) UIManager.ShowUIFloatingText(LanguageManager.GetText("Dialogs/Friend_LikedTip"), UILayer.Tip);
            if (uid == VisitFirebaseId && (isNew || isRepeated)) VisitLikesClicked = true;
            if (isNew && MyFriendDic.TryGetValue(uid, out var friend)) friend.Likes = likes;
            callback?.Invoke(isNew, likes);
        }, ("target_id", uid));
    }

    /// <summary>The player wants to look next door. Nothing is lost by it, so nobody asks.</summary>
    /// <param name="from">0 a ranking, 1 the card of a stranger, 2 the list of friends, 3 the card of a friend.</param>
    public static void Visit(string uid, int from)
    {
        QmAnalyticsHelper.TrackEvent(visitedFrom[from].About, $"{visitedFrom[from].What},1");
        Instance.RequestVisitCamp(uid);
    }

    static readonly (string About, string What)[] visitedFrom =
        [("visit_garden_remain", "confirm_leaderboard_garden"), ("visit_garden_remain", "confirm_infopage_garden"), ("friends_system", "confirm_list_garden"), ("friends_system", "confirm_infopage_garden")];
}
