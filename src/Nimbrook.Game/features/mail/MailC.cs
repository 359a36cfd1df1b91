namespace Nimbrook;

/// <summary>What lies in the mailbox.</summary>
public sealed class MailC : SingletonClass<MailC>
{
    public readonly List<MailData> mailDataList = [];

    /// <summary>Messages about the weather in space are not counted.</summary>
    public int UnreadCount => mailDataList.Count(static mail => !mail.hasRead && mail.mailFrom != nameof(MailFromType.OuterSpaceControlMsg));
}
