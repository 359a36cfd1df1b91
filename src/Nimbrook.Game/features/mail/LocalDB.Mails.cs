using System.Globalization;

namespace Nimbrook;

// Mails that the game sends itself. They lie in the mailbox beside those of the backend.
public static partial class LocalDB
{
    const string Mails = "LocalMailList_SaveKey", MailTime = "yyyy-MM-dd HH:mm";

    public static readonly List<MailData> LocalMailList = [];

    /// <summary>Those whose time is over are left out.</summary>
    public static void LoadLocalMailData()
    {
        LocalMailList.Clear();
        if (LocalSaveManager.GetString(Mails, "") is { Length: > 0 } text)
            LocalMailList.AddRange((QmJson.Deserialize<List<MailData>>(text) ?? []).Where(static mail =>
                DateTime.TryParseExact(mail.mailEndTime, MailTime, plain, DateTimeStyles.None, out var end) && end > TimeC.Cn.Now));
        SetLocalMailData();
    }

    public static void UpdateLocalMailData() => LocalSaveManager.SetString(Mails, LocalMailList.Count == 0 ? "" : QmJson.Serialize(LocalMailList));

    public static void AddLocalEmail(string title, string content, string startTime, string endTime, MailFromType fromType, List<GoodsData>? goods)
    {
        LoadLocalMailData();                            // those of before stay
        LocalMailList.Add(new()
        {
            mailTitle = title, mailContent = content, mailStartTime = startTime, mailEndTime = endTime, mailFrom = fromType.ToString(),
            mailCategory = MailCategory.Local, goodsList = goods,
        });
        UpdateLocalMailData();
        SetLocalMailData();
    }

    /// <summary>Puts them into the mailbox, each once.</summary>
    public static void SetLocalMailData()
    {
        MailC.Instance.mailDataList.RemoveAll(static mail => mail.mailCategory == MailCategory.Local);
        MailC.Instance.mailDataList.AddRange(LocalMailList);
        if (MailC.Instance.UnreadCount > 0) NotBuilt.Yet("the mark on the mailbox");
    }
}
