using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>One reward in the line of a badge.</summary>
public sealed class UI_BattlePass_LevelReward_Item : Component
{
    public UICommonIconItem IconItem = null!;
    public Label number = null!;
    public Node tip = null!, mask = null!;

    /// <param name="index">From 0.</param>
    public void SpawnItem(int index, bool isOwn, bool showTip, RewardItem rewardItem)
    {
        number.Text = $"{index + 1}";
        IconItem.InitIconAsync(rewardItem.PrefabName, rewardItem.Num);
        (tip.IsOn, mask.IsOn) = (showTip, !isOwn);
    }
}
