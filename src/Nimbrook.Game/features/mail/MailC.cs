namespace Nimbrook;

/// <summary>What lies in the mailbox: letters of the backend until they are deleted there, and those of the game itself until their last day.</summary>
public sealed partial class MailC : SingletonClass<MailC>
{
    public const string MAIL_ID = "MailID.";            // marks of single letters

    public readonly List<MailData> mailDataList = [];

    public int UnreadCount => mailDataList.Count(static mail => !mail.hasRead && !mail.IsControl);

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

    /// <summary>Rewards that somebody cannot give at once.</summary>
    public static void SendLocalCommonRewardMail(IReadOnlyList<RewardItemSystem.RewardID> list, string from, int day) =>
        SendLocalCommonRewardMail([.. list.Select(static reward => reward.ToGoods())], from, day);

    /// <summary>The letter lies in the mailbox when this returns, and belongs to the transaction in which the caller is.</summary>
    /// <param name="from">What it says.</param>
    /// <param name="day">How long it can be read.</param>
    public static void SendLocalCommonRewardMail(IReadOnlyList<GoodsData> goodsList, string from, int day)
    {
        if (goodsList.Count == 0) return;

        var goods = goodsList.GroupBy(static one => one.goodsName).Select(static same => same.First() with { goodsCount = same.Sum(static one => one.goodsCount) }).ToList();
        var now = TimeC.Cn.Now;
        LocalDB.AddLocalEmail(CnConst.Mail.CommonMailTitle, from, now.ToString(MailData.TimeFormat), now.AddDays(day).ToString(MailData.TimeFormat), MailFromType.Normal, goods);
        QmAnalyticsHelper.TrackEvent_LogOnly("localMail", $"{from} ({goods.Count})");
    }
}
