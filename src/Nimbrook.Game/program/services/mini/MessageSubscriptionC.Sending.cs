/*
 * Tells the backend which notices to send, to change or to delete. The two TrySet methods build a
 * body with BodyOf, add the times that were given, and leave it to Send to add the text and make
 * the request. PlanNotices works out when energy will be full and plans a notice for that moment
 * through Plan, only for kinds the player has allowed.
 */
using System.Globalization;

namespace Nimbrook;

// What the backend is to send, and when.
public sealed partial class MessageSubscriptionC
{
    const int MorningHour = 9;

    public void TrySetMsgSubs(OptionType opType, SubscriptTemplate template, string pushTime)
    {
        var body = BodyOf(opType, template);
        // An empty time leaves the key out altogether, as a deletion does.
        if (pushTime != "") body["push_time"] = pushTime;
        Send(CloudFuncC.FuncName.User_SetMsg, template, body);
    }

    /// <summary>Each day between two, at the same hour.</summary>
    public void TrySetHoursMsgSubs(OptionType opType, SubscriptTemplate template, string push_startTime, string push_endTime, int push_hour)
    {
        var body = BodyOf(opType, template);
        if (push_startTime != "") body["push_startTime"] = push_startTime;
        if (push_endTime != "") body["push_endTime"] = push_endTime;
        // -1 stands for no hour; 0 is a real hour and is sent.
        if (push_hour != -1) body["push_hour"] = push_hour;
        Send(CloudFuncC.FuncName.User_SetHourMsg, template, body);
    }

    public void DeleteMsg(SubscriptTemplate msgSource) => TrySetMsgSubs(OptionType.Delete, msgSource, "");
    /// <summary>
    /// Goes the same way as an update, with each time left out, so the body still carries the kind
    /// and its text.
    /// </summary>
    public void DeleteHourMsg(SubscriptTemplate msgSource) => TrySetHoursMsgSubs(OptionType.Delete, msgSource, "", "", -1);

    /// <summary>
    /// The kind is sent under its enum name, so renaming a member of SubscriptTemplate changes what
    /// the backend receives.
    /// </summary>
    static Dictionary<string, object?> BodyOf(OptionType opType, SubscriptTemplate template) => new() { ["op_type"] = opType == OptionType.Update ? "update" : "delete", ["msg_type"] = $"{template}" };

    void Send(string function, SubscriptTemplate template, Dictionary<string, object?> body)
    {
        body["msg_content"] = GetMessageDataByTemplate(template);
        CloudFuncC.CommonRequest(function, QuenbyJson.Serialize(body));
    }

    /// <summary>The fields have the names of the platform's templates.</summary>
    public string GetMessageDataByTemplate(SubscriptTemplate template)
    {
        // The notice arrives when energy is full, so the cap stands on both sides: a cap of 30
        // gives "30/30".
        int fullEnergy = Currencies.GetCurrencyCaps(CurrencyID.Energy);
        return GetSendData(GetTemplateID(template), template switch
        {
            SubscriptTemplate.LevelEnergyRecovery => [("character_string5", $"{fullEnergy}/{fullEnergy}"), ("thing2", CnConst.Subscript.SubscriptName.LevelEnergyRecovery)],
            SubscriptTemplate.ElfEnergyRecovery => [("thing7", CnConst.Subscript.Title.ElfEnergyRecovery), ("thing2", CnConst.Subscript.SubscriptName.ElfEnergyRecovery)],
            SubscriptTemplate.MonthlyCardReceive => [("thing3", CnConst.Subscript.Title.MonthlyCardReceive), ("thing2", CnConst.Subscript.SubscriptName.MonthlyCardReceive)],
            _ => [],
        });
    }

    /// <summary>
    /// Each text is wrapped in an object of its own, as in {"tpl_id": "x", "data": {"thing2":
    /// {"value": "text"}}}. A field name may occur only once, or ToDictionary throws.
    /// </summary>
    public static string GetSendData(string templateId, IReadOnlyList<(string Field, string Text)> data) => QuenbyJson.Serialize(new Dictionary<string, object>
    {
        ["tpl_id"] = templateId, ["data"] = data.ToDictionary(static entry => entry.Field, static entry => new Dictionary<string, string> { ["value"] = entry.Text }),
    });

    /// <summary>For what the player receives, each time his records have been sent: he may be gone for long.</summary>
    public void PlanNotices()
    {
        if (QuenbySdk.Mini == null) return;

        if (GetSubscriptReceiveState(SubscriptTemplate.LevelEnergyRecovery)) Plan(SubscriptTemplate.LevelEnergyRecovery, Currencies.GetEnergyToFullTime());
        // The longest sleep left among the occupants decides, so the notice comes when the last
        // one is done. It is planned only from a home area.
        if (GetSubscriptReceiveState(SubscriptTemplate.ElfEnergyRecovery) && Game.InAHomeArea) Plan(SubscriptTemplate.ElfEnergyRecovery, Component_MonsterHome.GetMaxHomeSleepSecondsLeftForAllOccupants());
        PlanMonthlyCard();
    }

    partial void PlanMonthlyCard();

    /// <param name="seconds">From now.</param>
    void Plan(SubscriptTemplate kind, float seconds)
    {
        // Nothing is sent when no time is left, and a notice planned earlier is not deleted by
        // this. With 90 seconds left at 10:00:00 the time becomes 10:01:30.
        if (seconds > 0) TrySetMsgSubs(OptionType.Update, kind, Written(TimeC.Cn.Now.AddSeconds(seconds)));
    }

    static string Written(DateTime time) => time.ToString(Consts.TimeFormat_second, CultureInfo.InvariantCulture);
}
