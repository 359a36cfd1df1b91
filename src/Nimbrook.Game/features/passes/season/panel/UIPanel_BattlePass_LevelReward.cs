using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>What each badge gets in the golden row: a line for each of them, the player's own in colour.</summary>
public sealed class UIPanel_BattlePass_LevelReward : PopupUIBase
{
    public WrapList rows = null!;

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
        rows.Count = BattlePassData.VIP_LEVEL_MAX;
        rows.Fill = static (row, _, entry) => row.Get<UI_BattlePass_LevelReward_ItemGroup>()!.SpawnItems(entry + 1);
        IsInit = true;
    }

    public override void OnRefresh()
    {
        rows.Refresh();
        rows.GoTo(BattlePassActivity.Instance.vipLevel - 1);
    }

    public void Event_LevelRuleClicked() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_BattlePass_LevelRule, UILayer.MostTop, hideOpenUI: false);

    public void Event_ActivateNowClicked()
    {
        ClickCloseBtnEvent();
        BattlePassSystem.uiPanel_BattlePass.Alive()?.ClickActiveGoldPassBtn();
    }
}
