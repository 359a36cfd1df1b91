using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook.Local;

// What a day next door brings: gifts, likes, and somebody who could use help.
sealed partial class Neighbourhood
{
    const int GiftsADay = 10, FullJar = 30;
    const double SendsGift = 0.6, SendsGiftBack = 0.9;
    const int MostLikesADay = 3, NamesInALetter = 5;
    const int AskingForHelp = 2, MostHelpADay = 5;
    const int DaysOfPass = 20, RowsOfPass = 14;         // Odda's, in which each of them goes on from day to day
    const int MinutesToHelp = 20, MostMinutesToHelp = 90;

    const string Sent = Prefix + "sent ", Taken = Prefix + "taken ", Jar = Prefix + "jar";              // by day
    const string Likes = Prefix + "likes", LikesUntil = Prefix + "likes until", Liked = Prefix + "liked ", LikesGiven = Prefix + "likes given ";
    const string Helped = Prefix + "helped ", Wanted = Prefix + "wanted", WantedSince = Prefix + "wanted since";

    /// <summary>All at once, for the start.</summary>
    JsonObject News()
    {
        var (likes, from) = NewLikes();
        var news = Counts(new()
        {
            ["tag"] = $"BROOK{Chance.Draw("tag", "", store.GetInt(Since, today), 10, 99)}", ["invite_num"] = Neighbour.All.Count(IsAsking), ["likes"] = store.GetInt(Likes, 0), ["friendcount"] = Friends.Count(),
            ["task_assist"] = HelpedToday, ["target_send"] = string.Join(',', Neighbour.All.Where(who => DaysOf(Sent, who).Contains(today)).Select(static who => who.Id)),
            ["messages"] = Messages(), ["recentlikecount"] = likes, ["recentlikeusers"] = new JsonArray([.. from.Take(NamesInALetter).Select(static who => (JsonNode)who.Camp)]),
        });
        if (WantedTask() is { } task) news["daily_task"] = task;
        return AllBlocked(news);
    }

    JsonObject Messages()
    {
        var messages = new JsonObject();
        foreach (var who in Neighbour.All.Where(IsAsking)) Add("invite", Card(who));
        foreach (var who in Friends.Where(HasGift)) Add("gift", new() { ["uid"] = who.Id });
        foreach (var who in Friends.Where(WantsHelp)) Add("daily_task", new() { ["uid"] = who.Id, ["content"] = TaskOf(who) });
        return messages;

        void Add(string type, JsonObject message)
        {
            message["type"] = type;
            messages[$"{messages.Count + 1}"] = message;
        }
    }

    // Gifts

    HashSet<int> DaysOf(string about, Neighbour who) => [.. store.GetText(about + who.Id, "").Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Table.Int)];
    void Note(string about, Neighbour who, IEnumerable<int> days) => store.Set(about + who.Id, string.Join(' ', days));

    /// <summary>It waits until it is taken. Whoever got one is likelier to send one the day after.</summary>
    bool HasGift(Neighbour who)
    {
        if (Moment(Friend, who) is not { } since) return false;
        if (store.Has(GivenNow + who.Id)) return true;

        var sent = DaysOf(Sent, who);
        int taken = store.GetInt(Taken + who.Id, 0);
        for (int day = Math.Max(taken + 1, DayOf(since)); day <= today; day++)
            if (Chance.Draw("gift", who.Id, day) < (sent.Contains(day - 1) ? SendsGiftBack : SendsGift)) return true;
        return false;
    }

    int LeftToSend => GiftsADay - Neighbour.All.Count(who => DaysOf(Sent, who).Contains(today));
    int LeftToTake => GiftsADay - Neighbour.All.Count(who => store.GetInt(Taken + who.Id, 0) == today);

    JsonObject Counts(JsonObject answer)
    {
        (answer["gift_process"], answer["gift_send_left"], answer["gift_rec_left"], answer["gift_memory"]) = (store.GetInt(Jar, 0), LeftToSend, LeftToTake, Memory());
        return answer;
    }

    bool Send(Neighbour who)
    {
        var sent = DaysOf(Sent, who);
        if (sent.Contains(today)) return true;
        if (!IsFriend(who) || LeftToSend < 1) return false;

        Note(Sent, who, sent.Append(today));
        store.Set(Jar, store.GetInt(Jar, 0) + 1);
        return true;
    }

    /// <param name="day">For which the game asks: what it took then was taken, however often it asks.</param>
    bool Take(Neighbour who, string day)
    {
        int wanted = DateTime.TryParseExact(day, "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? Math.Min((date - firstDay).Days, today) : today;
        if (store.GetInt(Taken + who.Id, 0) >= wanted) return true;
        if (!HasGift(who) || LeftToTake < 1) return false;

        store.Set(Taken + who.Id, today);
        store.Delete(GivenNow + who.Id);
        Note(Sent, who, DaysOf(Sent, who).Where(sent => sent >= today - 1));
        store.Set(Jar, store.GetInt(Jar, 0) + 1);
        return true;
    }

    JsonObject HandleGifts(string operation, IEnumerable<Neighbour> all, string day)
    {
        var done = Named(all.Where(who => operation == "1" ? Take(who, day) : Send(who)));
        return Good(Counts(new() { ["op_type"] = operation, ["data"] = done }));
    }

    JsonObject EmptyJar()
    {
        int gifts = store.GetInt(Jar, 0), times = gifts / FullJar;
        store.Set(Jar, gifts - times * FullJar);
        return new() { ["gift_process"] = gifts - times * FullJar, ["full_times"] = times, ["gift_memory"] = Memory() };
    }

    // Likes

    /// <summary>Those of all days until yesterday that the player has not heard of.</summary>
    (int Count, List<Neighbour> From) NewLikes()
    {
        int count = store.GetInt(LikedNow, 0);
        var from = Friends.Take(count).ToList();
        store.Delete(LikedNow);
        for (int day = store.GetInt(LikesUntil, today); day < today; day++)
        {
            var friends = Friends.Where(who => DayOf(Moment(Friend, who)!.Value) <= day).OrderBy(who => Chance.Draw("passes", who.Id, day)).Take(Chance.Draw("likes", "", day, 0, MostLikesADay)).ToList();
            count += friends.Count;
            from.AddRange(friends);
        }
        store.Set(LikesUntil, today);
        store.Set(Likes, store.GetInt(Likes, 0) + count);
        return (count, [.. from.AsEnumerable().Reverse().Distinct()]);
    }

    bool LikedToday(Neighbour who) => store.GetInt(Liked + who.Id, 0) == today;
    int LikesOf(Neighbour who) => Grown(who).Glow / 5 + Chance.Draw("liked", who.Id, 0, 0, 12) + store.GetInt(LikesGiven + who.Id, 0);

    JsonObject Like(Neighbour who)
    {
        if (LikedToday(who)) return new() { ["code"] = 1, ["result"] = "ok", ["message"] = "Likes cannot be repeated" };

        store.Set(Liked + who.Id, today);
        store.Set(LikesGiven + who.Id, store.GetInt(LikesGiven + who.Id, 0) + 1);
        return Good(LikesOf(who));
    }

    // Help

    bool AsksToday(Neighbour who) => Friends.Where(friend => DayOf(Moment(Friend, friend)!.Value) < today).OrderBy(friend => Chance.Draw("wants", friend.Id, today)).Take(AskingForHelp).Contains(who);
    bool WantsHelp(Neighbour who) => AsksToday(who) && store.GetInt(Helped + who.Id, 0) != today;
    int HelpedToday => Neighbour.All.Count(who => store.GetInt(Helped + who.Id, 0) == today);

    JsonObject TaskOf(Neighbour who)
    {
        string[] wants = who.Wants.Split(',');
        int count = Table.Int(wants[1]), has = Chance.Draw("has", who.Id, today, 0, count - 1);
        var (period, day) = Math.DivRem(today + Chance.Draw("pass", who.Id, 0, 0, DaysOfPass - 1), DaysOfPass);
        return new()
        {
            ["QuestID"] = wants[0], ["NeedCount"] = count - has, ["TotalCount"] = count, ["RewardGroupIndex"] = period,
            ["FinishedRewardCount"] = day * RowsOfPass / DaysOfPass, ["IsBuyVip"] = Chance.Draw("golden", who.Id, period, 1, 3) == 1,
            ["EndTime"] = StartOf(today + 1),
        };
    }

    /// <summary>Whoever asks again hears the same.</summary>
    JsonObject Help(Neighbour who)
    {
        if (!AsksToday(who)) return No("task expired");
        if (WantsHelp(who) && HelpedToday >= MostHelpADay) return No("enough for today");

        store.Set(Helped + who.Id, today);
        return Good(new JsonObject { ["task_assist"] = HelpedToday, ["data"] = TaskOf(who) });
    }

    /// <summary>The player asks all his friends. An empty text takes that back.</summary>
    JsonObject AskForHelp(JsonNode? task)
    {
        if (task is not JsonObject)
        {
            store.Delete(Wanted);
            return new() { ["code"] = 1, ["result"] = "ok" };
        }
        store.Set(Wanted, task.ToJsonString());
        store.Set(WantedSince, now.ToString(CultureInfo.InvariantCulture));
        return Good(task.DeepClone());
    }

    /// <summary>With whoever has finished it meanwhile.</summary>
    JsonObject? WantedTask()
    {
        if (JsonNode.Parse(store.GetText(Wanted, "null")) is not JsonObject task || (long?)task["EndTime"] <= now) return null;

        long since = long.Parse(store.GetText(WantedSince, "0"), CultureInfo.InvariantCulture);
        if (Friends.OrderBy(who => Chance.Draw("helps", who.Id, DayOf(since))).FirstOrDefault() is { } helper
            && since + Chance.Draw("helps", "", DayOf(since), MinutesToHelp, MostMinutesToHelp) * 60 <= now)
            task["completed"] = Card(helper);
        return task;
    }
}
