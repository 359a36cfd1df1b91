using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>The season's way: a brook with a free gift and a golden one at each level, and this month's brookling, who sails from level to level.</summary>
public sealed partial class UIPanel_BattlePass : PopupUIBase
{
    public Label seasonLabel = null!, seasonNameLabel = null!, taskLabel = null!, progressLabel = null!, levelCost = null!, goldPassLabel = null!, badgeLevel = null!;
    public Label speedLabel = null!, energyLabel = null!, capacityLabel = null!;
    public TimeLeft timeLeft = null!;
    public Slider progressSlider = null!;
    public Node SkipBtn = null!, taskIcons = null!, goldPassWords = null!, buffs = null!, badge = null!, shipPlace = null!;
    public Component_Vexa_DrawnObjectIcon elfRigel = null!;
    public UI_BattlePassDLC DLC = null!;

    int shownChanges;

    static BattlePassActivity Pass => BattlePassActivity.Instance;

    public override void InitPanel()
    {
        InitAsPopup(UIPriority.Unique);
        ShipSetting = new() { homeShipPos = shipPlace };
        elfRigel.Node.On().Tapped = _ => Event_ElfRigelClicked();
        steps.Count = BattlePassData.LEVEL_MAX;
        steps.Fill = (card, _, entry) => card.Get<UI_BattlePassItem>()!.Show(entry + 1, shownLevel);
    }

    public override void OnRefresh()
    {
        TakeHarbour();
        Refresh();
    }

    /// <summary>Whatever changes the pass while one looks: a purchase, a level, the end of the season.</summary>
    protected override void OnFrame()
    {
        if (!IsInit) return;

        ShowTags();
        SailWhenFree();
        if (shownChanges != Pass.Changes && !IsSailing) Refresh();
    }

    void Refresh()
    {
        shownChanges = Pass.Changes;
        if (shownLevel > Pass.m_curentLevel) TakeHarbour();     // another season has begun
        steps.Refresh();
        DLC.SetInfo();
        ShowSeason();
        ShowTask();
        ShowGoldPass();
    }

    void ShowSeason()
    {
        seasonLabel.Text = LanguageManager.GetText("OtherSystem/BattlePass/Season").With(Pass.monthlyIndex);
        seasonNameLabel.Text = LanguageManager.GetText("OtherSystem/BattlePass/Season/Name").With(Pass.GetRewardPayGoodDragon()?.Name ?? "");
        timeLeft.Ends = CompetitionSeason.Instance.Ends;
        elfRigel.Show(BattlePassData.GetCustomRigel(Pass.monthlyIndex));
        boatPassenger.Show(BattlePassData.GetCustomReward(Pass.monthlyIndex, "BattlePass_Elf_1"));
    }

    void ShowTask()
    {
        var next = Pass.NextLevelData;
        taskLabel.Text = next == null ? Pass.TaskText : LanguageManager.GetText("Season/ForLevel").With(next.level, Pass.TaskText);
        progressSlider.Value = Pass.TaskShare;
        progressLabel.Text = Pass.UITimesProgress;
        BattlePassSystem.ShowTask(taskIcons);
        SkipBtn.IsOn = next != null && CompetitionSeason.Instance.IsRunning;
        levelCost.Text = $"{BattlePassActivity.LevelCost}";
    }

    void ShowGoldPass()
    {
        goldPassWords.IsOn = !Pass.m_isPayGoldPass;
        buffs.IsOn = Pass.m_isPayGoldPass;
        goldPassLabel.Text = LanguageManager.GetText(Pass.m_isPayGoldPass_Vip ? "UI/Btn/Active" : Pass.m_isPayGoldPass ? "Season/Vip" : "Season/Gold");
        BattlePassBadge.Show(badge, badgeLevel, Pass.vipLevel);
        var info = Pass.GetCurrentBuffInfo();
        Show(speedLabel, info.speedBuff);
        Show(energyLabel, info.energyBuff);
        Show(capacityLabel, info.capacityBuff);

        static void Show(Label label, int percent) => label.Text = percent > 0 ? LanguageManager.Percent($"+{percent}%") : LanguageManager.GetText("OtherSystem/BattlePass/Inactive");
    }
}
