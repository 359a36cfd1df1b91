namespace Nimbrook;

/// <summary>A gift of the event, with the points for which it comes.</summary>
public sealed class Component_Vexa_LiveEvent_RewardDisc : Component
{
    public UICommonIconItem rewardIcon = null!;         // from the template
    public Node tickImage = null!, highlight = null!;
    public Label points = null!;

    public void Show(string reward, int threshold)
    {
        rewardIcon.InitIconAsync(reward, 0);
        points.Text = $"{threshold}";
    }

    public void Refresh(bool isReached, bool isNext) => (tickImage.IsOn, highlight.IsOn) = (isReached, isNext);
}

/// <summary>All gifts of an event side by side, each at the end of its piece of the bar.</summary>
public sealed class EventLadder : Component
{
    const float Width = 1290;

    // from the template
    public Component_Vexa_LiveEvent_RewardDisc rewardDiscPrefab = null!;
    public Node rewardsContainer = null!;
    public Slider progress = null!;
    public Label progressLabel = null!;

    readonly List<Component_Vexa_LiveEvent_RewardDisc> rewardDiscs = [];

    public void Show(SaveData_Event record)
    {
        int count = record.m_rewardIds.Count;
        if (rewardDiscs.Count != count) Build(record);
        var now = QmEventManager.ProgressOf(record);
        for (int i = 0; i < count; i++) rewardDiscs[i].Refresh(i < now.level, i == now.level);
        progress.Value = count == 0 ? 0 : now.level >= count ? 1 : (now.level + now.relativeProgressInCurrentTier) / count;
        progressLabel.Text = count == 0 ? "" : $"{record.m_eventProgress:N0} / {record.m_rewardProgressThresholds[Math.Min(now.level, count - 1)]:N0}";
    }

    void Build(SaveData_Event record)
    {
        foreach (var disc in rewardDiscs) disc.Node.Destroy();
        rewardDiscs.Clear();
        for (int i = 0; i < record.m_rewardIds.Count; i++)
        {
            var disc = rewardDiscPrefab.Node.Copy(rewardsContainer).Get<Component_Vexa_LiveEvent_RewardDisc>()!;
            disc.Node.Position = new(Width * ((i + 1f) / record.m_rewardIds.Count - 0.5f), 0, 0);
            disc.Node.IsOn = true;
            disc.Show(record.m_rewardIds[i], record.m_rewardProgressThresholds[i]);
            rewardDiscs.Add(disc);
        }
    }
}
