namespace Nimbrook;

public partial class CommonUISystem
{
    /// <summary>A hint that stays long enough to be read.</summary>
    public void CreateOrRefreshTipHeadLine(string strKey) => mainPanel.Alive()?.ShowBanner(LanguageManager.GetText(strKey), SecondsOfHint);
}
