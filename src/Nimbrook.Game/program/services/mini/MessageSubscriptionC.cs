namespace Nimbrook;

/// <summary>What a player can be told while he is away.</summary>
public enum SubscriptTemplate { LevelEnergyRecovery, ElfEnergyRecovery, EventState, ActivityState, MonthlyCardReceive, FriendGift, VersionUpdate }

/// <summary>Notices of the platform. The player allows each kind; the backend is told what to send, and when.</summary>
public sealed partial class MessageSubscriptionC : SingletonClass<MessageSubscriptionC>
{
    public enum OptionType { Update, Delete }

    const string ReceiveState = "SubscriptReceiveState_", Asked = "SubscriptAsked_", ShownOnce = "SubscriptShowOnceTime";
    const string WhatsNew = "SYS_MSG_TYPE_WHATS_NEW", Accepted = "accept", SameAsBefore = "filter";     // in the platform's answers
    const int AtOnce = 3;                                       // kinds that the platform asks about together

    /// <summary>The names under which the platform knows the kinds.</summary>
    readonly Dictionary<SubscriptTemplate, string> templateDict = Kinds.ToDictionary(static kind => kind, static kind => $"nimbrook_{kind}");

    public static IReadOnlyList<SubscriptTemplate> Kinds { get; } = Enum.GetValues<SubscriptTemplate>();

    public string GetTemplateID(SubscriptTemplate template) => templateDict.GetValueOrDefault(template, "");

    /// <summary>What the platform says when it asks about one of its templates.</summary>
    public string NameOf(string templateId) => GetTemplateChineseName(templateDict.First(template => template.Value == templateId).Key);

    /// <summary>The player's word for it.</summary>
    public static string GetTemplateChineseName(SubscriptTemplate temp) => temp switch
    {
        SubscriptTemplate.LevelEnergyRecovery => CnConst.Subscript.SubscriptName.LevelEnergyRecovery,
        SubscriptTemplate.ElfEnergyRecovery => CnConst.Subscript.SubscriptName.ElfEnergyRecovery,
        SubscriptTemplate.EventState => CnConst.Subscript.SubscriptName.EventState,
        SubscriptTemplate.ActivityState => CnConst.Subscript.SubscriptName.ActivityState,
        SubscriptTemplate.MonthlyCardReceive => CnConst.Subscript.SubscriptName.MonthlyCardReceive,
        SubscriptTemplate.FriendGift => CnConst.Subscript.SubscriptName.FriendGift,
        SubscriptTemplate.VersionUpdate => CnConst.Subscript.SubscriptName.VersionUpdate,
        _ => "",
    };

    public static void SetSubscriptReceiveState(SubscriptTemplate temp, bool state) => LocalSaveManager.SetBool($"{ReceiveState}{temp}", state);
    public static bool GetSubscriptReceiveState(SubscriptTemplate temp) => LocalSaveManager.GetBool($"{ReceiveState}{temp}", false);
    public static bool CheckIfSubscriptAll() => Kinds.All(GetSubscriptReceiveState);
    public static List<SubscriptTemplate> GetThreeUnselectSubscript() => [.. Kinds.Where(static kind => !GetSubscriptReceiveState(kind)).Take(AtOnce)];

    /// <summary>The player does not want to be asked again today.</summary>
    public static bool IsQuietToday
    {
        get => long.TryParse(LocalSaveManager.GetString(ShownOnce, ""), out long time) && TimeC.Cn.FromUnixTime(time, second: true).Date == TimeC.Cn.Now.Date;
        set => LocalSaveManager.SetString(ShownOnce, value ? $"{TimeC.Cn.GetEpochTimestampFromNow(second: true)}" : "");
    }

    /// <summary>The player has pressed something that goes with these kinds. Each is asked about once.</summary>
    public void TrySubscript(SubscriptTemplate template, bool state) => TrySubscript([template], state);

    public void TrySubscript(IReadOnlyList<SubscriptTemplate> templates, bool state)
    {
        if (!state || QuenbySdk.Mini == null || IsQuietToday || UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_ItemStore)) return;       // newcomers are left in peace

        SubscriptTemplate[] news = [.. templates.Where(static kind => !GetSubscriptReceiveState(kind) && !LocalSaveManager.GetBool($"{Asked}{kind}", false))];
        if (news.Length == 0) return;

        foreach (var kind in news) LocalSaveManager.SetBool($"{Asked}{kind}", true);
        TryRequestSubscript(news, answers => Take(news, answers), static (_, _) => { });
    }

    public void TryRequestSubscript(IReadOnlyList<SubscriptTemplate> templates, Action<Dictionary<string, string>> successCB, Action<double, string> failCB) =>
        RequestSubscript([.. templates.Select(GetTemplateID)], successCB, failCB);

    public void RequestSubscript(IReadOnlyList<string> tmplIds, Action<Dictionary<string, string>> success, Action<double, string> fail) => QuenbySdk.RequestSubscribeSystemMessage(tmplIds, success, fail);

    /// <summary>The platform's answer: which of these kinds the player now receives, and which not. One that it says nothing about stays as it is.</summary>
    public Dictionary<SubscriptTemplate, bool> Take(IEnumerable<SubscriptTemplate> kinds, Dictionary<string, string> answers)
    {
        var received = new Dictionary<SubscriptTemplate, bool>();
        string last = "";
        foreach (var kind in kinds)
        {
            if (!answers.TryGetValue(WhatsNew, out string? answer) && !answers.TryGetValue(GetTemplateID(kind), out answer)) continue;

            if (answer != SameAsBefore) last = answer;
            received[kind] = last == Accepted;
            SetSubscriptReceiveState(kind, last == Accepted);
            if (last == Accepted) QmAnalyticsHelper.TrackSubscriptState($"{kind}", true);
        }
        return received;
    }
}
