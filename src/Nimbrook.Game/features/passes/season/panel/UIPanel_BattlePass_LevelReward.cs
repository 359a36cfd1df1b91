using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>All badges in a row. The touched one shows the gifts of the golden row, first those that are better with it than with the one before.</summary>
public sealed class UIPanel_BattlePass_LevelReward : PopupUIBase
{
    const int InLine = 4;
    const float HeightOfLine = 176, Gap = 30;

    public Node badges = null!, badge = null!, gifts = null!, others = null!, otherGifts = null!, own = null!, buy = null!;
    public Label badgeLevel = null!, better = null!;
    public UI_BattlePass_BadgeButton badgeButton = null!;   // to copy
    public UI_BattlePass_LevelReward_Item gift = null!;
    public ScrollView list = null!;

    readonly List<UI_BattlePass_BadgeButton> buttons = [];

    static BattlePassActivity Pass => BattlePassActivity.Instance;

    public override void InitPanel()
    {
        InitAsPopup();
        for (int level = 1; level <= BattlePassData.VIP_LEVEL_MAX; level++)
        {
            buttons.Add(badgeButton.Node.Copy(badges).Get<UI_BattlePass_BadgeButton>()!);
            buttons[^1].SetInfo(level, Choose);
        }
    }

    public override void OnRefresh() => Choose(Math.Max(1, Pass.vipLevel));

    void Choose(int level)
    {
        foreach (var button in buttons) button.Refresh(level);
        BattlePassBadge.Show(badge, badgeLevel, level);
        bool isOwn = level == Pass.vipLevel;
        buy.IsOn = isOwn && !Pass.m_isPayGoldPass_Vip;
        own.IsOn = isOwn && !buy.IsOn;
        better.Text = LanguageManager.GetText(level > 1 ? "Season/Better" : "Season/FirstBadge");

        int[] grown = [.. StepsThatGrow(level)];
        Fill(gifts, grown, level);
        Fill(otherGifts, Enumerable.Range(1, BattlePassData.LEVEL_MAX).Except(grown), level);
        others.Position = gifts.Position - new Vector3(0, (grown.Length + InLine - 1) / InLine * HeightOfLine + Gap, 0);
        list.ContentChanged();
        list.ToStart();
    }

    void Fill(Node grid, IEnumerable<int> steps, int badge)
    {
        for (int i = grid.Children.Count - 1; i >= 0; i--) grid.Children[i].DestroyNow();
        foreach (int step in steps) gift.Node.Copy(grid).Get<UI_BattlePass_LevelReward_Item>()!.SpawnItem(step, BattlePassData.GetData(step)!.PayReward(badge, Pass.monthlyIndex));
    }

    /// <summary>From 1. With the first badge it is the first gifts.</summary>
    static IEnumerable<int> StepsThatGrow(int badge) => Enumerable.Range(1, BattlePassData.LEVEL_MAX).Where(step =>
    {
        var data = BattlePassData.GetData(step)!;
        if (badge == 1) return data.PayRewardHasTip(1);

        var (before, now) = (data.PayReward(badge - 1, Pass.monthlyIndex), data.PayReward(badge, Pass.monthlyIndex));
        return (before.PrefabName, before.Num) != (now.PrefabName, now.Num);
    });

    public void Event_LevelRuleClicked() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_BattlePass_LevelRule, UILayer.MostTop, hideOpenUI: false);

    public void Event_ActivateNowClicked()
    {
        ClickCloseBtnEvent();
        BattlePassSystem.uiPanel_BattlePass.Alive()?.ClickActiveGoldPassBtn();
    }
}

/// <summary>One badge in the row. They grow.</summary>
public sealed class UI_BattlePass_BadgeButton : Component
{
    const float Smallest = 0.27f, Growth = 0.005f;

    public Node badge = null!, chosen = null!, locked = null!, look = null!;
    public Label badgeLevel = null!;

    int level;
    Action<int> choose = static _ => { };

    internal void SetInfo(int level, Action<int> choose)
    {
        (this.level, this.choose, Node.IsOn) = (level, choose, true);
        BattlePassBadge.Show(badge, badgeLevel, level);
        float size = Smallest + Growth * level;
        look.Scale = new(size, size, 1);
    }

    internal void Refresh(int chosenLevel) => (chosen.IsOn, locked.IsOn) = (level == chosenLevel, level > BattlePassActivity.Instance.vipLevel);

    public void Tapped() => choose(level);
}
