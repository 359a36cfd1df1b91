namespace Nimbrook;

// Neighbours help each other with Odda's trades. What the player gives lies in his camp, so it is taken when he is back there: a note stands
// until then, and in one step with it he gets his thanks.
public sealed partial class FirestoreSocialDataManager
{
    const string HelpNote = "help_";
    const string Given = "given";                       // the neighbour has it: nothing is left to ask

    /// <summary>What the neighbour asks for today, or null.</summary>
    public static TaskHelpData? WishOf(string uid) => MsgHelpDic.TryGetValue(uid, out var wish) && !wish.HelpCompleted && TimeC.Cn.GetEpochTimestampFromNow() < wish.EndTime && ThingFor(wish) != null ? wish : null;

    public static MatchObjectDefinition? ThingFor(TaskHelpData wish) => MatchObjectDefinition.GetDefinition(DailyQuestManager.Instance.GetQuestDataById(wish.QuestID)?.requestedItemId);

    static int CountOfWantedAtHome(string uid) =>
        Game.InHomeCampArea && WishOf(uid) is { } wish && DrawnObject.GetDefObject(ThingFor(wish)!.PrefabName) is { } all ? all.Count(static thing => thing.AvailableForGeneralUse) : 0;

    /// <summary>The greater the trade, the greater the thanks.</summary>
    public static string ThanksFor(TaskHelpData wish) => DailyQuestManager.Instance.GetQuestDataById(wish.QuestID)?.levelRange.Min switch
    {
        >= 120 => "Premium_2_Root",
        >= 70 => PrefabDB.kPrefabName_Currency_Premium,
        _ => "Magic_Coin_3_Root",
    };

    /// <summary>Asks all friends for help with a trade. Without an id nobody is asked any more.</summary>
    public void RequestFriendHelp(string questId, int needCount, int totalCount, Action<bool>? callback = null)
    {
        if (questId == "") SelfTaskHelpData = null;
        var trade = DailyQuestManager.Instance;
        Ask("social_task_refresh", reply => DataOf(reply) is not { } task || ServerUtils.GetString(task, "QuestID") == questId, answer =>
        {
            if (answer is { IsGood: true }) SelfTaskHelpData = DataOf(answer) is { } task ? ReadTask(task) : null;
            callback?.Invoke(DataOf(answer) != null);
        }, ("task_content", questId == "" ? "" : new Dictionary<string, object?>
        {
            ["QuestID"] = questId, ["NeedCount"] = needCount, ["TotalCount"] = totalCount, ["RewardGroupIndex"] = trade.VipRewardGroupIndex,
            ["FinishedRewardCount"] = trade.FinishedRewardCount, ["IsBuyVip"] = trade.IsBuyVip, ["EndTime"] = DailyQuestManager.GetNextRefreshTimeUTC,
        }));
    }

    /// <param name="callback">The trade, or null and why: 1 somebody else was faster, 2 it is over.</param>
    public void RequestHelpTask(string uid, Action<TaskHelpData?, int>? callback = null) => HelpWith(uid, callback).Forget();

    async Task HelpWith(string uid, Action<TaskHelpData?, int>? callback)
    {
        var (helped, why) = ((TaskHelpData?)null, 0);
        try
        {
            if (WishOf(uid) is { } wish)
            {
                string note = $"{HelpNote}{uid}_{Today}";
                App.Settings.Transaction(() => OfferNotes.Put(note, $"{ThingFor(wish)!.PrefabName},{wish.NeedCount},{ThanksFor(wish)}"));
                if (await IsWritten()) (helped, why) = await AskToHelp(uid, note);
                if (helped != null) VisitHasHelpItemCount -= wish.NeedCount;      // they lie there until he is back, but they are promised
            }
        }
        finally { callback?.Invoke(helped, why); }
    }

    /// <summary>Without an answer the note stays as it is, and the question is asked again at home.</summary>
    async Task<(TaskHelpData? Helped, int Why)> AskToHelp(string uid, string note)
    {
        var answer = await CloudAsk.Send("social_task_assist", Body([("target_id", uid)]));
        if (answer == null) return (null, 0);

        if (DataOf(answer) is { } data && data.GetValueOrDefault("data") is Dictionary<string, object?> task)
        {
            if (data.ContainsKey("task_assist")) TaskAssistCount = ServerUtils.GetInt(data, "task_assist");
            MsgHelpDic.Remove(uid);
            LocalDB.AddFriendHelpRewardCount();
            App.Settings.Transaction(() =>
            {
                if (!Read(note).IsGiven && OfferNotes.Take(note) is { } price) OfferNotes.Put(note, $"{price},{Given}");
            });
            return (ReadTask(task), 0);
        }

        OfferNotes.Take(note);
        int why = answer.Message switch { "task was completed" => 1, "task expired" => 2, _ => 0 };
        if (why > 0) MsgHelpDic.Remove(uid);
        return (null, why);
    }

    /// <summary>The player is at home again: what he has promised goes, and the thanks come with the ship.</summary>
    internal async Task KeepPromises()
    {
        foreach (string note in OfferNotes.Open(HelpNote).ToList())
        {
            if (!note.EndsWith(Today, StringComparison.Ordinal) && !Read(note).IsGiven) OfferNotes.Take(note);      // nobody can say any more
            if (!Read(note).IsGiven) await AskToHelp(note.Split('_')[1], note);
            await Wait.Until(static () => !QmSaveLoad.BlockSave(true) || Game.Visiting);
            if (!Game.InHomeCampArea || Game.Visiting) return;

            var (thing, count, thanks, isGiven) = Read(note);
            if (isGiven) OfferClaim.Run(() =>
            {
                if (OfferNotes.Take(note) == null) return;

                foreach (var one in (DrawnObject.GetDefObject(thing) ?? []).Where(static one => one.AvailableForGeneralUse).Take(count).ToList()) one.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
                Rewards.Give([new(thanks, 1)], RewardFromType.FriendGift);
            });
        }
    }

    static string Today => TimeC.Cn.Now.ToString(Consts.TimeFormat_Day);

    static (string Thing, int Count, string Thanks, bool IsGiven) Read(string note) =>
        OfferNotes.Read(note)?.Split(',') is [var thing, var count, var thanks, .. var more]
            ? (thing, int.Parse(count, System.Globalization.CultureInfo.InvariantCulture), thanks, more is [Given])
            : ("", 0, "", false);
}
