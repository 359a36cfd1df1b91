using System.Text.Json.Nodes;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class LocalSdkTests
{
    [Theory]
    [InlineData("isLogin", "onWXPreLogState 1")]
    [InlineData("login, isLogin", "onWXLogSuccess , onWXPreLogState 0")]
    [InlineData("login, logout, isLogin", "onWXLogSuccess , onWXPreLogState 1")]
    [InlineData("pay 7", "onPaymentCanceled 7")]
    [InlineData("showRewardAd Chest 3", "onReceiveReward -1|3|Chest|0")]
    [InlineData("pay=yes, pay 7, query -1", """onPaymentSuccess {"billId":7,"orderId":"L-000001","payload":"","purchaseToken":"L-000001"}, onPaymentSuccess {"billId":7,"orderId":"L-000001","payload":"","purchaseToken":"L-000001"}""")]
    [InlineData("pay=yes, pay 7, query 8", """onPaymentSuccess {"billId":7,"orderId":"L-000001","payload":"","purchaseToken":"L-000001"}""")]
    [InlineData("showRewardAd 3", "onReceiveReward -1|3|Default|0")]
    [InlineData("ads=yes, showRewardAd Chest 3", "onReceiveReward 0|3|Chest|0, onVideoAdClosed Chest")]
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
        Assert.Equal(expected, string.Join(", ", said));
    }

    [Fact]
    public void Keeps_the_copy_of_the_saves_and_gives_it_back_in_pieces()
    {
        var store = new MemoryStore();
        Ask(new(store), "user_save", """{"data":{"_playerData":"{\"a\":1}","OptionTime":"{\"time\":5}"}}""");
        Ask(new(store), "user_save", """{"data":{"OptionTime":"{\"time\":6}"}}""");

        var options = new LocalOptions { Pieces = [2, 0, 1] };
        var data = Ask(new(store, options), "user_get", """{"data":["_playerData","OptionTime","_nothing"]}""")["data"]!.AsObject();
        Assert.Equal(["IDVerify", "_playerData", "OptionTime"], data.Select(record => record.Key));
        Assert.Equal(("""{"a":1}""", """{"time":6}"""), ((string?)data["_playerData"], (string?)data["OptionTime"]));
    }

    [Fact]
    public void Confirms_only_what_was_paid()
    {
        using var sdk = new LocalSdk(new MemoryStore(), new() { AcceptsPayments = true });
        sdk.Call("pay", 7);
        Assert.Equal(0, (int)Ask(sdk, "pay_confirmOrder", """{"payId":8,"outTradeNo":"L-000001"}""")["code"]!);
        Assert.Equal(1, (int)Ask(sdk, "pay_confirmOrder", """{"payId":7,"outTradeNo":"L-000001"}""")["code"]!);
        sdk.Message += (name, _) => Assert.Fail("a confirmed order is offered again: " + name);
        sdk.Call("query", -1);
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
