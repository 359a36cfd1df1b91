using System.Text.RegularExpressions;
using Brevin.Cloud;
using Brevin.MiniGame;
using Brevin.Utils;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>What the road of mini-game platforms has of its own: web requests, a till, clips, and files that are cached.</summary>
public class PlatformTests
{
    // function; path; the members that are added
    const string Addresses = """
        user_get; /user/get; version os channel unionid appid uuid login_code
        api_timestamp; /api/get_timestamp; version os channel unionid appid uuid
        api_latest_version; /api/latest_version; version os channel unionid appid
        pay_payWxOrderLocal; /pay/payWxOrderLocal; version os channel unionid
        social_friend_messages; /social/friends_messages; version os channel unionid appid uuid login_code
        """;

    // what the backend says; what the game hears
    const string Answers = """
        {"code":0}; good {"code":0}
        {"code":1,"data":{"a":1}}; good {"code":1,"data":{"a":1}}
        {"code":2}; user_get|2
        {"code":401}; good {"code":401}
        {"code":501}; good {"code":501}
        <html>; user_get|-114514002
        ; user_get|-114514001
        """;

    [Fact]
    public void Each_function_is_a_web_request() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        string asked = "", answer = "", heard = "";
        Web.Play("backend.invalid", (path, body) =>
        {
            asked = $"{path}; {string.Join(' ', Regex.Matches(body, @"""(\w+)"":").Select(static member => member.Groups[1].Value))}";
            return Task.FromResult(answer == "" ? null : answer);
        });
        (MiniGameConfig.unionId, MiniGameConfig.channel) = ("7", "mini");
        void Ask(string function)
        {
            heard = "";
            CloudStorage.CallFunctionToGame(function, new() { ["channel"] = "mine" }, (_, text) => heard = "good " + text, text => heard = text);
            Assert.Equal("", heard);                    // never within the call
            Frame.Run(backend);
        }

        foreach (string row in Addresses.Split('\n'))
        {
            string[] cells = row.Split("; ");
            Ask(cells[0]);
            Assert.Equal((cells[1], string.Join(' ', cells[2].Split(' ').Order())), (asked.Split("; ")[0], string.Join(' ', asked.Split("; ")[1].Split(' ').Order())));
        }
        foreach (string row in Answers.Split('\n'))
        {
            answer = row.Split("; ") is [var given, _] ? given : "";
            Ask("user_get");
            Assert.Equal(row[(row.IndexOf(';') + 2)..], heard);
        }
    });

    /// <summary>As they stand in the source, for nothing else says which there are.</summary>
    [Fact]
    public void Every_function_that_the_game_sends_has_an_address()
    {
        var names = Directory.GetFiles(Path.Combine(SourceContent.Repository, "src", "Nimbrook.Game"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(static file => Regex.Matches(File.ReadAllText(file), @"""(social_\w+|(?:manage|api|pay)_\w+|user_(?:get|save|set|check|login|remove|record)\w*)""")).Select(static match => match.Groups[1].Value);
        Fresh.Start([.. names.Distinct()], static (string[] names) =>
        {
            var missing = new List<string>();
            foreach (string name in names) CloudStorage.CallFunctionToGame(name, [], static (_, _) => { }, missing.Add);
            Assert.Empty(missing);
            Assert.True(names.Length > 30);
        });
    }

    // how the clips and the shop behave; what is asked for; what is heard
    const string Wishes = """
        clips=watched; clip 7; RewardAdShowFinished 7
        clips=closed; clip 7; RewardAdShowFailed 7
        clips=none; clip 7; RewardAdShowFailed 7
        clips=watched; clip 7, clip 8; RewardAdShowFinished 7, RewardAdShowFailed 8
        shop=buy; pay 1; Success 1
        shop=twice; pay 1; Success 1, Success 1
        shop=cancel; pay 1; Cancel 1
        shop=buy; pay 999999; Failed 999999
        shop=buy pay_queryOrderLocal=fail; pay 1; Success 1
        """;

    [Fact]
    public void Clips_and_orders_are_answered_once()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder, isMini: true);
            game.Frames(5);
            var heard = new List<string>();
            QuenbySdkListener.OnAdEvent += (what, reward, _, _) => { if (reward >= 0) heard.Add($"{what} {reward}"); };
            QuenbySdkListener.OnPaymentEvent += (result, id, order, token) =>
            {
                heard.Add($"{result} {id}");
                if (result == QuenbySdk.PaymentResult.Success) Assert.Equal((32, order), (order.Length, token));
            };
            foreach (string row in Wishes.Split('\n'))
            {
                string[] cells = row.Split("; ");
                foreach (string option in cells[0].Split(' ')) App.Sdk.Call("behave", [.. option.Split('=')]);
                heard.Clear();
                foreach (string wish in cells[1].Split(", "))
                    if (wish.Split(' ') is ["clip", var reward]) QuenbySdk.ShowRewardAd("Chest", int.Parse(reward)); else QuenbySdk.Pay(int.Parse(wish[4..]));
                game.Frames(6);
                Assert.Equal((row, cells[2]), (row, string.Join(", ", heard)));
            }
        });
    }

    [Fact]
    public void Cached_texts_are_whole_or_not_there()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { DataFolder = folder });
            FileCacheUtil.WriteContent("brook", "It hums.");
            FileCacheUtil.WriteContent("half", new string('h', 1000));
            FileCacheUtil.WriteContent("../valley", "out");
            FileCacheUtil.ReadContent("brook", out string? text, out _);
            Assert.Equal(("It hums.", false), (text, FileCacheUtil.IsAllSaved));
            game.Frames(3);
            Assert.True(FileCacheUtil.IsAllSaved);
            FileCacheUtil.WriteLocal("key", "value");       // the program ends before the next frame
        });
        Assert.False(File.Exists(folder["valley.fbs"]));
        string half = Path.Combine(folder.Path, "BrevinCacheData", "half.fbs"), index = Path.Combine(folder.Path, "BrevinCacheData", "FileCache.ini");
        File.WriteAllBytes(half, File.ReadAllBytes(half)[..500]);
        Fresh.Start(folder.Path, static folder => Assert.Equal("It hums. False value", Read(folder)));
        File.WriteAllBytes(index, File.ReadAllBytes(index)[..^4]);
        Fresh.Start(folder.Path, static folder => Assert.Equal(" False ", Read(folder)));
        Assert.True(File.Exists(index + ".damaged"));
    }

    static string Read(string folder)
    {
        using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { DataFolder = folder });
        FileCacheUtil.LoadCacheFileName();
        FileCacheUtil.ReadContent("brook", out string? text, out _);
        FileCacheUtil.ReadContent("half", out _, out bool isHalfThere);
        FileCacheUtil.ReadLocal("key", out string value);
        return $"{text} {isHalfThere} {value}";
    }
}
