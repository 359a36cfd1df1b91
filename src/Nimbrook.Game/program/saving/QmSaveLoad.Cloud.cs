namespace Nimbrook;

public static partial class QmSaveLoad
{
    const int SavesBetweenUploads = 20, PowerOfBeginners = 9;
    static readonly TimeSpan shortestBetweenUploads = TimeSpan.FromSeconds(5);

    static DateTime lastUploadTime = new(1700, 1, 1);
    static int opTime = 10;                     // saves since the last counted upload
    static int newPlayerCanUploadTimes = 1;
    static int latestUpload;

    /// <summary>Counts a save; every twentieth, and each one that is forced, also goes to the cloud.</summary>
    public static void TrySaveOrUpload(bool forceUpload, bool newPlayerBlock)
    {
        if (BlockSave(true)) return;

        if (++opTime >= SavesBetweenUploads && TimeC.Cn.Now - lastUploadTime > shortestBetweenUploads)
        {
            lastUploadTime = TimeC.Cn.Now;
            opTime = 0;
            forceUpload = true;
        }
        long saveTime = LocalSaveManager.DataCalibration.NextSaveTime();
        LocalSaveManager.DataCalibration.SaveBaseLocal(saveTime);
        if (forceUpload && GameLoginC.IsDownloadSuccessOnce && (!newPlayerBlock || MayUploadNow())) Upload(saveTime, atOnce: !newPlayerBlock).Forget();
    }

    /// <summary>Most channels take only one upload of somebody who has hardly played.</summary>
    static bool MayUploadNow() => !GameCfgC.IsLimitUploadSaveData() || newPlayerCanUploadTimes-- > 0 || GameUtil.GetCampDragonPower() > PowerOfBeginners || NewTutorTaskSystem.Instance.IsFinished(true);

    /// <summary>What cannot be read stays at home: the copy keeps the record of before.</summary>
    static Dictionary<string, object?> ReadableOf(Dictionary<string, Func<string>> texts)
    {
        var readable = new Dictionary<string, object?>();
        foreach (var (key, make) in texts)
            if (make() is var text && (text == "" || SyncText.IsReadable(text))) readable[key] = text;
            else Log.Error($"The save \"{key}\" cannot be read and is not uploaded.");
        return readable;
    }

    /// <summary>The texts are those of this moment. They are put together elsewhere, unless the program may end right after.</summary>
    static async Task Upload(long saveTime, bool atOnce)
    {
        var texts = GetAllSyncDataKeys(isRequest: false).ToDictionary(static key => key, static key => all![key].ForCloud());
        texts["OptionTime"] = () => $$"""{"time":{{saveTime}},"version":"{{App.Version}}"}""";

        string Make() => CloudFuncC.BodyOfSave(ReadableOf(texts));
        CloudSaveTipC.Instance.TryStart();
        var upload = (++latestUpload, GameLoginC.Uid);
        string body = atOnce ? Make() : await Tasks.Run(Make);
        var written = App.Settings.Flush();                         // first here: a copy that is ahead of this disk would come back beside what only the device knows
        if (atOnce) Task.WaitAny(written);
        else await Task.WhenAny(written);
        if (upload != (latestUpload, GameLoginC.Uid)) return;        // neither over a newer one nor into another player's copy

        CloudFuncC.SendSave(body);
        LifeCycleMgr.OnAfterCloudSave();
    }
}
