using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>A badge, and the paid rewards that it gets, level by level.</summary>
public sealed class UI_BattlePass_LevelReward_ItemGroup : Component
{
    public Node CurrentBg = null!, BuyBtn = null!, badge = null!;
    public Label badgeLevel = null!;
    public WrapList LevelRewardItems = null!;

    public int level { get; private set; }

    public void BuyTapped() => Node.Above<UIPanel_BattlePass_LevelReward>()!.Event_ActivateNowClicked();

    public void SpawnItems(int badgeOfRow)
    {
        var pass = BattlePassActivity.Instance;
        level = badgeOfRow;
        bool isOwn = level == pass.vipLevel;
        CurrentBg.IsOn = isOwn;
        BuyBtn.IsOn = isOwn && !pass.m_isPayGoldPass_Vip;
        BattlePassBadge.Show(badge, badgeLevel, level);
        LevelRewardItems.Count = BattlePassData.LEVEL_MAX;
        LevelRewardItems.Fill = (cell, _, entry) => cell.Get<UI_BattlePass_LevelReward_Item>()!.SpawnItem(entry, isOwn, BattlePassData.GetData(entry + 1)!.PayRewardHasTip(level), BattlePassData.GetData(entry + 1)!.PayReward(level, pass.monthlyIndex));
        LevelRewardItems.Refresh();
    }
}
