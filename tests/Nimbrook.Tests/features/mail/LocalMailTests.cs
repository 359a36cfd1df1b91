using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class LocalMailTests
{
    const long Now = 1_800_000_000_000;

    [Fact]
    public void Mails_of_the_game_stay_until_their_time_is_over_and_their_things_are_taken() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        TimeC.Server.GetServerTimeSuccess(Now);
        MailC.Instance.mailDataList.Add(new() { mailTitle = "of the backend", hasRead = true });
        foreach (var (title, hours, gems) in new[] { ("only words", 1, 0), ("taken", 1, 2), ("waits", 1, 3), ("has time", 48, 4) })
            LocalDB.AddLocalEmail(title, "", "2027-01-01 00:00", TimeC.Cn.Now.AddHours(hours).ToString("yyyy-MM-dd HH:mm"), MailFromType.Rank, gems == 0 ? null : [new("gems", gems)]);
        Assert.Equal((5, 4), (MailC.Instance.mailDataList.Count, MailC.Instance.UnreadCount));
        LocalDB.LocalMailList[1].UpdateReadState(true);

        TimeC.Server.GetServerTimeSuccess(Now + 2 * 3_600_000);
        LocalDB.LoadLocalMailData();
        Assert.Equal("of the backend, waits Rank 3, has time Rank 4",
            string.Join(", ", MailC.Instance.mailDataList.Select(static mail => mail.goodsList is [var gift] ? $"{mail.mailTitle} {mail.mailFrom} {gift.goodsCount}" : mail.mailTitle)));
    });
}
