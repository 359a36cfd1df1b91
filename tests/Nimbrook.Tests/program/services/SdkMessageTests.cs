using Nimbrook.Engine;
using Nimbrook.Engine.Platform;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>What the publisher's services say, as the parts of the game hear it.</summary>
public class SdkMessageTests
{
    sealed class SpeakingSdk : INativeSdk
    {
        public event Action<string, string>? Message;

        public object? Call(string method, params object?[] arguments) => null;
        public void Say(string name, string text) => Message!(name, text);
        public void Dispose() { }
    }

    // message, text, what is heard
    const string Cases = """
        onReceiveReward; 0|7|Chest|0; ad RewardAdShowFinished 7 Chest 2
        onReceiveReward; -1|7|Chest|0; ad RewardAdShowFailed 7 Chest 2
        onReceiveReward; ; ad RewardAdShowFailed -1 Default 2
        onReceiveReward; 0; ad RewardAdShowFailed -1 Default 2
        onAdShow; 2|Chest; ad RewardAdShown -1 Chest 2
        onAdShow; 4|Chest; ad AdShown -1 Chest 4
        onAdShow; Chest; ad FullAdShown -1 Default 1
        onAdClicked; q|Chest; ad FullAdClicked -1 Chest 0
        adLoaded; Chest|q; ad AdLoadCompleted -1 Chest 0
        adLoaded; Chest; ad AdLoadCompleted -1 Chest -1
        onVideoAdClosed; ; ad RewardAdClosed -1 Default 2
        onPaymentFail; 7; paid Failed 7, paid with payload Failed 7
        onPaymentSystemValid; ; paid PaymentSystemError -1
        onPaymentSuccess; {"billId":7,"orderId":"L-1"}; paid Success 7 L-1
        onPaymentSuccess; {"billId":7,"orderId":"L-1","payload":"p"}; paid with payload Success 7 L-1 p
        onPaymentSuccess; {"billId":7; 
        onNetworkChanged; 2; network StatusReachable
        onNetworkChanged; word; 
        unreadMessageCount; word; unread 0
        onServerResult; 3|0|ok; server 3 True ok
        onCacheUrlResult; 5|1; file False 5
        onCacheUrlResult; 5|0|a/b; file True 5 a/b
        GetImage; a|b; picture a|b
        onSubmitSuccess; a|b; board True True a|b
        onLoadSuccess; a|b; board False True a b
        onSaveGameFailed; full; saved game full
        onUserProtocol; 0; terms True
        onUserProtocol;  0; terms False
        """;

    [Fact]
    public void Every_message_reaches_those_who_listen() => Fresh.Start(static () =>
    {
        var sdk = new SpeakingSdk();
        using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = sdk });
        game.Frames(2);
        var heard = new List<string>();
        void Hear(params object[] what) => heard.Add(string.Join(' ', what).TrimEnd());
        QuenbySdkListener.OnAdEvent += (kind, reward, tag, ad) => Hear("ad", kind, reward, tag, ad);
        QuenbySdkListener.OnPaymentEvent += (result, id, order, token) => Hear("paid", result, id, order);
        QuenbySdkListener.OnPaymentWithPayloadEvent += (result, id, payload, order, token) => Hear("paid with payload", result, id, order, payload);
        QuenbySdkListener.OnNetworkChangedEvent += state => Hear("network", state);
        QuenbySdkListener.OnAIHelpUnreadMessageEvent += count => Hear("unread", count);
        QuenbySdkListener.OnReceiveServerResult += (id, good, text) => Hear("server", id, good, text);
        QuenbySdkListener.OnCacheUrlResult += (good, id, path) => Hear("file", good, id, path);
        AndroidBridge.Instance.changeHead = file => Hear("picture", file);
        QuenbySdkListener.OnLeaderBoardEvent += (sent, good, board, data) => Hear("board", sent, good, board, data);
        QuenbySdkListener.OnSavedGameRead += text => Hear("saved game", text);
        QuenbySdkListener.Event_OnUserProtocol += accepted => Hear("terms", accepted);
        foreach (string line in Cases.Split('\n'))
        {
            string[] row = line.Split(';');
            heard.Clear();
            sdk.Say(row[0], row[1][1..]);
            Assert.Empty(heard);                        // never within the call
            game.Frames();
            Assert.Equal((line, row[2].Trim()), (line, string.Join(", ", heard)));
        }
    });

    // pieces as function:index/count:text in the order of their coming, and the answers that are heard
    const string Pieces = """
        f:1/1:a; f=a
        f:3/3:c f:1/3:a f:2/3:b; f=abc
        f:1/2:a g:2/2:d f:2/2:b g:1/2:c; f=ab g=cd
        f:1/2:old f:1/2:a f:2/2:b; f=ab
        f:2/3:old f:1/2:a f:2/2:b f:1/1:c; f=ab f=c
        """;

    [Fact]
    public void Answers_are_put_together_from_their_pieces() => Fresh.Start(static () =>
    {
        var sdk = new SpeakingSdk();
        using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = sdk });
        game.Frames(2);
        var heard = new List<string>();
        QuenbySdkListener.OnCloudFunctionResult += (function, answer) => heard.Add($"{function}={answer}");
        QuenbySdkListener.OnCloudFunctionResult += static (_, _) => throw new InvalidOperationException("a reader fails");
        foreach (string line in Pieces.Split('\n'))
        {
            string[] row = line.Split("; ");
            heard.Clear();
            foreach (string piece in row[0].Split(' '))
            {
                string[] part = piece.Split(':', '/');
                sdk.Say("cloudFuncSuccess", $$"""{"funcKey":"{{part[0]}}","index":{{part[1]}},"count":{{part[2]}},"data":"{{part[3]}}"}""");
            }
            game.Frames();
            Assert.Equal(row[1], string.Join(' ', heard));
        }
    });
}
