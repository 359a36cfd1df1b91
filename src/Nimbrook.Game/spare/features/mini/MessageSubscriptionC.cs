namespace Nimbrook;

public partial class MessageSubscriptionC
{
    public static bool CheckIfSubscriptOne() => Kinds.Any(GetSubscriptReceiveState);

    public void GetSubscriptState(SubscriptTemplate template, Action<bool, string> callBack) => QuenbySdk.IsSubscribeSystemMessage(GetTemplateID(template), callBack);

    public void DeleteMsg(SubscriptTemplate msgSource) => TrySetMsgSubs(OptionType.Delete, msgSource, "");
    public void DeleteHourMsg(SubscriptTemplate msgSource) => TrySetHoursMsgSubs(OptionType.Delete, msgSource, "", "", -1);
}
