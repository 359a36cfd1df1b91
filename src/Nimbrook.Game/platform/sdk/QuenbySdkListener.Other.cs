using static Nimbrook.QuenbySdk;

namespace Nimbrook;

public sealed partial class QuenbySdkListener
{
    public static event Action<NetworkStatus>? OnNetworkChangedEvent;
    public static event Action<int>? OnAIHelpUnreadMessageEvent;

    static bool ReceiveOther(string message, string text)
    {
        switch (message)
        {
            case "onNetworkChanged":
                if (int.TryParse(text, out int state)) Tell(OnNetworkChangedEvent, heard => heard(state > 0 ? NetworkStatus.StatusReachable : NetworkStatus.StatusNotReachable));
                return true;
            case "unreadMessageCount": Tell(OnAIHelpUnreadMessageEvent, heard => heard(NumberOr0(text))); return true;
            default: return false;
        }
    }
}
