namespace Nimbrook;

/// <summary>A guest who comes to whoever has drawn often enough.</summary>
public sealed class UI_T2024_CountRewardItem : Component
{
    public Node highlight = null!, shine = null!, completeTip = null!, lockMask = null!;
    public Label needCount = null!;
    public UICommonIconItem icon = null!;
    public Slider way = null!;                          // from the gift before it to this one

    int index;
    Action<int> take = static _ => { };

    public bool IsTaken => Thanksgiving2024Manager.Instance.IsCountRewardTaken(index);

    public void SetInfo(int index, Action<int> take)
    {
        (this.index, this.take, Node.IsOn) = (index, take, true);
        icon.InitIconAsync(Thanksgiving2024Manager.GetCurLevelFinishReward(index).IconName, 0);
        needCount.Text = $"{Thanksgiving2024Manager.GetLotteryCountRewardNeedCount(index)}";
    }

    public void Refresh()
    {
        bool isReached = Thanksgiving2024Manager.Instance.IsCountRewardReached(index);
        highlight.IsOn = shine.IsOn = isReached && !IsTaken;
        completeTip.IsOn = IsTaken;
        lockMask.IsOn = !isReached;
        way.Value = Thanksgiving2024Manager.Instance.WayTo(index);
    }

    public void GetReward() => take(index);
}
