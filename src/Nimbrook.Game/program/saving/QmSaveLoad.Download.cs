namespace Nimbrook;

public static partial class QmSaveLoad
{
    /// <summary>What the backend says about this player.</summary>
    public static class OptionSetting
    {
        public const string SaveKey = "OptionSetting";
        public static bool BlockRank;   // no rankings for him
    }

    static CloudCopy? lastCopy;         // of this player, while his own save is the newer one

    public static void RequestSaveData()
    {
        GameLoginC.GetSavedVerifyFinish = false;
        CloudFuncC.UserRead([.. GetAllSyncDataKeys(isRequest: true), "OptionTime", OptionSetting.SaveKey, GameLoginC.VerifyKey]);
    }

    /// <summary>
    /// Decides between the save on this device and the copy. A copy without records never replaces this player's own save, nor one of which
    /// nobody knows whose it is; one that cannot be read counts as none at all, so that nothing is lost and nothing is uploaded over it.
    /// </summary>
    public static void DownloadSaveDataSuccess(Dictionary<string, object> dataDic)
    {
        if (CloudCopy.Read(dataDic) is not { } copy)
        {
            Log.Error("The cloud copy cannot be read.");
            GameLoginC.DownloadFailed();
            return;
        }

        LocalSaveManager.DataCalibration.LoadUsedKey();
        bool isOwn = GameLoginC.IsSelf(LocalSaveManager.DataCalibration.lastSaveId), isReload = GameLoginC.ReloadScene;
        if (isOwn && !isReload) OptionSetting.BlockRank = copy.BlockRank;
        bool mayBeOwn = isOwn || LocalSaveManager.DataCalibration.lastSaveId == "" && (HasGameData(PLAYER) || HasGameData(Consts.LEVEL_HOME));
        bool replaces = copy.HasRecords ? isReload || !isOwn || copy.Time == null || copy.Time > LocalSaveManager.DataCalibration.lastSaveTime : !mayBeOwn;
        lastCopy = replaces ? null : copy;
        if (replaces) ReplaceLocal(copy, isOwn);
        isRestored |= replaces;

        (GameLoginC.IDVerify, GameLoginC.birthDate) = copy.Verification;
        GameLoginC.GetSavedVerifyFinish = GameLoginC.IsDownloadSuccessOnce = true;
        if (isReload && Game.Instance) Game.Instance.ReloadFromSave(static () => GameLoginC.ReloadScene = false);
        else GameLoginC.ReloadScene = false;   // nothing runs yet that had to be read anew
    }

    /// <summary>Not when it was won or lost since, on whatever device.</summary>
    static bool IsStillInProgress(string key, CloudCopy copy)
    {
        if (!Level_StatsList.IsOfLevel(key) || copy.Texts.ContainsKey(key)) return false;
        if (key.EndsWith(Stats, StringComparison.Ordinal)) return true;

        int Ends(string? text) => text != null && TryRead(text, out SaveData_LevelStats? stats) ? stats.m_timesWon + stats.m_timesLost : 0;
        return Ends(copy.Texts.GetValueOrDefault(key + Stats)) <= Ends(LocalSaveManager.GetString(key + Stats, ""));
    }

    /// <summary>
    /// One transaction; the state before it stays as a backup. What belongs to this device stays, too, and so do the player's islets in progress:
    /// few of them travel, and the save here may only look older because its last bytes are gone.
    /// </summary>
    static void ReplaceLocal(CloudCopy copy, bool isOwn)
    {
        App.Settings.Transaction(() =>
        {
            foreach (var (key, _) in App.Settings.Entries())
                if (!LocalSaveManager.OnlyLocal.Owns(key) && !(isOwn && IsStillInProgress(key, copy))) LocalSaveManager.DeleteKey(key);

            LocalSaveManager.ForgetWaiting();
            LocalSaveManager.InitTemp();
            foreach (var (key, text) in copy.Texts) LocalSaveManager.SetTempLocalData(key, SaveValueType.String, text, 0, 0);
            if (copy.LooseValues != null) new SaveData_PlayerPrefs().Import(copy.LooseValues);
            LocalSaveManager.SetTempToLocal();
            if (copy.Player != null) new SaveData_PlayerMetaData().Import(copy.Player);
            LocalSaveManager.DataCalibration.SaveBaseLocal(copy.Time ?? 0, copy.Version);
        }, keepBefore: true);
    }
}
