using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class LocalSdkTests
{
    const string Paid = """onPaymentSuccess {"billId":1,"orderId":"L-000001-*","payload":"","purchaseToken":"*"}""";
    const string PaidForMore = """onPaymentSuccessWithPayload {"billId":1020,"orderId":"L-000001-*","payload":"{\"billingId\":1020}","purchaseToken":"*"}""";

    [Theory]
    [InlineData("isLogin", "onWXPreLogState 1")]
    [InlineData("login, isLogin", "onWXLogSuccess , onWXPreLogState 0")]
    [InlineData("login, logout, isLogin", "onWXLogSuccess , onWXPreLogState 1")]
    [InlineData("shop=cancel|fail|nothing, pay 7, pay 7, pay 7", "onPaymentCanceled 7, onPaymentFail 7")]
    [InlineData("shop=buy, pay 1, query -1, query 8", $"{Paid}, {Paid}")]
    [InlineData("shop=twice, pay 1020 {\"billingId\":1020}", $"{PaidForMore}, {PaidForMore}")]
    [InlineData("clips=watched|closed|none, showRewardAd Chest 1, showRewardAd 3, showRewardAd 4",
        "onAdShow 2|Chest, onReceiveReward 0|1|Chest|0, onVideoAdClosed Chest, "
        + "onAdShow 2|Default, onReceiveReward -1|3|Default|0, onVideoAdClosed Default, onReceiveReward -1|4|Default|0")]
    [InlineData("clips=watched, showFullAd default", "onAdShow 1|default, onFullAdClosed default")]
    [InlineData("login=fail|ok, login, login", "onWXLogFailed , onWXLogSuccess ")]
    [InlineData("user_get=none, cloudFunc user_get {}", "")]
    [InlineData("user_get=fail, cloudFunc user_get {}", "cloudFuncFail user_get|no answer")]
    public void Answers_by_messages(string steps, string expected)
    {
        var options = new LocalOptions();
        using var sdk = new LocalSdk(new MemoryStore(), options);
        var said = new List<string>();
        sdk.Message += (name, text) => said.Add($"{name} {text}");
        foreach (string step in steps.Split(", "))
        {
            if (step.Split('=') is [var name, var value]) { Assert.True(options.TrySet(name, value)); continue; }
            var words = step.Split(' ');
            sdk.Call(words[0], words[1..].Select(word => int.TryParse(word, out int number) ? number : (object)word).ToArray());
        }
        Assert.Equal(expected, Regex.Replace(string.Join(", ", said), "(?<=\"purchaseToken\":\"|\"L-000001-)\\w+", "*"));
    }

    [Fact]
    public void Keeps_the_copy_of_the_saves_and_gives_it_back_in_pieces()
    {
        var store = new MemoryStore();
        Ask(new(store), "user_save", """{"data":{"_playerData":"{\"a\":1}","ItemBagDocument":"[{}]","OptionTime":"{\"time\":5}"}}""");
        Ask(new(store), "user_save", """{"data":{"OptionTime":"{\"time\":6}"}}""");

        var options = new LocalOptions { Pieces = [2, 0, 1] };
        var data = Ask(new(store, options), "user_get", """{"data":["_playerData","ItemBagDocument","OptionTime","_nothing"]}""")["data"]!.AsObject();
        Assert.Equal(["IDVerify", "_playerData", "ItemBagDocument", "OptionTime"], data.Select(record => record.Key));
        Assert.Equal(("""{"a":1}""", """{"time":6}"""), ((string?)data["_playerData"], (string?)data["OptionTime"]));
    }

    [Fact]
    public void Confirms_only_what_was_paid_and_as_often_as_it_is_asked()
    {
        var options = new LocalOptions();
        Assert.True(options.TrySet("shop", "buy"));
        using var sdk = new LocalSdk(new MemoryStore(), options);
        string token = "", id = "";
        sdk.Message += (name, text) => { if (name == "onPaymentSuccess") (token, id) = ((string)JsonNode.Parse(text)!["purchaseToken"]!, (string)JsonNode.Parse(text)!["orderId"]!); };
        sdk.Call("pay", 7);
        foreach (var (payId, given, expected) in new[] { (8, token, 0), (7, "", 0), (7, token, 1), (7, token, 1) })
            Assert.Equal(expected, (int)Ask(sdk, "pay_confirmOrder", $$"""{"payId":{{payId}},"outTradeNo":"{{id}}","purchaseToken":"{{given}}"}""")["code"]!);
    }

    /// <summary>Whoever goes back to an old copy gets it all again. Of what was paid long before, a game of before no longer knew that it had it.</summary>
    [Fact]
    public void All_that_was_paid_for_is_named_however_long_ago()
    {
        var store = new MemoryStore();
        int[] days = [0, 100, 130, 170];                // two of them are old
        foreach (var (number, day) in days.Index()) store.Set($"order L-{number + 1:000000}", $$"""{"Id":"L-{{number + 1:000000}}-abcd","BillId":{{day}},"Payload":"","Token":"abcd","PaidAt":{{day * 86400}}}""");
        store.Set("orders", days.Length);
        using var sdk = new LocalSdk(store);
        var named = new List<int>();
        sdk.Message += (name, text) => { if (name == "onPaymentSuccess") named.Add((int)JsonNode.Parse(text)!["billId"]!); };
        sdk.Call("query", -1);
        Assert.Equal([130, 170], named);

        Ask(sdk, "user_remove_account", "{}");              // what he had went with his camp
        sdk.Call("query", -1);
        Assert.Equal([130, 170], named);
    }

    /// <summary>The game remembers which orders it has had, and takes none twice.</summary>
    [Fact]
    public void A_shop_that_lost_its_book_gives_no_order_an_old_name()
    {
        var names = new HashSet<string>();
        for (int book = 1; book <= 2; book++)
        {
            var options = new LocalOptions();
            Assert.True(options.TrySet("shop", "buy"));
            using var sdk = new LocalSdk(new MemoryStore(), options);
            sdk.Message += (name, text) => Assert.True(names.Add((string)JsonNode.Parse(text)!["orderId"]!));
            sdk.Call("pay", 7);
        }
        Assert.Equal(2, names.Count);
    }

    [Theory]
    [InlineData(1, """{"price":"☾ 1","evenings":1,"rmb":"6","title":"A handful of gems","called":"Shop/Tab/Gems","picture":"","billId":1,"feeValue":600}""")]
    [InlineData(1020, """{"price":"☾ 2","evenings":2,"rmb":"20","title":"Your own choice","called":"","picture":"","billId":1020,"feeValue":2000}""")]
    [InlineData(99999, """{"price":"☾ 1","evenings":1,"rmb":"6","title":"Pack 99999","called":"","picture":"","billId":99999,"feeValue":600}""")]
    public void Everything_has_a_price(int billingId, string expected)
    {
        using var sdk = new LocalSdk(new MemoryStore());
        Assert.Equal(expected, sdk.Call("getPaymentData", billingId));
    }

    [Fact]
    public void Events_stay_in_a_file_of_their_own()
    {
        using var folder = new TemporaryFolder();
        using (var sdk = new LocalSdk(folder.Path))
        {
            sdk.Call("trackEvent", "unlock_area", "area,2\tis_pay,0");
            sdk.Call("setUserProperty", "elf_power", "12");
        }
        Assert.Equal(["event\tunlock_area\tarea,2 is_pay,0", "property\telf_power\t12"], File.ReadAllLines(folder["events.tsv"]).Select(static line => line[(line.IndexOf('\t') + 1)..]));
    }

    /// <summary>Sends a cloud function and joins the pieces of its answer.</summary>
    static JsonObject Ask(LocalSdk sdk, string function, string body)
    {
        var pieces = new SortedDictionary<int, string>();
        void Listen(string name, string text)
        {
            var piece = JsonNode.Parse(text)!;
            pieces[(int)piece["index"]!] = (string)piece["data"]!;
        }
        sdk.Message += Listen;
        sdk.Call("cloudFunc", function, body);
        sdk.Message -= Listen;
        var answer = JsonNode.Parse(string.Concat(pieces.Values))!.AsObject();
        Assert.NotNull(answer["timestamp"]);
        return answer;
    }
}
