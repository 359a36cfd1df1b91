namespace Nimbrook;

/// <summary>Asks the backend for the latest version. The start waits until this one is new enough.</summary>
public sealed class VersionManager : SingletonClass<VersionManager>
{
    const float SecondsBetweenTries = 3;
    const int MostRetries = 6;

    public bool GetLatestVersionSuccess;
    public int retryTimes;

    /// <summary>A newer version is there: its address, whether the player may go on without it, this version and that one.</summary>
    public static event Action<string, bool, string, string>? PopupDownloadLatest;

    /// <summary>0: asked again. 1: given up.</summary>
    public static event Action<int>? RetryDownloadLatest;

    static string Installed => QuenbySdk.GetConfig(QuenbySdk.CONFIG_KEY_VERSION_NAME);

    public void TryGetLatestVersion()
    {
        if (GameCfgC.NeedSkipGetLatestVersion()) { GetLatestVersionSuccess = true; return; }

        CloudFuncC.CommonRequest(CloudFuncC.FuncName.GetLatestVersion, QuenbyJson.Serialize(new Dictionary<string, object> { ["versionName"] = Installed }));
    }

    public void ResponseGetLatestVersion(Dictionary<string, object?> dataDict)
    {
        string latest = ServerUtils.GetString(dataDict, "version");
        GetLatestVersionSuccess = CompareVerson(Installed, latest) >= 0;
        if (!GetLatestVersionSuccess)
            PopupDownloadLatest?.Invoke(ServerUtils.GetString(dataDict, "download_url"), ServerUtils.GetInt(dataDict, "version_type") == 0, Installed, latest);
    }

    /// <summary>1 when this version is newer, -1 when it is older or one of the texts has not three parts.</summary>
    public int CompareVerson(string curVersion, string latestVersion)
    {
        string[] current = curVersion.Split('.'), latest = latestVersion.Split('.');
        if (current.Length != 3 || latest.Length != 3) return -1;

        for (int part = 0; part < 3; part++)
        {
            if (!int.TryParse(current[part], out int mine) || !int.TryParse(latest[part], out int theirs))
            {
                Log.Error($"'{curVersion}' and '{latestVersion}' cannot be compared");
                return 0;
            }
            if (mine != theirs) return mine.CompareTo(theirs);
        }
        return 0;
    }

    public void Retry() => DelayInvoke.DelayDo(() =>
    {
        if (retryTimes >= MostRetries) { RetryDownloadLatest?.Invoke(1); return; }

        TryGetLatestVersion();
        RetryDownloadLatest?.Invoke(0);
        retryTimes++;
    }, SecondsBetweenTries);
}
