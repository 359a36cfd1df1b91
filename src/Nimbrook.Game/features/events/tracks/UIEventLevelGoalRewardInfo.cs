namespace Nimbrook;

/// <summary>What all goals of the driftland together will bring, below their list.</summary>
public sealed class UIEventLevelGoalRewardInfo : Component
{
    // From the template.
    public Node Pip = null!;
    public Label progressTxt = null!;
    public UICommonIconItem iconItem = null!;

    string shown = "";

    static UIEventLevelGoalRewardInfo? Present => UIPanel_MainPanel.Current?.goalRewardInfo.Alive();

    /// <summary>Goals are done and all.</summary>
    internal static (int Done, int Total) Progress => Game.Instance.CurrentLevel?.Data is { } land ? (land.GoalsCompleteInAllChains, land.GoalChainTotalCount) : default;

    internal static bool CanClaim(EventArea area) => Progress is { Total: > 0 } goals && goals.Done == goals.Total && !area.IsGoalRewardClaimed;

    public static void Refresh()
    {
        if (EventArea.Here is { } area && Present.Alive() is { } info) info.UpdateProgress(area);
    }

    void UpdateProgress(EventArea area)
    {
        progressTxt.Text = $"{Progress.Done} / {Progress.Total}";
        Pip.IsOn = CanClaim(area);
        var gifts = EventLevelGoalRewardConfigData.For(area);
        if (gifts.Count < 2 || shown == gifts[1].goodsName) return;

        shown = gifts[1].goodsName;
        iconItem.InitIconAsync(shown, 0);
    }

    public void OnShowRewards() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_Task);
}
