using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>The named cloud functions. Work is done in the order of the calls, away from the game, and answered by messages.</summary>
sealed class Backend(ISettingsStore store, Orders orders, CampCopies? copies, LocalOptions options, Action<string, string> say)
{
    internal const float LateSeconds = 8;            // longer than anybody waits
    internal const string Copy = "copy ";
    const string CopyBefore = "copy before ";
    const string Identity = "IDVerify";              // whether the player told his age, and what it is

    internal static readonly JsonSerializerOptions PlainText = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    sealed record Request(string Function, string Body, long Time, string Behaviour)
    {
        public readonly TaskCompletionSource<string> Answered = new();
    }

    // Addresses that are named otherwise than their function.
    static readonly Dictionary<string, string> webNames = new() { ["api/get_timestamp"] = "api_timestamp", ["social/friends_messages"] = "social_friend_messages" };

    readonly Neighbourhood neighbours = new(store, options);
    readonly Letters letters = new(store);
    readonly Notices notices = new(store);
    readonly Queue<Request> waiting = new();
    readonly List<Task> working = [];

    public void Ask(string function, string body) => Deliver(new(function, body, Now, options.NextBehaviour(function))).Forget();

    /// <summary>The same as a web request, with what such a request says besides. Null when nothing can be reached.</summary>
    public Task<string?> AskByWeb(string path, string body)
    {
        string way = path.TrimStart('/');
        int end = way.IndexOf('/', StringComparison.Ordinal);
        string function = webNames.GetValueOrDefault(way) ?? (end < 0 ? way : $"{way[..end]}_{way[(end + 1)..]}");
        return AnswerOf(new(function, body, Now, options.NextBehaviour(function)));
    }

    static long Now => new DateTimeOffset(Time.Utc, TimeSpan.Zero).ToUnixTimeMilliseconds();

    /// <summary>Returns when everything that was asked for is done.</summary>
    public void Finish() => Task.WaitAll(working.ToArray());

    bool AnswerNext()
    {
        lock (waiting)
        {
            var next = waiting.Dequeue();
            try { next.Answered.SetResult(Answer(next)); }
            catch (Exception error) { next.Answered.SetException(error); }
        }
        return true;
    }

    async Task Deliver(Request request)
    {
        if (await AnswerOf(request) is not { } answer) { say("cloudFuncFail", request.Function + "|no answer"); return; }

        Say(request, answer);
        if (request.Behaviour == "twice") Say(request, answer);
    }

    async Task<string?> AnswerOf(Request request)
    {
        lock (waiting) waiting.Enqueue(request);
        working.RemoveAll(static task => task.IsCompleted);
        working.Add(Tasks.Run(AnswerNext));
        string answer = await request.Answered.Task;
        float delay = options.Delay + (request.Behaviour == "late" ? LateSeconds : 0);
        if (delay > 0) await Wait.RealSeconds(delay);

        switch (request.Behaviour)
        {
            case "none": return await new TaskCompletionSource<string>().Task;
            case "fail": return null;
            case "cut": return answer[..(answer.Length / 2)];
            default: return answer;
        }
    }

    void Say(Request request, string answer)
    {
        int count = Math.Max(1, options.Pieces.Length);
        for (int piece = 0; piece < count; piece++)
        {
            int index = count == 1 ? 0 : options.Pieces[piece];
            string part = answer[(answer.Length * index / count)..(answer.Length * (index + 1) / count)];
            say("cloudFuncSuccess", new JsonObject { ["funcKey"] = request.Function, ["count"] = count, ["index"] = index + 1, ["data"] = part }.ToJsonString(PlainText));
        }
    }

    string Answer(Request request)
    {
        if (request.Behaviour.Length > 0 && request.Behaviour[0] is '{' or '[') return request.Behaviour;

        JsonObject answer;
        if (int.TryParse(request.Behaviour, out int code)) answer = new() { ["code"] = code };
        else
            try { answer = Answer(request.Function, JsonNode.Parse(request.Body) as JsonObject ?? [], request.Time); }
            catch (Exception error) when (error is JsonException or InvalidOperationException) { answer = Refusal("unreadable request"); }
        answer["timestamp"] = request.Time;
        return answer.ToJsonString(PlainText);
    }

    JsonObject Answer(string function, JsonObject body, long time)
    {
        if (function.StartsWith("social_", StringComparison.Ordinal) || function.Contains("rank_", StringComparison.Ordinal)) return neighbours.Answer(function, body, time);

        string Text(string name) => (string?)body[name] ?? "";
        switch (function)
        {
            case "user_get": return Success(Read(body["data"] as JsonArray ?? []));
            case "user_save": Save(body["data"] as JsonObject ?? []); return Success();
            case "user_get_copies" when copies != null: return Success(copies.All());
            case "user_keep_copy" when copies != null: return copies.Keep(Text("place"), Text("card"), Text("copy")) is { } reason ? Refusal(reason) : Success();
            case "user_remove_account": Remove(); return Success();
            case "user_check_name": return Success(new JsonObject { ["is_repeated"] = Neighbour.HasCamp(Text("name")), ["tag"] = "0001" });
            case "api_remote_config": return Success(RemoteSettings.At(time));
            case "api_timestamp": return Success(time);
            case "api_latest_version": return Success(new JsonObject { ["version"] = LocalSdk.VersionName, ["version_type"] = 0, ["download_url"] = "" });
            case "api_personal_offers": return Success(PersonalOffers.For(body, Calendar.Day(time)));
            case "api_server_notices": return Success(new JsonObject { ["server_active"] = true, ["server_start"] = 0, ["server_end"] = int.MaxValue, ["notices"] = Announcements.All });
            case "manage_get_email": return Success(letters.Waiting(time, neighbours.NewFriends(time)));
            case "manage_cdk": return Letters.Redeem(Text("redcode"), time, out string refusal) is { } goods ? Success(goods) : Refusal(refusal);
            case "pay_confirmOrder":
                string id = Text("outTradeNo");
                int payId = (int?)body["payId"] ?? 0;
                return orders.IsPaid(id, payId, Text("purchaseToken")) ? Success(new JsonObject { ["orderId"] = id, ["payId"] = payId }) : Refusal("unknown order");
            case "pay_queryOrderLocal" or "pay_queryOrderDouYin": return orders.Find(Text("outTradeNo")) is { } order
                ? Success(new JsonObject { ["billId"] = order.BillId, ["orderId"] = order.Id, ["payload"] = order.Payload })
                : Refusal("unknown order");
            case "user_set_msg" or "user_set_hour_msg": notices.Take(body); return Success();
            case "manage_del_email" or "manage_keep" or "user_record_payfee": return Success();
            default: return Refusal("not available");
        }
    }

    static JsonObject Success(JsonNode? data = null)
    {
        var answer = new JsonObject { ["code"] = 1 };
        if (data != null) answer["data"] = data;
        return answer;
    }

    static JsonObject Refusal(string message) => new() { ["code"] = 0, ["message"] = message };

    JsonObject Read(JsonArray keys)
    {
        var records = new JsonObject();
        if (options.Born is { } born) records[Identity] = $$"""{"IDVerify":"Success","BirthDate":"{{born.Ticks}}"}""";
        else if (LastReadable(Identity) is { } told) records[Identity] = told;
        foreach (var key in keys)
            if ((string?)key is { } name && name != Identity && LastReadable(name) is { } text) records[name] = text;
        return records;
    }

    /// <summary>One spoilt record must not keep the player from all others.</summary>
    string? LastReadable(string name) => new[] { Copy, CopyBefore }.Where(copy => store.Has(copy + name)).Select(copy => store.GetText(copy + name, "")).FirstOrDefault(IsRecord);

    internal static bool IsRecord(string text)
    {
        try { return text == "" || JsonNode.Parse(text) is JsonObject or JsonArray; }      // the bag is a list
        catch (JsonException) { return false; }
    }

    /// <summary>Takes over what was sent, record by record, and keeps the text before it.</summary>
    void Save(JsonObject records)
    {
        store.Transaction(() =>
        {
            var names = new HashSet<string>(store.GetText("records", "").Split('\n', StringSplitOptions.RemoveEmptyEntries));
            foreach (var (name, text) in records)
            {
                if (store.Has(Copy + name)) store.Set(CopyBefore + name, store.GetText(Copy + name, ""));
                store.Set(Copy + name, text?.ToString() ?? "");
                names.Add(name);
            }
            store.Set("records", string.Join('\n', names));
        });
    }

    void Remove()
    {
        store.Transaction(() =>
        {
            copies?.RemoveAll();
            foreach (string name in store.GetText("records", "").Split('\n', StringSplitOptions.RemoveEmptyEntries))
            {
                store.Delete(Copy + name);
                store.Delete(CopyBefore + name);
            }
            store.Delete("records");
            orders.NameNoMore();
        });
    }
}
