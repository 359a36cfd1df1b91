using static Nimbrook.QuenbySdk;

namespace Nimbrook;

public sealed partial class QuenbySdkListener
{
    public static event Action<NetworkStatus>? OnNetworkChangedEvent;
    public static event Action<int>? OnAIHelpUnreadMessageEvent;
    public static event Action<bool, int, string>? OnCacheUrlResult;                // request, path of the file
    public static event Action<int, bool, string>? OnReceiveServerResult;           // request, whether it went well, answer
    public static event Action<bool, bool, string, string>? OnLeaderBoardEvent;     // sent or read, whether it went well, board, data
    public static event Action<string>? OnSavedGameRead, OnSaveGameSuccess, OnStoreLoaded, OnReceivePaymentsPrice, OnPaymentData, OnSubscriptionState,
        OnReceiveServerExtra, OnReceiveNotificationData, OnChatMessage, OnShareSuccess, OnInAppMessageDisplayed, OnInAppMessageEvent, OnFirestoreSnapshot;

    static bool ReceiveOther(string message, string text)
    {
        switch (message)
        {
            case "onNetworkChanged":
                if (int.TryParse(text, out int state)) Tell(OnNetworkChangedEvent, heard => heard(state > 0 ? NetworkStatus.StatusReachable : NetworkStatus.StatusNotReachable));
                return true;
            case "unreadMessageCount": Tell(OnAIHelpUnreadMessageEvent, heard => heard(NumberOr0(text))); return true;
            case "onCacheUrlResult": Tell(OnCacheUrlResult, heard => heard(IsGood(text), Number(text), IsGood(text) ? text.Split('|')[2] : "")); return true;
            case "onServerResult": Tell(OnReceiveServerResult, heard => heard(Number(text), IsGood(text), text.Split('|')[2])); return true;
            case nameof(AndroidBridge.GetImage): AndroidBridge.Instance.GetImage(text); return true;
            case "onSubmitSuccess": Tell(OnLeaderBoardEvent, heard => heard(true, true, text, "")); return true;
            case "onSubmitFailure": Tell(OnLeaderBoardEvent, heard => heard(true, false, text, "")); return true;
            case "onLoadSuccess": Tell(OnLeaderBoardEvent, heard => heard(false, true, text.Split('|')[0], text.Split('|')[1])); return true;
            case "onLoadFailure": Tell(OnLeaderBoardEvent, heard => heard(false, false, text, "")); return true;

            case "onSavedGameRead" or "onSaveGameFailed": return Pass(OnSavedGameRead, text);
            case "onSaveGameSuccess": return Pass(OnSaveGameSuccess, text);
            case "onStoreLoaded": return Pass(OnStoreLoaded, text);
            case "onReceiveBillPrices": return Pass(OnReceivePaymentsPrice, text);
            case "onPaymentData": return Pass(OnPaymentData, text);
            case "onSubscriptionState": return Pass(OnSubscriptionState, text);
            case "onReceiveServerExtra": return Pass(OnReceiveServerExtra, text);
            case "onReceiveNotificationData": return Pass(OnReceiveNotificationData, text);
            case "onChatMessage": return Pass(OnChatMessage, text);
            case "onShareSuccess": return Pass(OnShareSuccess, text);
            case "onInAppMessageDisplayed": return Pass(OnInAppMessageDisplayed, text);
            case "onInAppMessageEvent": return Pass(OnInAppMessageEvent, text);
            case "onFirestoreSnapshot": return Pass(OnFirestoreSnapshot, text);
            default: return false;
        }
    }

    static bool Pass(Action<string>? subscribers, string text)
    {
        Tell(subscribers, heard => heard(text));
        return true;
    }

    // Many answers begin with the number of the request and a 0 when it went well.
    static int Number(string text) => int.Parse(text.Split('|')[0]);
    static bool IsGood(string text) => int.Parse(text.Split('|')[1]) == 0;
}
