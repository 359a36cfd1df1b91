/*
 * Deletes a template's plain or hourly message through the same calls that set them, with empty
 * texts.
 */
namespace Nimbrook;

public partial class MessageSubscriptionC
{
    public void DeleteMsg(SubscriptTemplate msgSource) => TrySetMsgSubs(OptionType.Delete, msgSource, "");
    public void DeleteHourMsg(SubscriptTemplate msgSource) => TrySetHoursMsgSubs(OptionType.Delete, msgSource, "", "", -1);
}
