using System.Globalization;

namespace Nimbrook;

// Mails that the game sends itself. They lie in the mailbox beside those of the backend.
public static partial class LocalDB
{
    const string Mails = "LocalMailList_SaveKey";

    public static readonly List<MailData> LocalMailList = [];

    /// <summary>Those whose time is surely over are left out, unless the player's things are in them.</summary>
    public static void LoadLocalMailData()
    {
        LocalMailList.Clear();
        if (LocalSaveManager.GetString(Mails, "") is { Length: > 0 } text) LocalMailList.AddRange((QmJson.Deserialize<List<MailData>>(text) ?? []).Where(static mail => IsValid(mail, Endings.Sure)));
        SetLocalMailData();
    }

    static bool IsValid(MailData mail, DateTime now) => mail.KeepsThings || DateTime.TryParseExact(mail.mailEndTime, MailData.TimeFormat, plain, DateTimeStyles.None, out var end) && end > now;

    public static void UpdateLocalMailData() => LocalSaveManager.SetString(Mails, LocalMailList.Count == 0 ? "" : QmJson.Serialize(LocalMailList));

    public static void AddLocalEmail(string title, string content, string startTime, string endTime, MailFromType fromType, List<GoodsData>? goods, string place = "")
    {
        if (LocalMailList.Count == 0) LoadLocalMailData();      // those of before stay, the very same: somebody may be reading them
        LocalMailList.Add(new()
        {
            mailTitle = title, mailContent = content, mailStartTime = startTime, mailEndTime = endTime, mailFrom = fromType.ToString(),
            mailCategory = MailCategory.Local, goodsList = goods, place = place,
        });
        UpdateLocalMailData();
        SetLocalMailData();
    }

    /// <summary>Puts them into the mailbox, each once.</summary>
    public static void SetLocalMailData()
    {
        MailC.Instance.mailDataList.RemoveAll(static mail => mail.mailCategory == MailCategory.Local);
        MailC.Instance.mailDataList.AddRange(LocalMailList.Where(static mail => IsValid(mail, TimeC.Cn.Now)));
    }
}
