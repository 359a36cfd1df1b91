using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>The badge has a new level: the old one gives way to it.</summary>
public sealed class UIPanel_BattlePass_LevelUpgrade : PopupUIBase
{
    const float SecondsUntilNew = 1, SecondsUntilEnd = 2.3f;

    public Node oldBadge = null!, newBadge = null!, nextLevelIconRoot = null!, currentLevelIconRoot = null!;
    public Label oldLevel = null!, newLevel = null!;

    double readyAt;

    public override void InitPanel() => InitAsPopup();

    public override void OnRefresh()
    {
        int level = BattlePassActivity.Instance.vipLevel;
        BattlePassBadge.Show(oldBadge, oldLevel, Math.Max(1, level - 1));
        BattlePassBadge.Show(newBadge, newLevel, level);
        (currentLevelIconRoot.IsOn, nextLevelIconRoot.IsOn) = (true, false);
        readyAt = Time.RealNow + SecondsUntilEnd;
    }

    public override void OnShowBegin()
    {
        AudioPlayer.PlaySound("BattlePassUpgrade_01");
        DelayInvoke.DelayDo(() =>
        {
            if (!this) return;

            (currentLevelIconRoot.IsOn, nextLevelIconRoot.IsOn) = (false, true);
            AudioPlayer.PlaySound("BattlePassUpgrade_02");
        }, SecondsUntilNew);
    }

    public override void TapBeside()
    {
        if (Time.RealNow > readyAt) ClickCloseBtnEvent();
    }

    public override void OnHideEnd() => BattlePassSystem.ShowNewLevels();
}
