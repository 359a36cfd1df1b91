namespace Nimbrook;

/// <summary>What an area gives when its mist lifts. Stored as it stands here.</summary>
public sealed record FogUnlockPackConfigData(string fogGroupID, string iconName, string rewards, string fogNumber);

/// <summary>Rewards of areas whose mist has lifted, until the player takes them.</summary>
public sealed class FogUnlockPackManager
{
    const float SecondsAfterLessons = 3;
    const string ExcelName = "FogDisplay", FogUnlockPackRewardsKey = "FUP_RewardsDataKey";
    internal const string RemindedKey = "FUP_Reminded";
    const int PowerToShowIcon = 29;

    public static readonly FogUnlockPackManager Instance = new();

    readonly List<FogUnlockPackConfigData> config = [];
    readonly List<FogUnlockPackConfigData> rewardsCache = [];   // the newest first
    bool openPanelReady = true;

    public IReadOnlyList<FogUnlockPackConfigData> Waiting => rewardsCache;
    public FogUnlockPackConfigData? nextFogData => Board.Exists && Board.Instance.FindMinFirstFogAreaInAHomeArea() is { } next ? GetConfigInfoByFogGroupID(next.m_fogGroup) : null;

    public void InitConfig()
    {
        config.Clear();
        foreach (var row in new ExcelTextDatabase().InitByResources(ExcelName).Rows)
            config.Add(new(row.Cell("Fog Group").String, row.Cell("IconName").String, row.Cell("Rewards").String, row.Cell("FogNumber").String));
    }

    /// <summary>As they were stored.</summary>
    public void InitRewardList()
    {
        rewardsCache.Clear();
        if (LocalSaveManager.GetString(FogUnlockPackRewardsKey, "") is { Length: > 0 } text) rewardsCache.AddRange(QmJson.Deserialize<List<FogUnlockPackConfigData>>(text) ?? []);
    }

    public FogUnlockPackConfigData? GetConfigInfoByFogGroupID(FogGroupID groupID) => config.Find(row => row.fogGroupID == groupID.ToString());

    /// <summary>Within the step that opens the area.</summary>
    public void AddFogUnlockRewards(FogGroupID groupID)
    {
        if (GetConfigInfoByFogGroupID(groupID) is not { rewards: not "" } row || rewardsCache.Exists(waiting => waiting.fogGroupID == row.fogGroupID)) return;

        rewardsCache.Insert(0, row);
        SetRewardList();
    }

    /// <summary>Land that is still under mist has given nothing: the program ended before the board was stored.</summary>
    public void ForgetWhatIsStillUnderMist()
    {
        if (rewardsCache.RemoveAll(static row => Enum.TryParse(row.fogGroupID, out FogGroupID group) && Board.Instance.m_fogMap?.Has(group) == true) > 0) SetRewardList();
    }

    void SetRewardList() => LocalSaveManager.SetString(FogUnlockPackRewardsKey, rewardsCache.Count == 0 ? "" : QmJson.Serialize(rewardsCache));

    /// <summary>Takes it off the list and gives it, in one transaction. False while nothing can be stored.</summary>
    public bool TryReceive(FogUnlockPackConfigData reward)
    {
        if (QmSaveLoad.BlockSave(true) || !rewardsCache.Remove(reward)) return false;

        using (App.Settings.Transaction())
        {
            SetRewardList();
            Globals.ClaimGoodsReward(GoodsData.GetGoodsData(reward.rewards), RewardFromType.None);
            QmSaveLoad.SaveEssentials();
        }
        QmAnalyticsHelper.TrackFogUnlock(reward.fogNumber, reward.rewards);
        return true;
    }

    public bool HasRewardsToReceive() => rewardsCache.Count > 0;

    /// <summary>When nothing else is in the way, and nobody is explaining anything.</summary>
    public void OpenPanel()
    {
        if (openPanelReady && HasRewardsToReceive()) OpenAfterTips().Forget();
    }

    async Task OpenAfterTips()
    {
        openPanelReady = false;
        if (Lessons.AreFirst)
        {
            await Wait.Until(static () => !Lessons.AreFirst);
            await Wait.Seconds(SecondsAfterLessons);            // their last deed lifts the next mist
        }
        await Wait.Until(static () => !TomeTip.IsShowing);
        UIManager.Instance.TryShowTipActionWithoutUI(true, () =>
        {
            if (HasRewardsToReceive()) Show();
            else openPanelReady = true;
        });
    }

    /// <summary>Of presents that were put off: once a day, and when there is nothing else to tell.</summary>
    public void RemindPlayer()
    {
        if (!HasRewardsToReceive() || AutoPanelC.Instance.Waiting > 0 || LocalSaveManager.GetInt(RemindedKey, 0) > 0) return;

        AutoPanelC.Instance.SetAutoQueue(() =>
        {
            LocalSaveManager.SetInt(RemindedKey, 1);
            if (HasRewardsToReceive()) Show();
        });
    }

    internal void PanelHides() => openPanelReady = true;

    public static void Show() => UIManager.ShowNewUI(ModalDialogDefinition.Create(Consts.UIPanel_FogUnlockPack));

    /// <summary>Whether the button beside the board has something to tell.</summary>
    public bool WantsButton => HasRewardsToReceive() || nextFogData != null && DrawnObject.TotalDragonPower >= PowerToShowIcon;
}
