/*
 * Starts the imitated platform and turns the messages of the local services into answers for the
 * game. Begin fills MiniGameConfig, puts this object in place as till and advert provider, and
 * then initialises MiniSdk. Log-in requests store their callbacks in fields and call the local
 * services. The reply reaches Takes, possibly on another thread, and is queued for the next frame,
 * where the callbacks are read and run.
 */
using System.Globalization;
using Brevin.Event;
using Brevin.Event.Tracker;
using Nimbrook.Engine.Platform;

namespace Brevin.MiniGame;

/// <summary>Plays a platform for mini-games on this computer, with the pages, the clips and the account of the publisher's local services.</summary>
sealed partial class MiniPlatform(INativeSdk local, ISettingsStore store) : MiniSdkEditor(store)
{
    const int CoinsPerYuan = 10;

    Action<bool>? preLogin;
    Action<string>? loginSuccess, loginFail;

    /// <summary>
    /// Meant to run once: the handlers go on static events and the products are added to a static
    /// list, so a second run would count each payment twice.
    /// </summary>
    public void Begin()
    {
        // Comes first, because InitService at the end copies the products gathered here into
        // PaymentManager.
        Configure();
        (PaymentManager.I, Ad.BannerManager.I, Ad.RewardedVideoManager.I, Ad.InterstitialManager.I, QuenbySdk.Mini) = (this, this, this, this, this);
        PaymentManager.successPayCall += TellPaid;
        PaymentManager.failPayCall += static payId => App.AtNextFrame(() => QuenbySdkListener.onPaymentFail(payId));
        // Outlives the scenes, so that pausing is still noticed after a change of scene.
        new Node(nameof(MiniWindow)) { OutlivesScenes = true }.Add<MiniWindow>();
        // Must precede InitMiniSDK, which does nothing while no platform is installed.
        MiniSdk.Install(this);
        MiniSdk.InitMiniSDK();
        EventTracker.OnRuntimeInit();
        MiniSdk.InitService();
    }

    void Configure()
    {
        MiniGameConfig.LoadMiniGameConfig();
        // Relies on the VersionSetting that the constructor of MiniRoad has set.
        bool isDouyin = VersionSetting.GetInstance().platformTypeStr == nameof(StaticParam.PlatformType.CN_DY_WEBGL);
        MiniGameConfig.appid = $"{(int)(isDouyin ? AppId.Douyin : AppId.WeixinMini)}";
        MiniGameConfig.channel = isDouyin ? "douyin" : "mini";
        MiniGameConfig.os = OperatingSystem.IsWindows() ? "windows" : OperatingSystem.IsMacOS() ? "macos" : "linux";
        MiniGameConfig.packageName = "nimbrook";
        // The log-in details are JSON inside JSON: logInfo is taken out as text and parsed again.
        // Without an account both reads give an empty dictionary.
        var player = Read(ServerUtils.GetString(Read(Me()), "logInfo"));
        MiniGameConfig.openId = ServerUtils.GetString(player, "openId");
        MiniGameConfig.unionId = ServerUtils.GetString(player, "unionId");
        MiniGameConfig.LoginCode = ServerUtils.GetString(player, "accessToken");
        MiniGameConfig.videoConfigArray = [new("main", "clip")];
        MiniGameConfig.interConfigArray = [new("main", "clip")];
        foreach (var (id, data) in Read(local.Call("getPaymentDatas") as string))
            if (data is Dictionary<string, object?> product)
            {
                // The price in yuan also gives the amount in coins: 6 yuan become 6 * 10 = 60.
                int price = ServerUtils.GetInt(product, "rmb");
                MiniGameConfig.payConfigArray.Add(new(id, "CNY", ServerUtils.GetString(product, "price"), price * CoinsPerYuan, ServerUtils.GetString(product, "title"), price));
            }
    }

    /// <summary>
    /// Null, broken JSON and JSON that is no object all give an empty dictionary, so callers can
    /// loop or look up without a check.
    /// </summary>
    static Dictionary<string, object?> Read(string? text) => QuenbyJson.Deserialize(text) as Dictionary<string, object?> ?? [];

    public override string? Me() => local.Call("me") as string;

    public override void InitSdk(Action<int> ret) => App.AtNextFrame(() => ret(Utils.SdkErrorCode.Ok));

    public override void IsLogin(Action<bool> preLogin)
    {
        // Kept until onWXPreLogState arrives, where the text "0" means logged in. A later call
        // replaces the callback of an earlier one.
        this.preLogin = preLogin;
        local.Call("isLogin");
    }

    public override void Login(Action<string> loginSuccess, Action<string> loginFail)
    {
        (this.loginSuccess, this.loginFail) = (loginSuccess, loginFail);
        local.Call("login");
    }

    public override void SetClipboardData(string text, Action<bool> result)
    {
        local.Call("copyText", text);
        App.AtNextFrame(() => result(true));
    }

    /// <summary>What the local services say, on any thread. True for what they were asked by the platform, which answers it when the next frame begins.</summary>
    public bool Takes(string message, string text)
    {
        // Only the choice is made on the calling thread. IsOrdered takes the order number out of
        // its set under a lock, so the same order named again falls through to null and is left to
        // the caller.
        Action? answer = message switch
        {
            "onWXPreLogState" => () => preLogin?.Invoke(text == "0"),
            "onWXLogSuccess" => () => LoggedIn(text),
            "onWXLogFailed" => () => loginFail?.Invoke(text),
            "onReceiveReward" => () => EndClip(isWatched: text.StartsWith("0|", StringComparison.Ordinal)),
            "onPaymentSuccess" or "onPaymentSuccessWithPayload" when IsOrdered(text) => () => AskForOrder(text),
            "onSideBar" => OpenedFromSideBar,
            "onNotices" => () => AnswerNotices(text),
            "onClipShared" => () => AnswerShare(isShared: text == "0"),
            _ => null,
        };
        // Moves the work to the frame, away from whatever thread the message came on.
        if (answer != null) App.AtNextFrame(answer);
        return answer != null;
    }

    void LoggedIn(string text)
    {
        // Written at the first log-in only; later ones find the key and leave the date alone. It
        // is stored before the game hears of the log-in.
        if (!HasLocalKey(ClickHouseTrack.FirstLogin)) SetLocalString(ClickHouseTrack.FirstLogin, TimeC.Cn.Now.ToString(ClickHouseTrack.FirstLoginFormat, CultureInfo.InvariantCulture));
        loginSuccess?.Invoke(text);
    }

    /// <summary>Minimised, the game is put away.</summary>
    sealed class MiniWindow : Component
    {
        protected override void OnPaused(bool paused)
        {
            if (paused) QuenbySdkListener.OnWxHideFunc();
            else QuenbySdkListener.OnWxShowFunc();
        }
    }
}
