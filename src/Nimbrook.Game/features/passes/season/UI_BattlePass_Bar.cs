using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>The season pass on the HUD: this month's brookling, the level that comes next and how far it is.</summary>
public sealed class UI_BattlePass_Bar : Component
{
    const float Growth = 0.12f, PunchSeconds = 0.5f;

    public Label battlePassLevel = null!, battlePassProgressLabel = null!;
    public Slider battlePassProgressSlider = null!;
    public Image IconBg = null!;
    public Node taskIcons = null!, reward = null!, completeObj = null!;

    int shownChanges = -1;

    public void Event_Clicked() => BattlePassSystem.ClickBattlePassBtn();

    /// <summary>What flew here.</summary>
    public void Arrive()
    {
        AudioPlayer.PlaySound("Lootball_Reward_UIget");
        Tween.PunchScale(Node, new(Growth, Growth, 0), PunchSeconds);
    }

    protected override void OnFrame()
    {
        if (shownChanges != BattlePassActivity.Instance.Changes) RefreshRewardItemState();
    }

    void RefreshRewardItemState()
    {
        var pass = BattlePassActivity.Instance;
        shownChanges = pass.Changes;
        IconBg.PictureName = BattlePassData.GetCustomIcon(pass.monthlyIndex);
        battlePassLevel.Text = $"{Math.Min(pass.m_curentLevel + 1, BattlePassData.LEVEL_MAX)}";
        battlePassProgressSlider.Value = pass.TaskShare;
        battlePassProgressLabel.Text = pass.UITimesProgress;
        BattlePassSystem.ShowTask(taskIcons);
        reward.IsOn = pass.CanReceiveCount > 0;
        completeObj.IsOn = pass.NextLevelData == null && !pass.m_isPayGoldPass;
    }
}
