using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;

namespace Nimbrook;

/// <summary>The birthday's tasks, and the shop for the star sticks that they bring.</summary>
public sealed class UIPanel_Birthday_Shop : PopupUIBase
{
    const float SecondsBetweenCandles = 0.16f;

    public Node ShopContainer = null!, TaskContainer = null!, ShopSelectNowObj = null!, TaskSelectNowObj = null!, shopGrid = null!, stick = null!, shipPlace = null!, confetti = null!;
    public Label TimeLeftText = null!, TokenCount = null!, wish = null!;
    public UI_Birthday_Shop_Item shopCloneItem = null!;
    public UI_Birthday_Task_Item chosen = null!;        // explains the candle that was touched
    public List<UI_Birthday_Candle> candles = [];

    readonly List<UI_Birthday_Shop_Item> birthdayShopItems = [];

    int shownSecond = -1;
    List<CommonTaskData> shownTasks = [];

    public override void InitPanel()
    {
        InitAsPopup(new() { closeToCollectToShipImmediately = false, homeShipPos = shipPlace });
        foreach (var item in Birthday.ShopItems.OrderBy(static item => item.buyTimesLeft < 1))       // what is gone comes last
        {
            birthdayShopItems.Add(shopCloneItem.Node.Copy(shopGrid).Get<UI_Birthday_Shop_Item>()!);
            birthdayShopItems[^1].SetItemInfo(item, this);
        }
        Event_TaskTagClick();
    }

    public override void OnShowBegin()
    {
        Refresh();
        Birthday.Track("show_token,1");
    }

    internal void Refresh()
    {
        if (shownTasks != Birthday.Tasks) MakeTasks();
        TokenCount.Text = $"{Birthday.Tokens}";
        foreach (var item in birthdayShopItems) item.RefreshShopItem();
        foreach (var candle in candles) candle.Refresh(chosen.Task);
        chosen.Node.IsOn = shownTasks.Count > 0;            // there are none after its last day
        if (chosen.Node.IsOn) chosen.RefreshTaskItem();
    }

    /// <summary>They change at midnight. First explained is what can be taken, or else what is still to do.</summary>
    void MakeTasks()
    {
        shownTasks = Birthday.Tasks;
        bool isOut = shownTasks.TrueForAll(static task => task.IsCompleted);        // the dragons have blown before
        confetti.IsOn = false;
        wish.Text = LanguageManager.GetText(isOut ? "Birthday/Blown" : "Birthday/Cake");
        for (int i = 0; i < candles.Count; i++) candles[i].SetInfo(shownTasks.ElementAtOrDefault(i), isOut, Choose);
        if (shownTasks.MinBy(static task => task.SortPriority) is { } first) chosen.SetItemInfo(first, this);
    }

    void Choose(CommonTaskData task)
    {
        chosen.SetItemInfo(task, this);
        foreach (var candle in candles) candle.Refresh(task);
    }

    protected override void OnFrame()
    {
        if (shownSecond == (int)Time.RealNow) return;

        shownSecond = (int)Time.RealNow;
        TimeLeftText.Text = UIGlobal.GetFormatTime(Birthday.EndTime - TimeC.Cn.Now);
        if (shownTasks != Birthday.Tasks) Refresh();
        if (!Birthday.IsOpen && isShowUI) ClickCloseBtnEvent();
    }

    public void Event_TaskTagClick() => Turn(toShop: false);
    public void Event_ShopTagClick() => Turn(toShop: true);

    void Turn(bool toShop)
    {
        ShopContainer.IsOn = ShopSelectNowObj.IsOn = toShop;
        TaskContainer.IsOn = TaskSelectNowObj.IsOn = !toShop;
    }

    public void Event_RuleClick() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Birthday_ShopRule, UILayer.PopupFront, hideOpenUI: false);

    /// <summary>They are his already; the number follows when they land.</summary>
    internal void PlayReceiveTaskAnim(Node from, int count) => UICollectEffect.StartPlay(Birthday.TokenPrefabName, from, stick, count, () =>
    {
        if (IsDestroyed) return;

        Refresh();
        if (shownTasks.TrueForAll(static task => task.IsCompleted)) BlowOut();
    });

    /// <summary>The whole cake has burned: the dragons blow, one candle after the other.</summary>
    void BlowOut()
    {
        for (int i = 0; i < candles.Count; i++) DelayInvoke.DelayDo(candles[i].BlowOut, i * SecondsBetweenCandles);
        wish.Text = LanguageManager.GetText("Birthday/Blown");
        confetti.IsOn = true;
        AudioPlayer.PlaySound("SFX_ShortCelebration");
    }
}

/// <summary>What the birthday's shop sells: one thing.</summary>
public sealed class UI_Birthday_Shop_Item : Component
{
    const string Enough = "[0FEB06]{0}[-][FCE03B] / [-][FFFFFF]{1}[-]", TooFew = "[FF4236]{0}[-][FCE03B] / [-][FFFFFF]{1}[-]";

    public UICommonIconItem IconItem = null!;
    public Label TokenInfo = null!, CountLeft = null!;
    public Node BuyBtn = null!, SoldOutBtn = null!, CantBuyBtn = null!;

    AnniversaryShopItem item = null!;
    UIPanel_Birthday_Shop panel = null!;

    public void SetItemInfo(AnniversaryShopItem item, UIPanel_Birthday_Shop panel)
    {
        (this.item, this.panel, Node.IsOn) = (item, panel, true);
        IconItem.InitIconAsync(item.prefabName, 0);
        RefreshShopItem();
    }

    public void RefreshShopItem()
    {
        int left = item.buyTimesLeft;
        bool isAffordable = Birthday.Tokens >= item.itemCost;
        CountLeft.Text = item.isInfinite ? LanguageManager.GetText("UI/Birthday/ShopElf_UnlimitedNum") : CnConst.Common.LimitBuy.With(left);
        TokenInfo.Text = (isAffordable ? Enough : TooFew).With(Birthday.Tokens, item.itemCost);
        BuyBtn.IsOn = left > 0 && isAffordable;
        CantBuyBtn.IsOn = left > 0 && !isAffordable;
        SoldOutBtn.IsOn = left < 1;
    }

    public void Event_OnBuyItem()
    {
        if (!Birthday.TryBuy(item)) return;

        GoodsShipManager.Instance.ReadyFlyToShip([new(item.prefabName, "", false)], IconItem.Node);
        panel.Refresh();
    }

    public void Event_CantBuyBtnClick() => UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/Birthday/ShopElf_CoinsTip"), UILayer.PopupFront);
}

/// <summary>A task of the birthday on the cake. It burns when the task is done.</summary>
public sealed class UI_Birthday_Candle : Component
{
    public Node dark = null!, lit = null!, shine = null!, ready = null!, smoke = null!;
    public Image GoalIcon = null!, plate = null!;

    CommonTaskData task = null!;
    Action<CommonTaskData> choose = static _ => { };
    bool isOut;                                         // it has burned

    /// <summary>A day may have fewer tasks than the cake has room for.</summary>
    internal void SetInfo(CommonTaskData? task, bool isOut, Action<CommonTaskData> choose)
    {
        Node.IsOn = task != null;
        if (task == null) return;

        (this.task, this.isOut, this.choose, GoalIcon.PictureName, smoke.IsOn) = (task, isOut, choose, task.Icon, false);
    }

    internal void Refresh(CommonTaskData chosen)
    {
        if (!Node.IsOn) return;

        (dark.IsOn, lit.IsOn) = (task.IsUnComplete || isOut, !task.IsUnComplete && !isOut);
        shine.IsOn = ready.IsOn = task.IsWaiting;
        plate.PictureName = task == chosen ? "round_yellow" : "round_wood";
    }

    internal void BlowOut()
    {
        if (IsDestroyed || !Node.IsOn) return;

        (dark.IsOn, lit.IsOn, smoke.IsOn, isOut) = (true, false, true, true);
    }

    public void Event_ChosenClicked() => choose(task);
}

/// <summary>The chosen task of the birthday.</summary>
public sealed class UI_Birthday_Task_Item : Component
{
    public Label TaskTitle = null!, TaskReward = null!;
    public UI_CommonSlider TaskProgress = null!;
    public Image GoalIcon = null!;
    public Node GoToBtn = null!, ReceiveBtn = null!, CompletedBtn = null!, shine = null!;

    UIPanel_Birthday_Shop panel = null!;

    internal CommonTaskData Task { get; private set; } = null!;

    public void SetItemInfo(CommonTaskData task, UIPanel_Birthday_Shop panel)
    {
        (Task, this.panel) = (task, panel);
        TaskTitle.Text = LanguageManager.GetText(task.Desc).With(task.TimesToComplete);
        TaskReward.Text = $"x{task.RewardScore}";
        GoalIcon.PictureName = task.Icon;
        RefreshTaskItem();
    }

    public void RefreshTaskItem()
    {
        TaskProgress.SetSlider(Task.TimesDoneSoFar, Task.TimesToComplete);
        GoToBtn.IsOn = Task.IsUnComplete;
        ReceiveBtn.IsOn = shine.IsOn = Task.IsWaiting;
        CompletedBtn.IsOn = Task.IsCompleted;
    }

    public void Event_ReceiveClicked()
    {
        if (!Birthday.TryReceive(Task)) return;

        panel.Refresh();
        panel.PlayReceiveTaskAnim(CompletedBtn, Task.RewardScore);
    }

    /// <summary>Most are done in the camp, which is behind the panel.</summary>
    public void Event_GoToClicked()
    {
        if (Task.TaskType == GameActionTypeID.Billing) PremiumShopSystem.ShowPanel();
        else Task.ShowWay();
    }
}

/// <summary>How the birthday goes.</summary>
public sealed class UIPanel_Birthday_ShopRule : PopupUIBase
{
    public override void InitPanel() => InitAsPopup();
}
