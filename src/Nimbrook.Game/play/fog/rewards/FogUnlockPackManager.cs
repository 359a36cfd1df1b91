namespace Nimbrook;

/// <summary>What an area gives when its mist lifts. Stored as it stands here.</summary>
public sealed record FogUnlockPackConfigData(string fogGroupID, string iconName, string rewards, string fogNumber);

/// <summary>Rewards of areas whose mist has lifted, until the player takes them.</summary>
public sealed class FogUnlockPackManager
{
    const float SizeOfPresent = 1.2f, TowardsCamp = 0.35f;
    const string ExcelName = "FogDisplay", FogUnlockPackRewardsKey = "FUP_RewardsDataKey";
    const int PowerToShowIcon = 29;

    public static readonly FogUnlockPackManager Instance = new();

    readonly List<FogUnlockPackConfigData> config = [];
    readonly List<FogUnlockPackConfigData> rewardsCache = [];   // the newest first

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

    string StoredRewards => rewardsCache.Count == 0 ? "" : QmJson.Serialize(rewardsCache) ?? "";

    void SetRewardList() => LocalSaveManager.SetString(FogUnlockPackRewardsKey, StoredRewards);

    /// <summary>Takes it off the list and gives it, in one transaction. False while nothing can be stored.</summary>
    public bool TryReceive(FogUnlockPackConfigData reward)
    {
        if (QmSaveLoad.BlockSave(true) || !rewardsCache.Remove(reward)) return false;

        App.Settings.Transaction(() =>
        {
            SetRewardList();
            Rewards.Give(GoodsData.GetGoodsData(reward.rewards), RewardFromType.None);
            QmSaveLoad.SaveEssentials();
        });
        QmAnalyticsHelper.TrackFogUnlock(reward.fogNumber, reward.rewards);
        return true;
    }

    public void TakeAll()
    {
        while (rewardsCache.Count > 0 && TryReceive(rewardsCache[0])) { }
    }

    public bool HasRewardsToReceive() => rewardsCache.Count > 0;

    /// <summary>What the land gives hangs over its near side, where no counter covers it, all in one bubble. While the first lessons need their cells it waits.</summary>
    public async Task GiveOnLand(Vector2 place)
    {
        await Wait.Until(static () => !Lessons.AreFirst);
        if (!Game.InHomeCampArea || rewardsCache.Count == 0) return;

        var given = rewardsCache.ToArray();
        rewardsCache.Clear();
        var loot = new LootBundle();
        foreach (var gift in given.SelectMany(static one => GoodsData.GetGoodsData(one.rewards)))
            for (int i = 0; i < gift.goodsCount; i++) loot.AddLoot(gift.goodsName);
        if (await DrawnObject.PutIntoOrb(loot, Vector2.Lerp(place, CameraManager.MiddleOfCamp, TowardsCamp), SizeOfPresent) is not { } orb)
        {
            rewardsCache.AddRange(given);
            return;
        }

        LootOrb.BeTheOnly(orb, LootOrb.ForLand);
        LocalSaveManager.SetWithPlace(FogUnlockPackRewardsKey, StoredRewards);
        Game.Instance.SaveLevelOrCamp(0, force: true);
        foreach (var one in given) QmAnalyticsHelper.TrackFogUnlock(one.fogNumber, one.rewards);
    }

    public static void Show() => UIManager.Show(ModalDialogDefinition.Create(Consts.UIPanel_FogUnlockPack), UILayer.Normal);

    /// <summary>Whether the button beside the board has something to tell.</summary>
    public bool WantsButton => HasRewardsToReceive() || nextFogData != null && DrawnObject.TotalDragonPower >= PowerToShowIcon;
}
