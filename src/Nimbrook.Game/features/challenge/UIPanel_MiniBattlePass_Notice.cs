namespace Nimbrook;

/// <summary>Tells what the merge challenge is about: before the player begins it for the first time, and each time before the next half.</summary>
public sealed class UIPanel_MiniBattlePass_Notice : PopupUIBase
{
    public Node OpenBtn = null!, LockBtn = null!, TimeObj = null!, elfPower = null!, pictures = null!, daysOver = null!;
    public Node[] before = [];                              // three of what such a thing is made of
    public Slider PowerProgress = null!;
    public Label PowerProgressLabel = null!, DiscTitle = null!, DiscBody = null!, TimeLeft = null!;

    int shownSecond = -1;

    static MiniBattlePassSystem Pass => MiniBattlePassSystem.Instance;

    public override void InitPanel() => InitAsPopup(UIPriority.Unique);

    public override void OnRefresh()
    {
        Refresh();
        Pass.TellEvent("show_start");
    }

    /// <summary>The half may begin, and the camp may glow more, while one looks.</summary>
    protected override void OnFrame()
    {
        if (!IsInit || shownSecond == (int)Time.RealNow) return;

        shownSecond = (int)Time.RealNow;
        Refresh();
    }

    void Refresh()
    {
        bool isNotice = MiniBattlePassSystem.VerifyForecast, canBegin = MiniBattlePassSystem.SystemOpenByPower;
        string title = Pass.MiniBattlePassDataGroup!.Key_Title;
        DiscTitle.Text = LanguageManager.GetText(title);
        DiscBody.Text = LanguageManager.GetText(canBegin ? title + "/Tip" : "UI/MergeChallenge/NoticeTips2").With(MiniBattlePassSystem.SystemOpenPowerOut);
        Pass.ShowKind(pictures);
        foreach (var one in before) Pass.ShowKind(one);
        int needed = MiniBattlePassSystem.SystemOpenPowerOut, power = DrawnObject.TotalDragonPower;
        PowerProgress.Value = (float)power / Math.Max(1, needed);
        PowerProgressLabel.Text = power > needed ? $"{needed}+/{needed}" : $"{power}/{needed}";
        elfPower.IsOn = !canBegin;
        TimeObj.IsOn = isNotice;
        TimeLeft.Text = LanguageManager.GetText("Challenge/BeginsIn").With(Pass.TimeLeftString);
        daysOver.IsOn = isNotice && MiniBattlePassSystem.HasPlayed;
        (OpenBtn.IsOn, LockBtn.IsOn) = (!isNotice && canBegin, !isNotice && !canBegin);
    }

    public void Event_OpenClicked()
    {
        if (!Pass.Begin()) return;

        Pass.TellEvent("click_start");
        Pass.OpenMainPanel(auto: true, ShowUIType.ReplaceFirst);
    }
}
