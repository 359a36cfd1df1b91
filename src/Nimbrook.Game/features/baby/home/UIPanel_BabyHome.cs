namespace Nimbrook;

/// <summary>The nursery: the baby among its things, what it can be given, and the next task of its book. Next door a guest sees how far the neighbour is, and may play.</summary>
public sealed class UIPanel_BabyHome : UIPanelBase
{
    const float MiddleWithoutDress = 100;

    public BabyHomeKeeper keeper = null!;
    public Node controls = null!, own = null!, care = null!, touchPlace = null!, taskCost = null!, taskPip = null!, dressLock = null!;
    public Image taskIcon = null!;
    public Label title = null!, taskTitle = null!, taskStars = null!, stars = null!, pieces = null!;
    public Slider progress = null!;

    static BabyTask_TaskData? toShow;                   // done just now

    public static void Open() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_BabyHome);

    /// <summary>Whatever becomes of the nursery, the book comes back.</summary>
    public static void ShowChange(BabyTask_TaskData task)
    {
        toShow = task;
        if (!RefreshOpen()) UIManager.Instance.OpenUIPanel(Consts.UIPanel_BabyHome, success: static opened => { if (!opened) UIPanel_BabyTask.Open(); });
    }

    /// <summary>False when it isn't open.</summary>
    internal static bool RefreshOpen()
    {
        if (UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_BabyHome) is not UIPanel_BabyHome { IsDestroyed: false, Node.IsShown: true } open) return false;

        open.Refresh();
        return true;
    }

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Custom, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    public override void OnRefresh() => Refresh();

    public override void OnRemove()
    {
        base.OnRemove();
        BabyHouse.Refresh();
        BabyHouse.GoHome();
    }

    /// <summary>Also when the book or the wardrobe before it has closed.</summary>
    protected override void OnShown() { if (IsInit) Refresh(); }

    internal void Refresh()
    {
        if (keeper.CurrentPlayTask != null) return;

        keeper.babyClothes.ShowLocalClothes();
        own.IsOn = !Game.Visiting;
        if (Game.Visiting)
        {
            care.Position = new(MiddleWithoutDress, care.Position.Y, 0);
            title.Text = FirestoreSocialDataManager.VisitUserData!.gardenName ?? "";
            keeper.ShowStates(static task => task.starCondition <= FirestoreSocialDataManager.VisitUserData!.totalStar);
            return;
        }

        title.Text = LanguageManager.GetText("Nursery/Name");
        keeper.ShowStates(static task => task.IsDone && task != toShow);
        ShowControls();
        ShowDone();
    }

    public override void OnShowEnd() => ShowDone();

    /// <summary>As soon as the room can be seen.</summary>
    void ShowDone()
    {
        if (toShow is not { } done) return;

        controls.IsOn = false;
        if (!keeper.Node.IsShown) return;

        toShow = null;
        controls.IsOn = !keeper.UpadteHomeSparePart(done, touchPlace, OpenBook);
        if (controls.IsOn) OpenBook();
    }

    void ShowControls()
    {
        controls.IsOn = true;
        var tasks = BabyTaskSystem.Instance.GetCurrentShowTaskData();
        taskCost.IsOn = tasks.Count > 0;                // without tasks the book still has its album, and perhaps gifts
        (taskIcon.PictureName, taskTitle.Text) = tasks.Count > 0 ? (tasks[0].spriteName, LanguageManager.GetText(tasks[0].description)) : ("icon_book", LanguageManager.GetText("Nursery/Book"));
        if (tasks.Count > 0) taskStars.Text = $"{tasks[0].starCondition}";
        taskPip.IsOn = tasks.Exists(static task => task.IsCanReceive);
        stars.Text = $"{LevelDataManager.TotalStarsEarned}";
        dressLock.IsOn = LevelDataManager.TotalStarsEarned < BabyTaskSystem.StarsForClothes;
        int uncovered = BabyTaskSystem.GetChapterData(BabyTaskSystem.Instance.CurrentChapterID)?.GetPictureUnlockCount ?? 0;
        progress.Value = (float)uncovered / BabyTask_ChapterData.Pieces;
        pieces.Text = $"{uncovered} / {BabyTask_ChapterData.Pieces}";
    }

    void OpenBook()
    {
        controls.IsOn = true;
        UIPanel_BabyTask.Open();
    }

    public void BookTapped() => UIPanel_BabyTask.Open();
    public void BabyTapped() => keeper.BabyTapped();
    public void FeedTapped() => keeper.BabyRigel.PlayAnimation(Component_RigelBabyAnimator.deleteHeNaiAnimationName);

    public void DressTapped()
    {
        if (!dressLock.IsOn) UIManager.Instance.OpenUIPanel(Consts.UIPanel_ChangeClothes);
        else Toast.ShowTip(LanguageManager.GetText("BabyTask/NeedStar").With(BabyTaskSystem.StarsForClothes), InfoTextColorID.Red, Toast.TextTypeID.Text);
    }
}
