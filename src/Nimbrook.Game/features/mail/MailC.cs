namespace Nimbrook;

/// <summary>What lies in the mailbox: letters of the backend until they are deleted there, and those of the game itself until their last day, or until what is in them is taken.</summary>
public sealed partial class MailC : SingletonClass<MailC>
{
    public const string MAIL_ID = "MailID.";            // marks of single letters
    const int ThrownAway = 2;                           // 1: read, or what was in it is taken

    public readonly List<MailData> mailDataList = [];

    public int UnreadCount => mailDataList.Count(IsUnread);

    /// <summary>For its button: letters with something in them call; one that only wants to be read waits quietly, and so does one whose land is not there.</summary>
    public int News => mailDataList.Count(static mail => IsUnread(mail) && mail.HasRewardReceive && !mail.IsClosed) is > 0 and var gifts ? gifts : UnreadCount > 0 ? HudButton.New : 0;

    static bool IsUnread(MailData mail) => !mail.hasRead && !mail.IsControl;

    /// <summary>Unread ones first.</summary>
    public void TrySortMailList()
    {
        var sorted = mailDataList.OrderBy(static mail => mail.hasRead).ToList();
        mailDataList.Clear();
        mailDataList.AddRange(sorted);
    }

    /// <summary>The letters of another save follow.</summary>
    public void ClearMailWhenReload() => mailDataList.Clear();

    /// <summary>Somebody cheated: his points count nowhere.</summary>
    public bool CheckEventRankDeniedFromOuterSpace() => mailDataList.Exists(static mail => mail.IsControl && Says(mail, "EventRankDeniedFromOuterSpace"));

    static bool Says(MailData mail, string word) => mail.mailTitle.Contains(word, StringComparison.Ordinal) || mail.mailContent.Contains(word, StringComparison.Ordinal);

    /// <summary>It lies in the mailbox when this returns.</summary>
    public static void Deliver(Letter letter, IReadOnlyList<GoodsData> rewards)
    {
        var goods = rewards.GroupBy(static one => one.goodsName).Select(static same => same.First() with { goodsCount = same.Sum(static one => one.goodsCount) }).ToList();
        LocalDB.AddLocalEmail(letter.Title, letter.Text, TimeC.Cn.Now.ToString(MailData.TimeFormat), letter.Until.ToString(MailData.TimeFormat), MailFromType.Normal, goods.Count > 0 ? goods : null, letter.Picture);
        if (goods.Count > 0) QmAnalyticsHelper.TrackEvent_LogOnly("localMail", $"{letter.Text} ({goods.Count})");
    }
}
