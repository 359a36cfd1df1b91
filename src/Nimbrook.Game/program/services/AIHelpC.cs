/*
 * Opens the help page of the SDK with a JSON description of the player, or points to another way
 * where the channel has no such page. ShowAIHelp chooses between the two and gets its text from
 * AIHelpPlayerDataJson, which gives a full description once the main panel has been set up and a
 * short one before that or after an error. Apart from this, AskForReplies requests the number of
 * unread answers; it arrives through an SDK event, is kept in UnreadReplies and is announced by
 * RepliesChanged.
 */
using System.Globalization;

namespace Nimbrook;

/// <summary>The way to somebody who helps. He gets the lines that he needs to know.</summary>
public static class AIHelpC
{
    const string Entrance = "E001";
    const int SecondsPerHour = 3600;

    /// <summary>That opens anywhere, also before the game has begun.</summary>
    public static bool HasPage => QuenbySdk.IsAIHelpInitialized() && GameCfgC.NeedShowAIHelp();

    /// <summary>Answers that the player has not read.</summary>
    public static int UnreadReplies { get; private set; }

    /// <summary>
    /// Raised for each count that arrives, even an unchanged one. It is static, so a listener that
    /// does not unsubscribe is kept alive.
    /// </summary>
    public static event Action? RepliesChanged;

    public static void AskForReplies()
    {
        // Removing before adding keeps a single subscription however often this is called; it
        // works because Note is static and captures nothing, so its delegates are equal. The
        // request comes last, so that even an immediate answer finds the listener.
        QuenbySdkListener.OnAIHelpUnreadMessageEvent -= Note;
        QuenbySdkListener.OnAIHelpUnreadMessageEvent += Note;
        QuenbySdk.LoadAIHelpUnreadMessageCount(onlyOnce: false);

        static void Note(int count)
        {
            // Set before the event, so that listeners already read the new number.
            UnreadReplies = count;
            RepliesChanged?.Invoke();
        }
    }

    /// <param name="reason">Where the player asked.</param>
    public static void ShowAIHelp(string reason)
    {
        // Where the channel wants the page but the SDK is not initialized yet, neither branch runs
        // and nothing opens.
        if (!GameCfgC.NeedShowAIHelp()) TellWhereElse();
        else if (HasPage) QuenbySdk.ShowAIHelp(Entrance, AIHelpPlayerDataJson(reason));
    }

    /// <summary>Some channels have a help of their own.</summary>
    static void TellWhereElse() => UIGlobal.ShowSimpleTipPanel_1(new()
    {
        Title = CnConst.Common.AIHelpExTipTitle, ButtonName = LanguageManager.GetText("Script/Button_Okay"),
        Body = GameCfgC.GetAppId() == AppId.Bilibili ? CnConst.Common.AIHelpExTip_Bilibili : CnConst.Common.AIHelpExTip_Thunder,
        MainButtonAction = static () => UIManager.Instance.CloseAllUI(),
    });

    public static string AIHelpPlayerDataJson(string reason)
    {
        string edition = QuenbySdk.GetConfig(QuenbySdk.CONFIG_KEY_APP_ID);
        var lines = new Dictionary<string, object?> { ["Scene"] = reason, ["appId"] = edition };
        try
        {
            // Success returns from inside the try. If Describe throws midway, the lines it had
            // already added stay and the short ending below completes them.
            if (Game.HasResetMainPanel)
            {
                Describe(lines, edition);
                return QuenbyJson.Serialize(lines);
            }
        }
        catch (Exception error) { Log.Error(error, "describing the player:"); }        // what is known helps too

        // Reached only before the main panel is set up or after a failure, when the user id may be
        // missing; the device id then tells whose request it is.
        lines["devId"] = QuenbySdk.GetConfig(QuenbySdk.CONFIG_KEY_UUID);
        QmAnalyticsHelper.TrackEvent_LogOnly("AIHelp", "track at " + reason);
        return QuenbyJson.Serialize(lines);
    }

    static void Describe(Dictionary<string, object?> lines, string edition)
    {
        // Outside a home area the land and the power cannot be taken from the camp, so the numbers
        // noted before entering the level stand in: index 2 for the land, index 0 for the power.
        int[] noted = LocalDB.GetHomeDataBeforeEnterLevel();
        lines["UserId"] = $"{edition}-{GameLoginC.Uid}";
        lines["HasNotch"] = $"{QuenbySdk.HasNotch()}";
        lines["Level"] = Text(LevelManager.Instance.GetUnlockLevelData().maxUnlockLevelIndex);
        lines["Land"] = Text(Game.InAHomeArea ? Level.TryGetCampHealLand() : noted[2]);
        // Rounded up, so any payment shows: 0.99 becomes 1, and only 0 stays 0.
        lines["Pay"] = Text((int)MathF.Ceiling(InnerMetrics.TotalPurchasePrice));
        lines["Elf Power"] = Text(Game.InAHomeArea ? DrawnObject.TotalDragonPower : noted[0]);
        lines["Gems"] = Text(Currencies.Premium);
        lines["Version"] = LocalDB.GetCurrentVersionName();
        lines["LoginState"] = $"{LocalDB.loginState}";
        // Whole hours, rounded down by integer division: 7199 seconds give 1.
        lines["PlayTime"] = Text(LocalDB.GetUserPlayTime() / SecondsPerHour);
        lines["Device"] = System.Runtime.InteropServices.RuntimeInformation.OSDescription;
        // One line per order, keyed by its id: the bill id alone, or followed by a colon and the
        // trouble if there is any.
        foreach (var order in OrderBook.Mine) lines["Order " + order.orderId] = order.trouble == "" ? $"{order.billId}" : $"{order.billId}: {order.trouble}";

        // The invariant culture keeps the numbers alike whatever the language of the device.
        static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
    }
}
