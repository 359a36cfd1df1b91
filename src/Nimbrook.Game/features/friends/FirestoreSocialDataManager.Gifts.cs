namespace Nimbrook;

// Friends give each other one gift a day, and each fills the jar a little. What comes in is taken at the backend first, and a note stands until
// the player has it: wherever the program is stopped, nothing is lost and nothing comes twice.
public sealed partial class FirestoreSocialDataManager
{
    public const string GiftOfFriends = "Element_Friend_Honeydew_1", GiftOfJar = "Elf_Friend_0";

    const int TakeAll = 1, SendAll = 2;                 // as the backend calls them
    const string GiftNote = "gift_", JarNote = "jar";
    const string Memory = "gift_memory", MemoryKey = "GiftMemory";     // what the backend has noted about gifts, as this save knows it

    static bool isTakingJar, isTakingAll;
    static DateTime giftsCounted;

    public void RequestSendGift(string uid, Action<bool>? callback = null) => Ask("social_send_gift", Names(uid), answer =>
    {
        bool isGood = DataOf(answer) is { } data && ReadGiftCounts(data);
        if (isGood) NoteSent(uid);
        callback?.Invoke(isGood);
    }, ("friend_uid", uid));

    /// <param name="callback">True: the gift is in the camp.</param>
    public void RequestAcceptGift(string uid, Action<bool>? callback = null) => Answer(TakeGifts([uid]), taken => callback?.Invoke(taken == 1));

    /// <param name="opType">2 sends one to each of them, 1 takes theirs, and then they are in the camp.</param>
    /// <param name="callback">Whether it worked, what was done, and for how many.</param>
    public void RequestBatchHandleGift(int opType, IReadOnlyList<string> uids, Action<bool, int, int>? callback = null)
    {
        if (opType == TakeAll) Answer(TakeGifts(uids), taken => callback?.Invoke(taken > 0, taken > 0 ? opType : 0, taken));
        else
            Ask("social_handle_gift_message", IsAbout(opType, uids), answer =>
            {
                var done = Handled(answer);
                foreach (string uid in done ?? []) NoteSent(uid);
                callback?.Invoke(done != null, done != null ? opType : 0, done?.Count ?? 0);
            }, ("op_type", $"{SendAll}"), ("friend_uids", string.Join(',', uids)));
    }

    /// <param name="callback">Whether the jar was full, and how often. What was in it is in the camp then.</param>
    public void RequestGetProcessGift(Action<bool, int>? callback = null) => Answer(TakeJar(), times => callback?.Invoke(times > 0, times));

    /// <summary>Of today. The backend says it, and at midnight there are as many as ever.</summary>
    public static int GiftLeftRecieveCount
    {
        get => TimeC.Helper.IsLaterDay(giftsCounted) ? GiftMaxCountPerDay : field;
        set => (field, giftsCounted) = (value, TimeC.Cn.Now);
    }

    /// <summary>Of friends, as many as may be today, and a full jar.</summary>
    public static int GiftsToTake => Math.Min(MsgGiftList.Count, GiftLeftRecieveCount) + (GiftProcess >= GiftProcessCount ? 1 : 0);

    /// <summary>All of these.</summary>
    public static async Task TakeAllGifts()
    {
        if (isTakingAll) return;

        isTakingAll = true;
        try
        {
            if (Math.Min(MsgGiftList.Count, GiftLeftRecieveCount) is > 0 and var count && await TakeGifts([.. MsgGiftList.Take(count)]) is > 0 and var taken) Tell("gift_revice", taken);
            if (await TakeJar() is > 0 and var times) Tell("friendbox_get", times);
        }
        finally { isTakingAll = false; }
    }

    static void NoteSent(string uid)
    {
        if (!SendedGiftIdList.Contains(uid)) SendedGiftIdList.Add(uid);
    }

    /// <summary>What the answer leaves out stays as it was.</summary>
    static bool ReadGiftCounts(Dictionary<string, object?> data)
    {
        if (data.ContainsKey("gift_process")) GiftProcess = ServerUtils.GetInt(data, "gift_process");
        if (data.ContainsKey("gift_send_left")) GiftLeftSendCount = ServerUtils.GetInt(data, "gift_send_left");
        if (data.ContainsKey("gift_rec_left")) GiftLeftRecieveCount = ServerUtils.GetInt(data, "gift_rec_left");
        if (data.ContainsKey(Memory)) LocalSaveManager.SetString(MemoryKey, ServerUtils.GetString(data, Memory));
        return true;
    }

    static Func<Reply, bool> IsAbout(int opType, IReadOnlyList<string> uids) =>
        reply => DataOf(reply) is not { } data || ServerUtils.GetInt(data, "op_type") == opType && (data.GetValueOrDefault("data") is not List<object?> list || Named(list).All(uids.Contains));

    static List<string>? Handled(Reply? answer) =>
        DataOf(answer) is { } data && data.GetValueOrDefault("data") is List<object?> list && ReadGiftCounts(data) ? [.. Named(list)] : null;

    static async void Answer(Task<int> work, Action<int> callback)
    {
        try { callback(await work); }
        catch (Exception error) { Log.Error(error); }
    }

    /// <summary>How many came.</summary>
    static async Task<int> TakeGifts(IReadOnlyList<string> from)
    {
        List<string> uids = [.. from.Where(MsgGiftList.Contains)];
        if (uids.Count == 0) return 0;

        string day = TimeC.Cn.Now.ToString(Consts.TimeFormat_Day);
        App.Settings.Transaction(() =>
        {
            foreach (string uid in uids) OfferNotes.Put($"{GiftNote}{uid}_{day}", "1");
        });
        if (!await IsWritten()) return 0;

        if (uids is [var one]) return await TakeGift(one, day) ? 1 : 0;

        var body = Body([("op_type", $"{TakeAll}"), ("friend_uids", string.Join(',', uids)), ("day", day)]);
        if (Handled(await CloudAsk.Send("social_handle_gift_message", body, IsAbout(TakeAll, uids))) is not { } taken) return 0;

        foreach (string uid in uids.Except(taken)) OfferNotes.Take($"{GiftNote}{uid}_{day}");
        return Give(taken, day);
    }

    /// <summary>One that was taken before is answered like the first time, and the note decides whether it is given.</summary>
    static async Task<bool> TakeGift(string uid, string day)
    {
        if (await CloudAsk.Send("social_accept_gift", Body([("friend_uid", uid), ("day", day)]), Names(uid)) is not { } answer) return false;
        if (DataOf(answer) is { } data && ReadGiftCounts(data)) return Give([uid], day) == 1;

        if (!answer.IsGood) OfferNotes.Take($"{GiftNote}{uid}_{day}");      // there was none
        return false;
    }

    static int Give(IReadOnlyList<string> uids, string day)
    {
        foreach (string uid in uids) MsgGiftList.Remove(uid);
        return OfferClaim.Run(() =>
        {
            int count = uids.Count(uid => OfferNotes.Take($"{GiftNote}{uid}_{day}") != null);
            if (count > 0) Rewards.Give([new(GiftOfFriends, count)], RewardFromType.FriendGift);
        }) ? uids.Count : 0;
    }

    static async Task<int> TakeJar()
    {
        if (GiftProcess < GiftProcessCount || isTakingJar) return 0;

        isTakingJar = true;
        try { return await AskForJar(); }
        finally { isTakingJar = false; }
    }

    static async Task<int> AskForJar()
    {
        OfferNotes.Put(JarNote, $"{GiftProcess}");
        if (!await IsWritten() || DataOf(await CloudAsk.Send("social_check_gift_process", Body([]))) is not { } data) return 0;

        ReadGiftCounts(data);
        return GiveJar();
    }

    /// <summary>What has gone out of it since the note was written tells how often it was full. A few gifts may have come in meanwhile.</summary>
    static int GiveJar()
    {
        int times = 0;
        OfferClaim.Run(() =>
        {
            if (!int.TryParse(OfferNotes.Take(JarNote), out int before) || before <= GiftProcess) return;

            times = (before - GiftProcess - 1) / GiftProcessCount + 1;
            Rewards.Give([new(GiftOfJar, times)], RewardFromType.FriendGift);
        });
        return times;
    }

    static async Task<bool> IsWritten() => await Task.WhenAny(App.Settings.Flush()) is { IsCompletedSuccessfully: true };

    /// <summary>What was asked for and not given before the game ended, or before an answer came.</summary>
    static async Task GoOnTaking()
    {
        foreach (string about in OfferNotes.Open(GiftNote).ToList())
            if (about[GiftNote.Length..].Split('_') is [var uid, var day]) await TakeGift(uid, day);

        if (!isTakingJar && OfferNotes.Open(JarNote).Any()) GiveJar();
    }
}
