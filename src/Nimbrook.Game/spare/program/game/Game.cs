/*
 * Answers where the player is, saves after a delay, and passes the hiding and showing of a
 * mini-game window on as changes of focus and pause.
 */
namespace Nimbrook;

public partial class Game
{
    public bool IsCampUnlocked => m_mostRecentHomeID != "";
    public static bool InLevelStart1 => Place?.LevelID == Consts.LEVEL_START_1;
    public static bool InAnEventArea_Type1_ResourceCollection => Place?.EventType == EventTypeID.Type1_ResourceCollection;

    /// <summary>
    /// The waiting is done by DelayInvoke, so the save itself gets a delay of 0 and is not forced.
    /// </summary>
    public void DelaySaveLevelOrCamp(float delayTime) => DelayInvoke.DelayDo(() => SaveLevelOrCamp(0, force: false), delayTime);

    /// <summary>The player has refused messages.</summary>
    public static void TryAskForNotificationPermission_PreRequestDialog_DENIED() => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
        LanguageManager.GetText("Script/Notifications_Ask_Denied_Header"), LanguageManager.GetText("Script/Notifications_Ask_Denied_Body")), showUIType: ShowUIType.ReplaceFirst);

    /// <summary>The window of a mini-game was hidden, which may be its end.</summary>
    public void OnWxHideFunc()
    {
        // Focus goes before the pause, and OnWxShowFunc undoes both in reverse. The shutdown tasks
        // run at each hiding, so they must bear being run again after a return.
        OnFocus(false);
        OnPaused(true);
        RunShutdownTasks();
    }

    public void OnWxShowFunc()
    {
        OnPaused(false);
        OnFocus(true);
    }
}
