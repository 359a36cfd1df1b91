using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;

namespace Nimbrook;

/// <summary>The birthday's tasks, and the shop for the star sticks that they bring.</summary>
public sealed class UIPanel_Birthday_Shop : PopupUIBase
{
    public Node ShopContainer = null!, TaskContainer = null!, ShopSelectNowObj = null!, TaskSelectNowObj = null!, shopGrid = null!, taskGrid = null!, stick = null!, shipPlace = null!;
    public Label TimeLeftText = null!, TokenCount = null!;
    public UI_Birthday_Shop_Item shopCloneItem = null!;
    public UI_Birthday_Task_Item taskCloneItem = null!;

    readonly List<UI_Birthday_Shop_Item> birthdayShopItems = [];
    readonly List<UI_Birthday_Task_Item> birthdayTaskItems = [];

    int shownSecond = -1;
    List<CommonTaskData> shownTasks = [];

    public override void InitPanel()
    {
        InitAsPopup(new() { onlyHomeShip = true, closeToCollectToShipImmediately = false, homeShipPos = shipPlace });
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
        foreach (var item in birthdayTaskItems) item.RefreshTaskItem();
    }

    /// <summary>What can be taken comes first, what was taken last. They change at midnight.</summary>
    void MakeTasks()
    {
        shownTasks = Birthday.Tasks;
        foreach (var item in birthdayTaskItems) item.Node.Destroy();
        birthdayTaskItems.Clear();
        foreach (var task in shownTasks.OrderBy(static task => task.SortPriority))
        {
            birthdayTaskItems.Add(taskCloneItem.Node.Copy(taskGrid).Get<UI_Birthday_Task_Item>()!);
            birthdayTaskItems[^1].SetItemInfo(task, this);
        }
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
    internal void PlayReceiveTaskAnim(Node from, int count) => UICollectEffect.StartPlay(Birthday.TokenPrefabName, from, stick, count, () => { if (!IsDestroyed) Refresh(); });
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
        CountLeft.Text = item.isInfinite ? LanguageManager.GetText("UI/Birthday/ShopElf_UnlimitedNum") : CnConst.Common.LimitBuy.Replace("{0}", $"{left}");
        TokenInfo.Text = (isAffordable ? Enough : TooFew).Replace("{0}", $"{Birthday.Tokens}").Replace("{1}", $"{item.itemCost}");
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

/// <summary>A task of the birthday on its note.</summary>
public sealed class UI_Birthday_Task_Item : Component
{
    public Label TaskTitle = null!, TaskReward = null!;
    public UI_CommonSlider TaskProgress = null!;
    public Image GoalIcon = null!;
    public Node GoToBtn = null!, ReceiveBtn = null!, CompletedBtn = null!, shine = null!;

    CommonTaskData task = null!;
    UIPanel_Birthday_Shop panel = null!;

    public void SetItemInfo(CommonTaskData task, UIPanel_Birthday_Shop panel)
    {
        (this.task, this.panel, Node.IsOn) = (task, panel, true);
        TaskTitle.Text = LanguageManager.GetText(task.Desc).Replace("{0}", $"{task.TimesToComplete}");
        TaskReward.Text = $"x{task.RewardScore}";
        GoalIcon.PictureName = task.Icon;
        RefreshTaskItem();
    }

    public void RefreshTaskItem()
    {
        TaskProgress.SetSlider(task.TimesDoneSoFar, task.TimesToComplete);
        GoToBtn.IsOn = task.IsUnComplete;
        ReceiveBtn.IsOn = shine.IsOn = task.IsWaiting;
        CompletedBtn.IsOn = task.IsCompleted;
    }

    public void Event_ReceiveClicked()
    {
        if (!Birthday.TryReceive(task)) return;

        RefreshTaskItem();
        panel.PlayReceiveTaskAnim(ReceiveBtn, task.RewardScore);
    }

    /// <summary>Most are done in the camp, which is behind the panel.</summary>
    public void Event_GoToClicked()
    {
        if (task.TaskType == GameActionTypeID.Billing) PremiumShopSystem.ShowPanel();
        else JumpToHelper.JumpTo(task.JumpPos, task.TargetCategory, task.TargetPrefab);
    }
}

/// <summary>How the birthday goes.</summary>
public sealed class UIPanel_Birthday_ShopRule : PopupUIBase
{
    public override void InitPanel() => InitAsPopup();
}
