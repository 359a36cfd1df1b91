namespace Nimbrook;

// What was damaged and came back neither from an earlier save nor from the cloud copy.
public static partial class QmSaveLoad
{
    static bool isRestored, lacksRecord;

    internal static void TellOfLosses()
    {
        if (lacksRecord || App.Settings.WasDamaged && !isRestored)
            UIManager.Instance.TryShowTipActionWithoutUI(false, static () => GameUtil.ShowGenericPopup(LanguageManager.GetText("Saves/Lost/Title"), LanguageManager.GetText("Saves/Lost/Text")));
    }
}
