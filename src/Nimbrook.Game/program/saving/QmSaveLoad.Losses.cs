namespace Nimbrook;

// What was damaged and came back neither from an earlier save nor from the cloud copy, and what this version of the game could not take.
public static partial class QmSaveLoad
{
    const string Spoilt = "unique_spoilt_";             // before the key of a record: its last text that could not be read

    static readonly HashSet<string> notTaken = [];      // records that nobody writes in this run
    static bool isRestored, lacksRecord;

    [ThreadStatic] static List<string>? asked;

    /// <summary>
    /// Gives records back to a part of the game. When that fails, they stay as they are until the next start: what this part holds instead is not
    /// the player's. So it asks for them before it does anything else.
    /// </summary>
    internal static void Give(Action read)
    {
        asked = [];
        try
        {
            read();
            notTaken.ExceptWith(asked);
        }
        catch
        {
            notTaken.UnionWith(asked);
            throw;
        }
        finally { asked = null; }
    }

    internal static void TellOfLosses()
    {
        if (lacksRecord || App.Settings.WasDamaged && !isRestored) UIManager.Instance.TryShowTipActionWithoutUI(false, static () =>
        {
            if (Component_Vexa_UIPanel_CompensateTips.WasReceived) GameUtil.ShowGenericPopup(LanguageManager.GetText("Saves/Lost/Title"), LanguageManager.GetText("Saves/Lost/Text"));
            else UIManager.Instance.OpenUIPanel(Consts.UIPanel_CompensateTips);
        });
    }
}
