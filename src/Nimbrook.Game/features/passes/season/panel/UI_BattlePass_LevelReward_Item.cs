using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>One reward in the line of a badge.</summary>
public sealed class UI_BattlePass_LevelReward_Item : Component
{
    public UICommonIconItem IconItem = null!;
    public Label number = null!;

    /// <param name="step">From 1.</param>
    public void SpawnItem(int step, RewardItem rewardItem)
    {
        Node.IsOn = true;
        number.Text = LanguageManager.GetText("Season/AtLevel").With(step);
        IconItem.Show(rewardItem);
    }
}
