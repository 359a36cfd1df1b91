namespace Nimbrook;

/// <summary>What the backend answered.</summary>
public sealed class Reply(Dictionary<string, object?> members)
{
    /// <summary>Some functions say a result, the others only have a code.</summary>
    public bool IsGood => members.TryGetValue("result", out var result) ? result is "ok" : ServerUtils.GetInt(members, "code") != 0;

    public object? Data => members.GetValueOrDefault("data");
    public string Message => ServerUtils.GetString(members, "message");
}
