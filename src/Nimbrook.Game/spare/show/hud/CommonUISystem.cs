namespace Nimbrook;

public partial class CommonUISystem
{
    /// <summary>Called at once when the main panel is there, else as soon as it is.</summary>
    public static void RegisterMainPanelFinishCallback(Action callback)
    {
        if (Instance.Alive()?.mainPanel) callback();
        else callbacks.Add(callback);
    }

    /// <summary>A hint that stays long enough to be read.</summary>
    public void CreateOrRefreshTipHeadLine(string strKey) => mainPanel.Alive()?.ShowBanner(LanguageManager.GetText(strKey), SecondsOfHint);
}
