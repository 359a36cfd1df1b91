namespace Nimbrook;

/// <summary>Who hears what the backend answers to a function. Without any of these the answer only has to arrive.</summary>
public sealed class CloudAnswer
{
    /// <summary>Gets the "data" of a good answer. One without counts as failed.</summary>
    public Action<Dictionary<string, object?>>? Data;

    /// <summary>A good answer came, whatever it says.</summary>
    public Action? Done;

    /// <summary>No answer came, or a bad one.</summary>
    public Action? Failed;

    /// <summary>Gets every answer as it came, good or bad.</summary>
    public Action<Dictionary<string, object?>>? Whole;
}

public static partial class CloudFuncC
{
    const int Failed = 0, NotLoggedIn = 401, ServerStopped = 501;

    static readonly Dictionary<string, CloudAnswer> answers = Features.All.SelectMany(static feature => feature.Answers).ToDictionary();

    public static void OnCloudFunctionCallBack(string funcKey, string data)
    {
        if (string.IsNullOrEmpty(funcKey) || string.IsNullOrEmpty(data)) return;

        try
        {
            var parsed = QuenbyJson.Deserialize(data);
            if (parsed == null) { Log.Error($"the answer of {funcKey} is no JSON"); return; }
            if (parsed is not Dictionary<string, object?> answer) { Log.Error($"the answer of {funcKey} is no object"); answer = []; }

            int code = ServerUtils.GetInt(answer, "code");
            if (code == NotLoggedIn) { GameLoginC.CheckRequireWXLogin(); return; }
            if (code == ServerStopped) { GameLoginC.ServerOut(); return; }
            if (mustAnswer.Contains(funcKey) && !open.Remove(funcKey)) return;     // another answer to the same question was taken

            if (answer.TryGetValue("timestamp", out var time)) TimeC.Server.GetServerTimeSuccess(time!);
            var hearer = HearerOf(funcKey);
            if (CloudAsk.Hears(funcKey)) CloudAsk.Answer(funcKey, new(answer));
            else if (hearer?.Whole != null) hearer.Whole(answer);
            else if (code == Failed) OnCloudFunctionFail(funcKey, answer, "code is 0");
            else Hand(funcKey, answer, hearer);
        }
        catch (Exception error) { DebugSetting.LogError(error, $"the answer of {funcKey}"); }
    }

    /// <summary>The function's own, or that of all whose names begin alike.</summary>
    static CloudAnswer? HearerOf(string funcName) =>
        answers.GetValueOrDefault(funcName) ?? answers.GetValueOrDefault(funcName[..(funcName.IndexOf('_', StringComparison.Ordinal) + 1)]);

    /// <summary>Gives a good answer to whoever waits for it.</summary>
    static void Hand(string funcName, Dictionary<string, object?> answer, CloudAnswer? hearer)
    {
        var said = answer.GetValueOrDefault("data");
        if (funcName == FuncName.GetTime && said != null) TimeC.Server.GetServerTimeSuccess(said);
        else if (hearer is { Data: null }) hearer.Done?.Invoke();
        else if (said is not Dictionary<string, object?> data) OnCloudFunctionFail(funcName, answer, said == null ? "data is null" : "data is no object");
        else if (hearer != null) hearer.Data(data);
        else Log.Warn($"nobody hears the answer of {funcName}");
    }

    /// <summary>Function and reason as the services say them, separated by "|".</summary>
    public static void OnCloudFunctionFail(string result)
    {
        var parts = result.Split('|');
        if (mustAnswer.Contains(parts[0]) && (!open.Remove(parts[0], out var waiting) || waiting.For == Waiting.ForLateAnswer)) return;

        OnCloudFunctionFail(parts[0], null, "form fail:" + (parts.Length > 1 ? parts[1] : ""));
    }

    public static void OnCloudFunctionFail(string funcKey, Dictionary<string, object?>? dict, string reason)
    {
        if (funcKey is not (FuncName.Mail_Get or FuncName.Manage_Keep)) Log.Warn($"cloud function {funcKey}: {reason}");
        if (CloudAsk.Hears(funcKey)) CloudAsk.Answer(funcKey, null);
        else HearerOf(funcKey)?.Failed?.Invoke();
    }
}
