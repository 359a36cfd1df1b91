using System.Globalization;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Letters and codes: nothing in them is lost, and nothing comes twice.</summary>
public class PostTests
{
    /// <summary>Each press is answered within seconds, and one of two brings the gems of Wick's first letter or of the week's code.</summary>
    [Theory]
    [InlineData("manage_del_email=ok", "1")]
    [InlineData("manage_del_email=twice", "1")]
    [InlineData("manage_del_email=none|ok", "01")]
    [InlineData("manage_del_email=late|ok", "01")]
    [InlineData("manage_del_email=fail|ok", "01")]
    [InlineData("manage_del_email=cut|ok", "01")]
    [InlineData("manage_del_email=0|ok", "01")]
    [InlineData("manage_cdk=ok", "1")]
    [InlineData("manage_cdk=none|ok", "01")]
    [InlineData("manage_cdk=late|ok", "01")]
    [InlineData("manage_cdk={\"code\":1}|ok", "01")]
    public void Gems_come_once_whatever_the_backend_does(string behaviour, string presses)
    {
        using var folder = new TemporaryFolder();
        File.WriteAllLines(folder["case"], [behaviour, presses]);
        Fresh.Start(folder.Path, static folder =>
        {
            string[] row = File.ReadAllLines(Path.Combine(folder, "case"));
            using var game = PlayedStart.Begin(folder, row[0]);
            GoHome(game);
            int gems = Currencies.Premium;
            foreach (char expected in row[1])
            {
                int answers = 0;
                if (row[0].StartsWith("manage_cdk")) RedeemCodeC.Instance.VerifyRedeemCode(Code, static () => { }, () => answers++).Forget();
                else Answer();
                game.Seconds(5.2f);
                Assert.Equal((1, expected == '1' ? 10 : 0), (answers, Currencies.Premium - gems));

                async void Answer()
                {
                    Assert.Equal(expected == '1', await MailC.Instance.Receive(FirstLetter));
                    answers++;
                }
            }
            MailC.Instance.RequestMailData(static () => RedeemCodeC.Instance.GoOn().Forget());
            game.Seconds(10);                                   // late answers
            Assert.Equal(10, Currencies.Premium - gems);
            Assert.Empty(OfferNotes.Open(""));
        });
    }

    /// <summary>Wick tells of the birthday two weeks before, but only those who live there by then.</summary>
    [Theory]
    [InlineData("2026-12-20 2027-01-12", false)]
    [InlineData("2026-12-20 2027-01-13", true)]
    [InlineData("2026-12-20 2027-01-26", true)]
    [InlineData("2026-12-20 2027-01-27", false)]
    [InlineData("2027-01-14 2027-01-20", false)]
    public void Some_are_chosen(string days, bool isChosen) => Fresh.Start(days, isChosen, static (days, isChosen) =>
    {
        string answer = "";
        using var sdk = new LocalSdk(new MemoryStore());
        sdk.Message += (_, text) => answer = text;
        foreach (string day in days.Split(' '))
        {
            Time.Ahead += DateTime.Parse(day, CultureInfo.InvariantCulture) - Time.Utc;
            sdk.Call("cloudFunc", "manage_get_email", "{}");
        }
        Assert.Equal(isChosen, answer.Contains("Letter/Chosen", StringComparison.Ordinal));
    });

    /// <summary>The game knows that it has had the letter.</summary>
    [Fact]
    public void Wicks_gift_comes_once_though_the_post_office_has_burnt_down()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, Take);
        Directory.Delete(folder["platform"], recursive: true);
        Fresh.Start(folder.Path, Take);

        static void Take(string folder)
        {
            bool isFirst = !File.Exists(Path.Combine(folder, "gems"));
            if (!isFirst) Time.Ahead = TimeSpan.FromDays(2);
            using var game = PlayedStart.Begin(folder);
            GoHome(game);
            Assert.Equal(isFirst, MailC.Instance.mailDataList.Exists(IsFirst));
            if (!isFirst) return;

            int gems = Currencies.Premium;
            MailC.Instance.Receive(FirstLetter).Forget();
            game.Seconds(1);
            Assert.Equal(10, Currencies.Premium - gems);
            File.WriteAllText(Path.Combine(folder, "gems"), "");
        }
    }

    /// <summary>Somebody opens the post on each Monday for more than a year. Only what tells of a driftland may sound familiar when that comes back after two months.</summary>
    [Fact]
    public void No_letter_comes_word_for_word_again() => Fresh.Start(static () =>
    {
        const int weeksUntilForgotten = 8;
        var first = new DateTime(2026, 10, 12, 12, 0, 0);
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, first);
        var read = new Dictionary<string, (string Id, int Week)>();
        var codes = new HashSet<string>();
        for (int week = 0; week < 60; week++)
        {
            MergeChallengeTests.SetDate(first.AddDays(7 * week));
            bool isThere = false;
            MailC.Instance.RequestMailData(() => isThere = true);
            Assert.True(game.Until(() => isThere));
            foreach (var letter in MailC.Instance.mailDataList.Where(static letter => letter.mailId != null))
            {
                string[] words = letter.Words.Split("\n\n");
                if (letter.mailContent.Contains("BARGE", StringComparison.Ordinal)) codes.Add(words[^1]);
                Assert.DoesNotContain("{", letter.Title + letter.Words);

                string said = $"{letter.Title}: {words[0]}";
                if (read.TryGetValue(said, out var before) && before.Id != letter.mailId)
                    Assert.True(letter.mailCategory == MailCategory.CommonEvent && week - before.Week >= weeksUntilForgotten, $"{before.Id} and {letter.mailId} say {said}");
                read[said] = (letter.mailId!, week);
            }
        }
        Assert.Equal(59, codes.Count);
        Assert.Empty(game.Errors);
    });

    static MailData FirstLetter => MailC.Instance.mailDataList.First(IsFirst);
    static bool IsFirst(MailData mail) => mail.mailId?.StartsWith("wick-") == true;

    static string Code => "barge" + ((TimeC.Cn.Now.Date - new DateTime(2024, 1, 1)).Days / 7 + 1);

    static void GoHome(GameHost game)
    {
        PlayedStart.PlayUntilHome(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
    }

    [Fact]
    public void Everything_in_the_post_comes_once_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            GoHome(game);
            Letter.Send(GoodsData.GetGoodsData("Home_Chest_1,1;gems,3;Home_Chest_1,1"), "left behind", 14);
            Assert.True(OfferClaim.Run(static () => { }));
            store.IsCopying = true;
            Assert.Equal(TakeAll(game), Expected(folder, Currencies.Premium));
            store.IsCopying = false;
        });

        string[] stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.True(stops.Length > 4);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            GoHome(game);
            Assert.Equal((Path.GetFileName(stop), File.ReadAllText(Path.Combine(stop, "..", "expected"))), (Path.GetFileName(stop), TakeAll(game)));
        });
    }

    static string Expected(string folder, int gems)
    {
        string expected = $"{gems} gems, Dreamflower_3 2, Home_Chest_1 2, Magic_Coin_3_Root 1";
        File.WriteAllText(Path.Combine(folder, "expected"), expected);
        return expected;
    }

    static GameHost Start(ISettingsStore store, string folder) =>
        GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), new()), Settings = store, Seed = 5 });

    static string GoodsOf(MailData mail) => string.Join(' ', (mail.goodsList ?? []).Select(static one => $"{one.goodsName}x{one.goodsCount}"));

    static string TakeAll(GameHost game)
    {
        game.Seconds(1);
        foreach (var mail in MailC.Instance.mailDataList.ToList()) MailC.Instance.Receive(mail).Forget();
        RedeemCodeC.Instance.VerifyRedeemCode(Code, static () => { }, static () => { }).Forget();
        game.Seconds(1);
        Assert.Empty(game.Errors);
        return $"{Currencies.Premium} gems, " + string.Join(", ", GoodsShipManager.Instance.GetPrefabNameFromGoodsShip()
            .OrderBy(static thing => thing.Key, StringComparer.Ordinal)
            .Select(static thing => $"{thing.Key} {thing.Value}"));
    }

    [Fact]
    public void One_letter_that_cannot_be_read_hides_no_other()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            string letters = """{"code":1,"data":{"a":{"efrom":"Normal",WORDS,"goods":GOODS,"category":2,"end_time":1767571200},"b":[],"c":{"goods":false},"d":{"efrom":"https://example.org",WORDS,"goods":false,"category":5}}}"""
                .Replace("WORDS", """ "emails":{"eTitle":"t","eContent":"c"}""".Trim())
                .Replace("GOODS", """[{"goods_type":1,"goods_id":"Event_Point_3","goods_num":"-3"},{"goods_type":"x","goods_id":"no"},{"goods_type":3,"goods_id":"","goods_num":""}]""");
            using var game = PlayedStart.Begin(folder, "manage_get_email=" + letters);
            GoHome(game);
            Letter.Send(GoodsData.GetGoodsData("gems,3"), "left behind", 14);
            string end = TimeC.Cn.Now.AddDays(14).ToString(MailData.TimeFormat, CultureInfo.InvariantCulture);
            Assert.Equal(
                $"a CommonEvent 2026-01-05 08:00 Event_Point_3x3 Premium_Currency_Rootx1, d HyperLink  ,  Local {end} Premium_Currency_Rootx3",
                string.Join(", ", MailC.Instance.mailDataList.Select(static mail => $"{mail.mailId} {mail.mailCategory} {mail.mailEndTime} {GoodsOf(mail)}")));
            Assert.Equal((true, true, 3), (MailC.Instance.mailDataList[0].IsClosed, MailC.Instance.mailDataList[1].IsClosed, MailC.Instance.UnreadCount));
            Assert.Equal(1, MailC.Instance.News);               // what cannot be taken now does not call
            Assert.Equal(2, game.Errors.Count);                 // told once, however often they are fetched
            MailC.Instance.RequestMailData();
            Assert.Equal(2, game.Errors.Count);
        });
    }

    [Fact]
    public void When_a_letter_is_thrown_away_the_next_one_is_open()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder, """manage_get_email={"code":1,"data":[]}""");
            GoHome(game);
            foreach (string title in (string[])["one", "two", "three"]) new Letter(title, "", TimeC.Cn.Now.AddDays(2)).Carry([]);
            UIPanelMail.Open();
            game.Seconds(1);
            var panel = Node.Named("UIPanel_Mail")!.Get<UIPanelMail>()!;
            string[] titles = [.. MailC.Instance.mailDataList.Select(static mail => mail.Title)];
            game.Tap("Tabs/Tab");
            foreach (string open in titles)
            {
                game.Seconds(1);
                Assert.Equal((true, open), (panel.mailPanel.IsOn, panel.mailTitleTxt.Text));
                game.Tap("Buttons/Delete");
            }
            Assert.True(game.Until(() => panel.noMailPanel.IsOn));
            Assert.Empty(game.Errors);
        });
    }

    [Fact]
    public void Without_a_post_goods_are_given_at_once()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            GoHome(game);
            foreach (var feature in Features.All) feature.Post = null;
            int before = Currencies.Premium;
            Assert.True(OfferClaim.Run(static () => Letter.Send(GoodsData.GetGoodsData("gems,3"), "left behind", 14)));
            Assert.Equal(before + 3, Currencies.Premium);
        });
    }

    /// <summary>A year of letters, with one about the birthday: each comes once, all that is in them exists, and the code of each Monday works until the next.</summary>
    [Fact]
    public void The_valley_writes_all_year()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            GoHome(game);
            var seen = new Dictionary<string, int>();
            for (int day = 0; day < 365; day++)
            {
                MailC.Instance.RequestMailData();
                game.Seconds(0.1f);
                foreach (var mail in MailC.Instance.mailDataList.ToList())
                {
                    Assert.All(mail.goodsList ?? [], static goods => Assert.True(MatchObjectDefinition.ContainsKey(goods.goodsName), goods.goodsName));
                    string kind = mail.HasRewardReceive ? mail.mailCategory.ToString() : "Code";
                    seen[kind] = seen.GetValueOrDefault(kind) + 1;
                    mail.goodsList = null;
                    MailC.Instance.DeleteMail(mail).Forget();
                    game.Seconds(0.1f);
                }
                Time.Ahead += TimeSpan.FromDays(1);
                TimeC.Server.RequestServerTime();
            }
            Assert.Equal((1 + 11, 52 + 1, true), (seen["Default"], seen["Code"], seen["CommonEvent"] is 50 or 51));
            Assert.Empty(game.Errors);
        });
    }
}
