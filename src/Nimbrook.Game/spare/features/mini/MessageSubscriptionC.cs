/*
 * Tells whether at least one kind is received; a template's own state comes from the SDK by
 * callback.
 */
namespace Nimbrook;

public partial class MessageSubscriptionC
{
    public static bool CheckIfSubscriptOne() => Kinds.Any(GetSubscriptReceiveState);

    public void GetSubscriptState(SubscriptTemplate template, Action<bool, string> callBack) => QuenbySdk.IsSubscribeSystemMessage(GetTemplateID(template), callBack);
}
