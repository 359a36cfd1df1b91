using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class LocalMailTests
{
    [Fact]
    public void Mails_of_the_game_stay_until_their_time_is_over() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        TimeC.Server.GetServerTimeSuccess(1_800_000_000_000);
        MailC.Instance.mailDataList.Add(new() { mailTitle = "of the backend", hasRead = true });
        foreach (int hours in new[] { 1, 48 })
            LocalDB.AddLocalEmail($"{hours} hours", "", "2027-01-01 00:00", TimeC.Cn.Now.AddHours(hours).ToString("yyyy-MM-dd HH:mm"), MailFromType.Rank, [new("gems", hours)]);
        Assert.Equal((3, 2), (MailC.Instance.mailDataList.Count, MailC.Instance.UnreadCount));

        TimeC.Server.GetServerTimeSuccess(1_800_000_000_000 + 2 * 3_600_000);
        LocalDB.LoadLocalMailData();
        LocalDB.SetLocalMailData();
        var mail = Assert.Single(MailC.Instance.mailDataList, static mail => mail.mailCategory == MailCategory.Local);
        Assert.Equal(2, MailC.Instance.mailDataList.Count);
        Assert.Equal(("48 hours", MailCategory.Local, "Rank", new GoodsData("gems", 48)), (mail.mailTitle, mail.mailCategory, mail.mailFrom, mail.goodsList![0]));
    });
}
