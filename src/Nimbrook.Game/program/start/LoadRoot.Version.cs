/*
 * Shows the player how the version check went, on one panel with a main and a failure page.
 * PopupLatestUrl fills and opens the main page, RetryLatestPopup shows a tip or the failure page,
 * and the buttons download, play on or ask VersionManager again.
 */
namespace Nimbrook;

public sealed partial class LoadRoot
{
    public Node uipanel_downLoadLatest = null!, container_main = null!, container_fail = null!, btn_ClosedownLoadPanel = null!;
    public Label label_CurVersion = null!, label_LatestVersion = null!;

    /// <summary>
    /// Empty until PopupLatestUrl has run; DownloadLatest does nothing as long as it is.
    /// </summary>
    string downloadAddress = "";

    void PopupLatestUrl(string url, bool showCloseBtn, string curVersion, string latestVersion)
    {
        downloadAddress = url;
        label_CurVersion.Text = curVersion;
        label_LatestVersion.Text = latestVersion;
        btn_ClosedownLoadPanel.IsOn = showCloseBtn;
        ShowVersionPage(failed: false);
    }

    void RetryLatestPopup(int code)
    {
        // Code 0 leaves the pages as they are and only shows the tip; any other code opens the
        // failure page.
        if (code == 0) ShowTip(ui_DownloadLatestRetrying);
        else ShowVersionPage(failed: true);
    }

    void ShowVersionPage(bool failed)
    {
        CloseAllTips();
        container_main.IsOn = !failed;
        container_fail.IsOn = failed;
        uipanel_downLoadLatest.IsOn = true;
    }

    public void DownloadLatest() { if (downloadAddress != "") App.OpenAddress(downloadAddress); }

    public void PlayWithThisVersion()
    {
        uipanel_downLoadLatest.IsOn = false;
        VersionManager.Instance.GetLatestVersionSuccess = true;
    }

    public void ShowHelp() => AIHelpC.ShowAIHelp("Get Latest Version Fail");

    /// <summary>Both ways out of the failure page ask again: the start cannot go on without an answer.</summary>
    public void RetryVersion()
    {
        uipanel_downLoadLatest.IsOn = false;
        // Reset before asking, so that the new request does not start with the tries already
        // counted.
        VersionManager.Instance.retryTimes = 0;
        VersionManager.Instance.TryGetLatestVersion();
    }
}
