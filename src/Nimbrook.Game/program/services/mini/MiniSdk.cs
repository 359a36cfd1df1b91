/*
 * Passes the game's requests to the installed platform and its answers to QuenbySdkListener, while
 * adverts and products go through their managers. Install comes first, then InitMiniSDK, then
 * InitService, as MiniPlatform.Begin does. The installed platform and the ready flag are static
 * and shared by the whole program.
 */
using System.Globalization;
using Brevin.Event;

namespace Brevin.MiniGame;

/// <summary>The way to the platform for mini-games. Where there is none, a call does nothing and gives a harmless answer.</summary>
public static partial class MiniSdk
{
    static MiniSdkInterface? platform;
    static bool isInitialised;

    public static void Install(MiniSdkInterface implementation) => platform = implementation;

    /// <summary>
    /// Only code 0 sets the flag, and a later failure does not clear it. MiniPlatform answers on
    /// the next frame, so IsInitFinish is still false right after this call.
    /// </summary>
    public static void InitMiniSDK() => platform?.InitSdk(static code => isInitialised |= code == 0);
    public static bool IsInitFinish() => isInitialised;

    public static void InitService()
    {
        EventTracker.InitTrack();
        AdManager.InitAdManager();
        // Copies the product list as it stands now, so the list must be filled before.
        PaymentManager.InitPaymentManager();
    }

    public static string? Me() => platform?.Me();
    /// <summary>
    /// The listener takes text: "0" for logged in, "1" for not.
    /// </summary>
    public static void IsLogin() => platform?.IsLogin(static isIn => QuenbySdkListener.onWXPreLogState(isIn ? "0" : "1"));
    public static void Login() => platform?.Login(QuenbySdkListener.onWXLogSuccess, QuenbySdkListener.onWXLogFailed);

    public static string? GetLocalStringSync(string key, string? defaultValue) => platform?.GetLocalStringSync(key, defaultValue) ?? defaultValue;

    public static void SetClipboardData(string text) => platform?.SetClipboardData(text, QuenbySdkListener.OnClipboardComplete);

    public static void ShowVideo(string tag, int rewardId) => AdManager.ShowRewardedVideo(tag, rewardId);
    public static void ShowInter(string tag) => AdManager.ShowInterstitial(tag);

    /// <summary>Price and name of a product as JSON; empty for one that nobody sells.</summary>
    public static string GetPaymentData(int billingId)
    {
        // Products are keyed by text, so the number 12 is looked up as "12" whatever the
        // computer's culture.
        if (PaymentManager.GetPayConfig(billingId.ToString(CultureInfo.InvariantCulture)) is not { } product) return "";

        return QuenbyJson.Serialize(new Dictionary<string, object>
        {
            ["type"] = "inapp", ["payid"] = product.payid, ["currency"] = product.currency, ["price"] = product.price,
            ["rmb"] = product.rmb, ["amount"] = product.amount, ["desc"] = product.desc,
        });
    }
}
