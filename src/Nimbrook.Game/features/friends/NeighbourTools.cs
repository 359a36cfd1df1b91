namespace Nimbrook;

/// <summary>For developers: who lives next door, and what they would do some day, now.</summary>
static class NeighbourTools
{
    static readonly (string Name, string What)[] deeds =
        [("somebody asks to be a friend", "request"), ("a gift from every friend", "gifts"), ("the jar is full", "jar"), ("somebody likes the camp", "like"), ("somebody helps with the trade", "help")];

    public static void Open() => Hurry("", "", static neighbours => DeveloperPage.List("Neighbours",
    [
        .. deeds.Select(static deed => new DeveloperTool(deed.Name, () => Hurry(deed.What, "", static _ => FirestoreSocialDataManager.Instance.RequestSocialInit(showMask: true)))),
        .. neighbours.Values.OfType<Dictionary<string, object?>>().Select(static who => new DeveloperTool(
            $"{ServerUtils.GetString(who, "name")}: {ServerUtils.GetInt(who, "power")}{(ServerUtils.GetBool(who, "friend") ? ", a friend" : "")}",
            () => Hurry("friend", ServerUtils.GetString(who, "uid"), static _ => Open()))),
    ]));

    /// <summary>Some are friends and have sent gifts, and the jar is full.</summary>
    public static void Befriend(IEnumerable<string> who, Action done)
    {
        foreach (string uid in who) Hurry("friend", uid, static _ => { });
        Hurry("jar", "", static _ => { });
        Hurry("gifts", "", _ => FirestoreSocialDataManager.Instance.RequestSocialInit(showMask: false, _ => done()));
    }

    static void Hurry(string what, string who, Action<Dictionary<string, object?>> done) =>
        CloudAsk.Send("social_hurry", QuenbyJson.Serialize(new Dictionary<string, object?> { ["what"] = what, ["friend_uid"] = who }), null, answer =>
        {
            if (answer is { IsGood: true, Data: Dictionary<string, object?> neighbours }) done(neighbours);
        });
}
