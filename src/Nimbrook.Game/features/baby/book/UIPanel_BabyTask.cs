namespace Nimbrook;

/// <summary>The nursery book: on the left the picture of the chapter under its covers, on the right what there is to do, and the pictures that are whole.</summary>
public sealed partial class UIPanel_BabyTask : PopupUIBase
{
    public static readonly TimeSpan AD_CountDown = TimeSpan.FromMinutes(1);

    const float SecondsBeforeTrail = 0.3f, SecondsOfFlight = 0.55f, SecondsOfLight = 0.7f, SecondsOfFlap = 0.16f;

    public enum TabType { Task, Chapter }

    public Image chapterSprite = null!, showPicture = null!;
    public Node[] pictureFragmentArray = [];
    public Label titleLabel = null!, scoreLabel = null!, showDesc = null!;
    public Slider scoreSlider = null!;
    public UI_BabyTask_Reward rewardCell = null!;
    public Node rewards = null!, showPictureContainer = null!, trailParticle = null!, explosionParticle = null!, startTran = null!;
    public Node tipContainer = null!, tipGrid = null!;
    public Node[] tipArray = [];                        // gems, coins, stone
    public Label[] tipLabelArray = [];
    public Image task1Btn = null!, task2Btn = null!;

    readonly List<UI_BabyTask_Reward> rewardsBtnArray = [];
    TabType currentTabType = TabType.Task;
    int tipShowRewardIndex;
    Action? pictureClosed;

    static BabyTaskSystem Book => BabyTaskSystem.Instance;
    static BabyTask_ChapterData Current => BabyTaskSystem.GetChapterData(Book.CurrentChapterID)!;

    public static void Open() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_BabyTask, UILayer.Popup, hideOpenUI: false);

    public override void InitPanel()
    {
        InitAsPopup();
        for (int need = 1; need <= BabyTask_ChapterData.Pieces; need++) rewardsBtnArray.Add(rewardCell.Node.Copy(rewards).Get<UI_BabyTask_Reward>()!);
    }

    public override void OnShowBegin() => RefreshAllPanel();
    public override void OnShowEnd() => CheckCurrentList();
    public override void OnHideBegin() => StopRoutines();
    public override void OnRemove() => UIPanel_BabyHome.RefreshOpen();

    void RefreshAllPanel()
    {
        Book.RefreshCurrentChapterID();
        SetChapterInfo(Current);
        SwitchTab(currentTabType);
    }

    void SetChapterInfo(BabyTask_ChapterData chapter)
    {
        chapterSprite.PictureName = chapter.spriteName;
        for (int i = 0; i < pictureFragmentArray.Length; i++) pictureFragmentArray[i].IsOn = chapter.PictureUnlockArray[i] == 0;
        titleLabel.Text = LanguageManager.GetText("BabyTask/ChapterTitle").With(chapter.ChapterID);
        SetRewardInfo(chapter);
    }

    void SetRewardInfo(BabyTask_ChapterData chapter)
    {
        int uncovered = chapter.GetPictureUnlockCount;
        scoreLabel.Text = $"{uncovered} / {BabyTask_ChapterData.Pieces}";
        scoreSlider.Value = (float)uncovered / BabyTask_ChapterData.Pieces;
        for (int need = 1; need <= rewardsBtnArray.Count; need++) rewardsBtnArray[need - 1].SetBtnInfo(chapter, need, TierTapped);
    }

    void TierTapped(BabyTask_ChapterData chapter, int need)
    {
        if (!chapter.CanCollect(need)) ShowRewardTip(chapter, need);
        else if (BabyTaskSystem.TryTakeGift(chapter, need)) SetRewardInfo(chapter);
    }

    /// <summary>What it takes a few pieces more to get. Once more, and it goes.</summary>
    void ShowRewardTip(BabyTask_ChapterData chapter, int need)
    {
        tipContainer.IsOn = !tipContainer.IsOn || need != tipShowRewardIndex;
        tipShowRewardIndex = need;
        tipContainer.Position = tipContainer.Position with { X = rewards.Position.X + rewardsBtnArray[need - 1].Node.Position.X };
        foreach (var tip in tipArray) tip.IsOn = false;
        foreach (var (type, amount) in chapter.rewardDict[need]) (tipArray[(int)type].IsOn, tipLabelArray[(int)type].Text) = (true, $"{amount}");
    }

    public void TasksTapped() => SwitchTab(TabType.Task);
    public void ChaptersTapped() => SwitchTab(TabType.Chapter);

    void SwitchTab(TabType tab)
    {
        currentTabType = tab;
        (task1Btn.PictureName, task2Btn.PictureName) = tab == TabType.Task ? ("button_yellow", "button_wood") : ("button_wood", "button_yellow");
        ShowRows();
    }

    /// <summary>What was done in the nursery uncovers its piece, one after the other.</summary>
    void CheckCurrentList()
    {
        if (Book.GetCurrentShowTaskData().Find(static task => task.IsPlayOver) is not { } done) return;

        var chapter = BabyTaskSystem.GetChapterData(done.ChapterID)!;
        int piece = Book.Collect(done);
        if (piece >= 0) Run(FinishTaskTween(done, chapter, piece));
    }

    IEnumerator<Wait> FinishTaskTween(BabyTask_TaskData done, BabyTask_ChapterData chapter, int piece)
    {
        if (currentTabType != TabType.Task) SwitchTab(TabType.Task);
        yield return Wait.For(HideBabyTaskItem(done));
        yield return Wait.Seconds(SecondsBeforeTrail);

        var cover = pictureFragmentArray[piece];
        AudioPlayer.PlaySound("SFX_BabyTaskCircle");
        trailParticle.WorldPosition = startTran.WorldPosition;
        trailParticle.IsOn = true;
        Tween.Move(trailParticle, cover.WorldPosition, SecondsOfFlight, world: true).With(Ease.InOutQuad);
        yield return Wait.Seconds(SecondsOfFlight);

        trailParticle.IsOn = false;
        explosionParticle.WorldPosition = cover.WorldPosition;
        explosionParticle.IsOn = true;
        yield return Wait.For(TurnOver(cover));

        SetChapterInfo(chapter);
        yield return Wait.Seconds(SecondsOfLight);

        explosionParticle.IsOn = false;
        if (chapter.IsFinishedPicture)
            ShowPictureContainer(chapter, () =>
            {
                BabyTaskSystem.TakeGifts(chapter);      // the next picture hides them
                RefreshAllPanel();
            });
        else
        {
            ShowRows();
            CheckCurrentList();
        }
    }

    /// <summary>The cover flaps to its empty side, and that gives way to the picture.</summary>
    static IEnumerator<Wait> TurnOver(Node cover)
    {
        var (paper, mark) = (cover.Get<Widget>()!, cover.Child("Mark")!);
        float alpha = paper.Alpha;
        AudioPlayer.PlaySound("SFX_OpenTomeTip");
        Tween.Scale(cover, new(0, 1.1f, 1), SecondsOfFlap).With(Ease.InQuad);
        yield return Wait.Seconds(SecondsOfFlap);

        mark.IsOn = false;
        Tween.Scale(cover, Vector3.One, SecondsOfFlap).With(Ease.OutQuad);
        Tween.Fade(paper, 0, 2 * SecondsOfFlap);
        yield return Wait.Seconds(2 * SecondsOfFlap);

        (cover.IsOn, mark.IsOn, paper.Alpha) = (false, true, alpha);
    }

    void ShowPictureContainer(BabyTask_ChapterData chapter, Action? closed)
    {
        (showPicture.PictureName, showDesc.Text, pictureClosed) = (chapter.spriteName, LanguageManager.GetText(chapter.describleKey), closed);
        showPictureContainer.IsOn = true;
        AudioPlayer.PlaySound("SFX_QuestComplete");
    }

    public void PictureTapped()
    {
        showPictureContainer.IsOn = false;
        pictureClosed?.Invoke();
    }
}
