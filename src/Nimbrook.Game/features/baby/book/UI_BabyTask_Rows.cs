/*
 * Fills the rows of the nursery book: an open task, a finished picture with its gifts, a gift mark
 * above the bar, and an offer of coins for a film. A row's Set method stores the data together
 * with the panel or a callback, and later taps use what was stored, so it has to run before the
 * row can be tapped. Tasks and pictures go back to the panel when tapped, while gifts are taken
 * through BabyTaskSystem and a watched film is paid out through Trade.
 */
namespace Nimbrook;

/// <summary>A task in the nursery book.</summary>
public sealed class UI_BabyTask_Task : Component
{
    public Image icon = null!, checkIcon = null!, collectBtn = null!;
    public Label descTitleLabel = null!, LockTipLabel = null!;

    UIPanel_BabyTask panel = null!;

    internal BabyTask_TaskData Task { get; private set; } = null!;

    internal void SetTaskInfo(BabyTask_TaskData task, UIPanel_BabyTask panel)
    {
        (Task, this.panel, Node.IsOn) = (task, panel, true);
        (icon.PictureName, descTitleLabel.Text, LockTipLabel.Text) = (task.spriteName, LanguageManager.GetText(task.description), $"{task.starCondition}");
        // The colour is only a hint: CompleteTapped hands the task to the panel in either case.
        collectBtn.PictureName = task.IsCanReceive ? "button_green" : "button_gray";
    }

    internal void ShowCheck(float seconds)
    {
        collectBtn.Node.IsOn = false;
        checkIcon.Node.IsOn = true;
        // The row can be destroyed while the tween still runs, so each step checks before it
        // touches the image.
        Tween.Value(0, 1, seconds, share => { if (!IsDestroyed) checkIcon.Amount = share; });
    }

    public void CompleteTapped() => panel.Complete(Task);
}

/// <summary>A picture that is whole. It may still have gifts.</summary>
public sealed class UI_BabyTask_Chapter : Component
{
    public Image chapterPicture = null!;
    public Label descLabel = null!;
    public Node giftGO = null!;

    BabyTask_ChapterData chapter = null!;
    UIPanel_BabyTask panel = null!;

    internal void SetChapterInfo(BabyTask_ChapterData chapter, UIPanel_BabyTask panel)
    {
        (this.chapter, this.panel, Node.IsOn) = (chapter, panel, true);
        (chapterPicture.PictureName, descLabel.Text) = (chapter.spriteName, LanguageManager.GetText(chapter.describleKey));
        // The keys of rewardDict are numbers of pieces, and one that can be collected is enough to
        // show the gift.
        giftGO.IsOn = chapter.rewardDict.Keys.Any(chapter.CanCollect);
    }

    public void ClickMainBtn() => panel.Look(chapter);

    public void ClickGiftBtn()
    {
        BabyTaskSystem.TakeGifts(chapter);
        // Taking gifts changes what CanCollect says, so the sign is worked out again before the
        // panel shows them.
        giftGO.IsOn = chapter.rewardDict.Keys.Any(chapter.CanCollect);
        panel.ShowGifts();
    }
}

/// <summary>The gift for so many pieces, above the bar. It beats when it can be taken.</summary>
public sealed class UI_BabyTask_Reward : Component
{
    public Label need = null!;
    public Node ready = null!;

    Action? btnCB;

    internal void SetBtnInfo(BabyTask_ChapterData chapter, int pieces, Action<BabyTask_ChapterData, int> tapped)
    {
        need.Text = $"{pieces}";
        btnCB = () => tapped(chapter, pieces);
        ready.IsOn = chapter.CanCollect(pieces);
        // ready has to be set before this loop, which reads it back. The array counts from 0, so
        // the gift for 3 pieces is at index 2, and 0 there means not yet taken. ContainsKey comes
        // first, so a number without a gift never reaches the array.
        foreach (var part in Node.Children) part.IsOn = chapter.rewardDict.ContainsKey(pieces) && chapter.isCollectArray[pieces - 1] == 0 && (part != ready || ready.IsOn);
        Node.IsOn = true;                               // also those without a gift keep their place on the bar
    }

    public void Tapped() => btnCB?.Invoke();
}

/// <summary>A gift for a film, in the nursery book.</summary>
public sealed class UI_BabyTask_Film : UI_FilmOffer
{
    const string Gift = "Magic_Coin_3_Root";

    public static bool CanWatch => AdManager.CanShowAD() && AdManager.JustifyCanWatchADNow(Consts.AD_BabyTask, UIPanel_BabyTask.AD_CountDown);

    protected override bool IsOver => false;
    protected override bool Rests => !AdManager.JustifyCanWatchADNow(Consts.AD_BabyTask, UIPanel_BabyTask.AD_CountDown);
    /// <summary>
    /// What is left is the countdown less the time since the last film: with 300 to wait and 100
    /// gone by, 200 are shown.
    /// </summary>
    protected override string RestsFor => AdManager.TryGetLastWatchADDatetime(Consts.AD_BabyTask, out var last) ? UIGlobal.GetFormatTime(UIPanel_BabyTask.AD_CountDown - (TimeC.Server.Now() - last)) : "";

    public void PlayAD() => AdManager.PlayAd_WithInterval(AdManager.ADTag.BabyTask, Consts.AD_BabyTask, UIPanel_BabyTask.AD_CountDown, () =>
    {
        Trade.Claim([new(Gift, 1)], RewardFromType.Default, static () => { });
        // The book may have been closed during the film. The gift is claimed before this check, so
        // it doesn't depend on the row.
        if (!IsDestroyed) Refresh();
    });
}
