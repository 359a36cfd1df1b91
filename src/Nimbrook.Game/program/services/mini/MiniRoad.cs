/*
 * Stands in front of the local services and sends calls for account, payment, adverts and cloud
 * through the mini-game classes, while other methods pass straight on. The constructor settles
 * version and platform type, and onCreate builds the MiniPlatform, which calls the local services
 * directly and so does not loop back here. Messages travel the other way: the platform is offered
 * each one first, and those it does not take are raised as Message.
 */
using Brevin.Cloud;
using Nimbrook.Engine.Platform;

namespace Brevin.MiniGame;

/// <summary>The services of a platform for mini-games, in the words of the publisher's. What it has none for goes to the publisher's own.</summary>
public sealed class MiniRoad : INativeSdk
{
    readonly INativeSdk local;
    MiniPlatform? platform;                                 // from the first call on

    public event Action<string, string>? Message;

    public MiniRoad(INativeSdk local)
    {
        this.local = local;
        // Comparing with true also covers the time before onCreate, when there is no platform and
        // each message goes on.
        local.Message += (name, text) => { if (platform?.Takes(name, text) != true) Message?.Invoke(name, text); };
        // The app id alone decides between the two platform types. VersionSetting has to be set
        // before Begin, which reads it.
        bool isDouyin = Config(QuenbySdk.CONFIG_KEY_APP_ID) == $"{(int)AppId.Douyin}";
        string type = isDouyin ? nameof(StaticParam.PlatformType.CN_DY_WEBGL) : nameof(StaticParam.PlatformType.CN_WX_WEBGL);
        VersionSetting.Set(new(Config(QuenbySdk.CONFIG_KEY_VERSION_NAME), Config(QuenbySdk.CONFIG_KEY_VERSION_CODE), type));

        string Config(int id) => local.Call("getConfig", id) as string ?? "";
    }

    public object? Call(string method, params object?[] arguments)
    {
        switch (method)
        {
            case "onCreate":
                // The local services are created first, since Begin asks them for the player and
                // the products.
                local.Call(method);
                // Without a data folder the values live in memory and are gone when the program
                // ends.
                platform = new(local, App.DataFolder == "" ? new MemoryStore() : new JournalStore(Path.Combine(App.DataFolder, "platform", "mini"), App.HasAudience));
                platform.Begin();
                return null;
            // The id is the last argument whether or not a package name precedes it. Other ids go
            // to the local services.
            case "getConfig" when arguments[^1] is QuenbySdk.CONFIG_KEY_APP_ID or QuenbySdk.CONFIG_KEY_VERSION_CODE or QuenbySdk.CONFIG_KEY_VERSION_NAME or QuenbySdk.CONFIG_KEY_PACKAGE_NAME:
                return MiniGameConfig.GetConfig((int)arguments[^1]!);
            // Answers "0" at once, without showing a dialog.
            case "showGameProtocolDialog": Message?.Invoke("onUserProtocol", "0"); return null;
            case "isLogin": MiniSdk.IsLogin(); return null;
            case "login": MiniSdk.Login(); return null;
            case "me": return MiniSdk.Me();
            case "copyText": MiniSdk.SetClipboardData((string)arguments[0]!); return null;
            case "cloudFunc" or "cloudFuncWithoutLogin": CloudStorage.CallFunction((string)arguments[0]!, (string)arguments[1]!); return null;
            case "pay": PaymentManager.GamePaymentWithPayload($"{arguments[0]}", arguments.Length > 1 ? (string)arguments[1]! : ""); return null;
            case "getPaymentData": return MiniSdk.GetPaymentData((int)arguments[0]!);
            case "hasRewardAd": return AdManager.HasRewardAd();
            // With one argument it is the reward id, and the tag becomes "Default"; with two, the
            // tag comes first.
            case "showRewardAd": MiniSdk.ShowVideo(arguments.Length > 1 ? (string)arguments[0]! : "Default", (int)arguments[^1]!); return null;
            case "hasFull": return AdManager.HasInterstitial();
            case "showFullAd": MiniSdk.ShowInter((string)arguments[0]!); return null;
            default: return local.Call(method, arguments);
        }
    }

    public void Dispose()
    {
        local.Dispose();
        // Closes the platform's store; there is none if onCreate was never called.
        platform?.Dispose();
    }
}
