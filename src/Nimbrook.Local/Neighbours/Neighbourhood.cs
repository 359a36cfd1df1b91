using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>
/// Those who live next door: who asks to be a friend, sends a gift, likes the camp or wants help on which day. All of it follows from the day;
/// kept is only what the player did.
/// </summary>
sealed partial class Neighbourhood(ISettingsStore store, LocalOptions? options = null)
{
    const int MostFriends = 15;                         // who has so many is asked no more
    const int AskFirst = 2, DaysBetweenAsking = 2;
    const int DaysUntilAskingAgain = 14;                // after a refusal
    const int Recommended = 8;
    const int SecondsToAgree = 60, MostSecondsToAgree = 180;

    // What is kept, most of it by neighbour.
    const string Prefix = "next door ", Since = Prefix + "since", Friend = Prefix + "friend ", Asked = Prefix + "asked ", Agreed = Prefix + "agreed ", Refused = Prefix + "refused ";

    static readonly string[] castles = ["DI_A_StormPort_Max", "DI_B_AlchemyGuild_Max"];     // of the Far Shore, in the order in which they are built
    static readonly string[] driftlands = ["Tropic", "SummerBeach", "Undead", "Baking", "HangingGarden", "PolarKingdom"];
    const int FindsOfLand = 3;

    static readonly DateTime firstDay = new(2024, 1, 1);

    long now;                                           // Unix seconds
    int today;                                          // days are counted from the first one

    static int DayOf(long seconds) => (Calendar.Day(seconds * 1000) - firstDay).Days;
    static long StartOf(int day) => new DateTimeOffset(firstDay.AddDays(day).AddHours(-Calendar.HoursAheadOfUtc), TimeSpan.Zero).ToUnixTimeSeconds();

    /// <summary>What was taken is written when this returns.</summary>
    public JsonObject Answer(string function, JsonObject body, long time)
    {
        JsonObject? answer = null;
        store.Transaction(() =>
        {
            Begin(time);
            answer = Answer(function, body);
        });
        Task.WaitAny(store.Flush());
        return answer!;
    }

    /// <summary>Whoever was asked has thought about it meanwhile.</summary>
    void Begin(long time)
    {
        now = time / 1000;
        today = DayOf(now);
        if (!store.Has(Since)) store.Set(Since, today);
        foreach (var who in Neighbour.All)
            if (Moment(Asked, who) is { } asked && asked + Chance.Draw("agrees", who.Id, DayOf(asked), SecondsToAgree, MostSecondsToAgree) is var agreed && agreed <= now) Agree(who, agreed);
    }

    JsonObject Answer(string function, JsonObject body)
    {
        string Text(string name) => body[name]?.ToString() ?? "";
        var who = Neighbour.Of(Text("friend_uid")) ?? Neighbour.Of(Text("target_id"));
        var complaint = function.StartsWith("social_", StringComparison.Ordinal) ? options?.Complaint : null;
        if (complaint != null && complaint.EndAt(now) > now) return function == "social_init" ? Good(WithComplaint([], complaint, complaint.EndAt(now))) : No("kept away");

        switch (function)
        {
            case "social_init":
                Remember(Text("gift_memory"));
                return Good(complaint is { Minutes: 0 } ? WithComplaint(News(), complaint, 0) : News());
            case "social_friend_messages": return Good(Messages());
            case "social_my_friends": return Good(Listed(Friends, static (entry, neighbourhood, who) => entry["lastonlinetime"] = neighbourhood.LastSeen(who)));
            case "social_recommend_friends": return Good(new JsonObject { ["data"] = Listed(Strangers.OrderBy(who => Chance.Draw("passes by", who.Id, (int)(now / 3600))).Take(Recommended)) });
            case "social_search_friend_by_tag":
                var found = Array.Find(Neighbour.All, one => one.Tag.Equals(Text("tag"), StringComparison.OrdinalIgnoreCase) && !IsBlocked(one));
                return found != null ? Good(Card(found)) : No("Not Found");
            case "social_batch_invite": return Good(Named(Each(Text("friend_uids")).Where(Invite)));
            case "social_handle_all_message": return AnswerAll(Text("op_type"));
            case "social_handle_gift_message": return HandleGifts(Text("op_type"), Each(Text("friend_uids")), Text("day"));
            case "social_check_gift_process": return Good(EmptyJar());
            case "social_hurry": return Hurry(Text("what"), who);
            case "social_task_refresh": return AskForHelp(body["task_content"]);
            case "rank_get_base_ranks": return Good(BaseRanks());
            case "rank_init" or "rank_update" or "rank_get_ranks" or "rank_claim_rewards" or "festivalrank_init" or "festivalrank_update" or "festivalrank_get_ranks" or "festivalrank_claim_rewards":
                return AnswerBoard(function[(function.IndexOf('_') + 1)..], function[0] == 'f', Text("event"), Text("key"), Text("score"));
        }
        if (who == null) return No("unknown neighbour");

        switch (function)
        {
            case "social_invite_friend": return Invite(who) ? Good(Named(who)) : No("is a friend");
            case "social_accept_friend": return IsFriend(who) || Befriend(who, now) ? Good(Card(who)) : No("");
            case "social_decline_friend": store.Set(Refused + who.Id, today); return Good(Named(who));
            case "social_delete_friend": Part(who); return Good(Named(who));
            case "social_send_gift": return Send(who) ? Good(Counts(Named(who))) : No("not today");
            case "social_accept_gift": return Take(who, Text("day")) ? Good(Counts(Named(who))) : No("no gift");
            case "social_get_user_info": return Good(Facts(who));
            case "rank_get_rank_user_info" or "festivalrank_get_rank_user_info": return Good(new JsonObject { ["data"] = new JsonObject { ["15"] = Facts(who) } });
            case "social_view_data": return IsBlocked(who) ? No("is kept away") : Good(CampOf(who, Text("doc_names")));
            case "social_block": return Block(who);
            case "social_unblock": return Unblock(who);
            case "social_report": return Report(who, Text("reason"), Text("detail"));
            case "social_like_click": return Like(who);
            case "social_task_assist": return Help(who);
            default: return No("not available");
        }
    }

    static JsonObject Good(JsonNode? data) => new() { ["code"] = 1, ["result"] = "ok", ["data"] = data };
    static JsonObject No(string message) => new() { ["code"] = 1, ["result"] = "fail", ["message"] = message };

    static IEnumerable<Neighbour> Each(string ids) => ids.Split(',').Select(Neighbour.Of).OfType<Neighbour>();
    static JsonObject Named(Neighbour who) => new() { ["friend_uid"] = who.Id };
    static JsonArray Named(IEnumerable<Neighbour> all) => new([.. all.ToList().Select(Named)]);

    // Friends

    long? Moment(string about, Neighbour who) => store.Has(about + who.Id) ? long.Parse(store.GetText(about + who.Id, "0"), CultureInfo.InvariantCulture) : null;
    void Note(string about, Neighbour who, long moment) => store.Set(about + who.Id, moment.ToString(CultureInfo.InvariantCulture));

    bool IsFriend(Neighbour who) => store.Has(Friend + who.Id);
    IEnumerable<Neighbour> Friends => Neighbour.All.Where(IsFriend);
    IEnumerable<Neighbour> Strangers => Neighbour.All.Where(who => !IsFriend(who) && !IsBlocked(who) && !store.Has(Asked + who.Id) && !IsAsking(who));

    /// <summary>Whom the player asked, and when they agreed. They write about it.</summary>
    public IEnumerable<(Neighbour Who, DateTime Day)> NewFriends(long time)
    {
        Begin(time);
        return Neighbour.All.Where(who => store.Has(Agreed + who.Id)).Select(who => (who, firstDay.AddDays(DayOf(Moment(Agreed, who)!.Value))));
    }

    /// <summary>The player asks, and gets an answer later.</summary>
    bool Invite(Neighbour who)
    {
        if (IsFriend(who) || IsBlocked(who)) return false;
        if (IsAsking(who)) return Befriend(who, now);

        if (!store.Has(Asked + who.Id)) Note(Asked, who, now);
        return true;
    }

    void Agree(Neighbour who, long moment)
    {
        Befriend(who, moment);
        Note(Agreed, who, moment);
    }

    bool Befriend(Neighbour who, long moment)
    {
        Note(Friend, who, moment);
        store.Delete(Asked + who.Id);
        store.Delete(Refused + who.Id);
        return true;
    }

    void Part(Neighbour who)
    {
        store.Delete(Friend + who.Id);
        store.Set(Refused + who.Id, today);
    }

    JsonObject AnswerAll(string operation)
    {
        var asking = Neighbour.All.Where(IsAsking).ToList();
        foreach (var who in asking)
            if (operation == "1") Befriend(who, now); else store.Set(Refused + who.Id, today);
        return Good(new JsonObject { ["msg_type"] = "invite", ["op_type"] = operation, ["data"] = new JsonArray([.. asking.Select(Card)]) });
    }

    /// <summary>They come one after the other, in an order of their own.</summary>
    bool IsAsking(Neighbour who) => !IsFriend(who)
        && !IsBlocked(who)
        && !store.Has(Asked + who.Id)
        && store.GetInt(Refused + who.Id, -DaysUntilAskingAgain) + DaysUntilAskingAgain <= today
        && Friends.Count() < MostFriends
        && DayOfAsking(who) <= today;

    int DayOfAsking(Neighbour who)
    {
        double place = Chance.Draw("asks", who.Id, 0);
        int before = Neighbour.All.Count(other => Chance.Draw("asks", other.Id, 0) < place) - AskFirst - store.GetInt(AskSooner, 0);
        return store.GetInt(Since, today) + Math.Max(0, before + 1) * DaysBetweenAsking;
    }

    // What others may know

    JsonObject Listed(IEnumerable<Neighbour> all, Action<JsonObject, Neighbourhood, Neighbour>? more = null)
    {
        var list = new JsonObject();
        foreach (var who in all.ToList())
        {
            var entry = Card(who);
            more?.Invoke(entry, this, who);
            list[who.Id] = entry;
        }
        return list;
    }

    Neighbour.Growth Grown(Neighbour who) => who.After(today - store.GetInt(Since, today));

    JsonObject Card(Neighbour who)
    {
        var grown = Grown(who);
        return new()
        {
            ["uid"] = who.Id, ["name"] = who.Camp, ["image"] = who.Image, ["gender"] = who.Gender, ["power"] = grown.Glow, ["star"] = grown.Stars,
            ["time"] = Moment(Friend, who) ?? StartOf(DayOfAsking(who)), ["likes"] = LikesOf(who), ["tag"] = who.Tag, ["islet"] = grown.Islet,
        };
    }

    /// <summary>As the game writes the card of a player.</summary>
    JsonObject Facts(Neighbour who)
    {
        var grown = Grown(who);
        return new()
        {
            ["0"] = who.Camp, ["1"] = who.Image, ["2"] = who.Gender, ["3"] = grown.Glow, ["4"] = grown.Stars, ["5"] = grown.Islet, ["6"] = (int)(grown.Hours * 3600),
            ["7"] = grown.HasWonder ? $$"""[{"type":1,"name":"{{who.Wonder}}","count":1}]""" : null,
            ["8"] = JsonSerializer.Serialize(castles.Take(grown.Castles).Concat(FindsOf(who, grown.Finds))),
            ["tag"] = who.Tag,
            ["likes"] = LikesOf(who),
            ["friendcount"] = FriendsOf(who),
        };
    }

    /// <summary>What he has brought home from driftlands. Each began with another one.</summary>
    static IEnumerable<string> FindsOf(Neighbour who, int count)
    {
        int first = Chance.Draw("first land", who.Id, 0, 0, driftlands.Length - 1);
        return Enumerable.Range(0, count).Select(i => $"EventWonder_{driftlands[(first + i / FindsOfLand) % driftlands.Length]}_{i % FindsOfLand + 1}");
    }

    /// <summary>With what of his the game asks for.</summary>
    JsonObject CampOf(Neighbour who, string records)
    {
        var answer = new JsonObject { ["is_click"] = LikedToday(who), ["likes"] = LikesOf(who), ["friendcount"] = FriendsOf(who) };
        foreach (var (name, text) in Camps.Records(who, Grown(who), Facts(who)))
            if (records.Split(',').Contains(name)) answer[name] = text;
        return answer;
    }

    static int FriendsOf(Neighbour who) => Chance.Draw("friends", who.Id, 0, 3, 19);

    /// <summary>Each comes by every day.</summary>
    string LastSeen(Neighbour who)
    {
        long last = Enumerable.Range(-1, 2).SelectMany(static day => Enumerable.Range(0, 4).Select(visit => (day, visit)))
            .Select(one => StartOf(today + one.day) + (long)(Chance.Draw("visit " + one.visit, who.Id, today + one.day) * 86400)).Where(moment => moment <= now).DefaultIfEmpty(StartOf(today - 1)).Max();
        return DateTimeOffset.FromUnixTimeSeconds(last).UtcDateTime.AddHours(Calendar.HoursAheadOfUtc).ToString("yyyyMMddHHmmss", CultureInfo.InvariantCulture);
    }
}
