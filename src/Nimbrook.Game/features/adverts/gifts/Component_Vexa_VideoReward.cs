namespace Nimbrook;

/// <summary>The page of the free gifts: today's, and a row for each that a film brings.</summary>
public sealed class Component_Vexa_VideoReward : Component
{
    const string UsualGift = "Magic_Coin_3_Root,2";     // for a film, when the operator's list is empty or cannot be read

    public Component_Vexa_VideoReward_Item freeItem = null!, cloneItem = null!;
    public Node grid = null!;
    public Label TimeToUpdate = null!;

    static List<VideoRewardSlot>? slots;

    readonly List<Component_Vexa_VideoReward_Item> items = [];
    Component_Vexa_FreeRewards? panel;
    int shownSecond = -1;

    /// <summary>The operator's list, read once in each run.</summary>
    public static IReadOnlyList<VideoRewardSlot> VideoRewardItems => slots ??= ReadSlots();

    public static bool VideoFreeRewardCollectedToday => VideoRewardItems.FirstOrDefault() is not { IsFree: true } free || free.Status() != VideoRewardSlot.VideoStatus.Free;

    static List<VideoRewardSlot> ReadSlots()
    {
        var read = RewardItemSystem.ParseData(RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.daily_video_shop, ForceRequst: true, out _));
        if (read is not { Count: > 0 }) read = [new(1, 3, 60, false, [RewardItemSystem.ParseRewardGroup(UsualGift)!])];
        return
        [
            .. read
                .Select(static (item, index) => (index, Item: OnlyKnown(item)))
                .Where(static slot => slot.Item.rewardGroup.Count > 0)
                .Select(static slot => new VideoRewardSlot(slot.index, slot.Item)),
        ];
    }

    /// <summary>Nobody watches a film for what this version of the game does not have.</summary>
    static RewardItemSystem.VideoRewardItem OnlyKnown(RewardItemSystem.VideoRewardItem item) => item with
    {
        rewardGroup = [.. item.rewardGroup
            .Select(static group => new RewardItemSystem.RewardGroup(group.groupData.FindAll(static gift => gift.type != nameof(RewardItemSystem.RewardType.Item) || MatchObjectDefinition.ContainsKey(gift.name))))
            .Where(static group => group.groupData.Count > 0)],
    };

    public void InitPanel(Component_Vexa_FreeRewards panel)
    {
        this.panel = panel;
        freeItem.SetItemInfo(VideoRewardItems.FirstOrDefault(static slot => slot.IsFree), panel);
        var forFilms = VideoRewardItems.Where(static slot => !slot.IsFree).ToList();
        while (items.Count < forFilms.Count) items.Add(cloneItem.Node.Copy(grid).Get<Component_Vexa_VideoReward_Item>()!);
        for (int i = 0; i < items.Count; i++) items[i].SetItemInfo(forFilms.ElementAtOrDefault(i), panel);
        foreach (var slot in forFilms) slot.Seen();
        shownSecond = -1;
    }

    /// <summary>All rows follow the clock, and each other: one film runs at a time.</summary>
    protected override void OnFrame()
    {
        int second = Tools.GetCurrentDayRemainSeconds();
        if (second == shownSecond) return;

        shownSecond = second;
        TimeToUpdate.Text = LanguageManager.GetText("FreeGifts/New").With(Tools.GetCurrentDayRemainString());
        freeItem.Refresh();
        foreach (var item in items) item.Refresh();
        panel.Alive()?.UpdatePIP();                     // at midnight the other pages have something new, too
    }
}
