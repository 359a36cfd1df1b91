namespace Nimbrook;

/// <summary>The small sales, a page for each.</summary>
public sealed class UIPanel_Event : PackPanel
{
    public List<Node> activeBg = [], inActiveBg = [], waits = [];       // filled by the template, in the order of the pages
    public List<Label> waitCounts = [];
    public EventItem_DailyChest eventItem_DailyChest = null!;
    public EventItem_LifeFund eventItem_LifeFund = null!;
    public EventItem_GoldStorage eventItem_GoldStorage = null!;
    public EventItem_Raffle eventItem_Raffle = null!;

    int currentTabIndex;

    protected override bool IsOffered => true;

    EventItem[] Pages => [eventItem_DailyChest, eventItem_LifeFund, eventItem_GoldStorage, eventItem_Raffle];

    /// <summary>Something to take is in front.</summary>
    public override void OnShowBegin()
    {
        int waiting = Array.FindIndex(Pages, static page => page.Waiting > 0);
        ChangeTabBtn(waiting < 0 ? currentTabIndex : waiting);
    }

    public void ShowDailyChest() => ChangeTabBtn(0);
    public void ShowLifeFund() => ChangeTabBtn(1);
    public void ShowGoldStorage() => ChangeTabBtn(2);
    public void ShowRaffle() => ChangeTabBtn(3);

    void ChangeTabBtn(int index)
    {
        currentTabIndex = index;
        for (int i = 0; i < activeBg.Count; i++)
        {
            activeBg[i].IsOn = Pages[i].Node.IsOn = i == index;
            inActiveBg[i].IsOn = i != index;
        }
        Follow();
    }

    protected override void Refresh()
    {
        Pages[currentTabIndex].Refresh();
        for (int i = 0; i < waits.Count; i++)
        {
            waits[i].IsOn = i != currentTabIndex && Pages[i].Waiting > 0;
            waitCounts[i].Text = $"{Pages[i].Waiting}";
        }
    }
}

public abstract class EventItem : Component
{
    /// <summary>Once a second and after each change.</summary>
    public abstract void Refresh();

    /// <summary>What can be taken here for nothing.</summary>
    public virtual int Waiting => 0;
}

/// <summary>A thing that can be drawn.</summary>
public sealed class Event_DailyChest_Card : Component
{
    public UICommonIconItem icon = null!;       // filled by the template
    public Node checkIcon = null!;
    [MayBeEmpty] public Image plate = null!;    // has the colour of the thing's rarity

    string? shown;

    public void SetInfo(string? thing, bool isDrawn)
    {
        Node.IsOn = !string.IsNullOrEmpty(thing);
        checkIcon.IsOn = isDrawn;
        if (!Node.IsOn || shown == thing) return;

        icon.InitIconAsync(shown = thing!, 0);
        UI_MysteryBoxPoolItem.SetColor(plate, (int)(MatchObjectDefinition.GetDefinition(thing)?.Rarity?.Rareness ?? RarityID.Common) - 1);
    }
}

/// <summary>The lottery: what was drawn has a tick.</summary>
public sealed class EventItem_DailyChest : EventItem
{
    public List<Event_DailyChest_Card> cardsList = [];      // filled by the template
    public Label buyCost = null!;
    public Node draw = null!, tomorrow = null!;

    static LotteryDailyPackage Lottery => SaleManager.Instance.dailyLottery;

    public override int Waiting => Lottery.LuckTimes;

    public override void Refresh()
    {
        var rewards = Lottery.GetAllRewards().Elements.FindAll(static reward => reward.Element.PrefabName != "");
        for (int i = 0; i < cardsList.Count; i++) cardsList[i].SetInfo(rewards.ElementAtOrDefault(i)?.Element.PrefabName, rewards.ElementAtOrDefault(i) is { IsUnSelect: false });
        buyCost.Text = $"x{Lottery.LuckTimes}";
        (draw.IsOn, tomorrow.IsOn) = (Lottery.LuckTimes > 0, Lottery.LuckTimes == 0);
    }

    public void ClickRaffleBtn()
    {
        Lottery.ReceiveAll();
        Refresh();
    }
}

/// <summary>Lucky cards, for gems.</summary>
public sealed class EventItem_Raffle : EventItem
{
    public List<Event_DailyChest_Card> cardList = [];       // filled by the template
    public Label raffleOneCost = null!, raffleTenCost = null!;

    public override void Refresh()
    {
        var things = LuckyCard.Things.ToList();
        for (int i = 0; i < cardList.Count; i++) cardList[i].SetInfo(things.ElementAtOrDefault(i), isDrawn: false);
        raffleOneCost.Text = $"{LuckyCard.CARD_PUMP_GEM}";
        raffleTenCost.Text = $"{LuckyCard.CARD_PUMP_GEM_TEN}";
    }

    public void ClickRaffleOneBtn()
    {
        if (SaleManager.Instance.luckyCard.SinglePump() is { } thing) Show([thing]);
    }

    public void ClickRaffleTenBtn()
    {
        if (SaleManager.Instance.luckyCard.TenPump() is { } things) Show(things);
    }

    /// <summary>Each flies from its card into the ship.</summary>
    void Show(List<string> drawn)
    {
        var things = LuckyCard.Things.ToList();
        foreach (string thing in drawn) GoodsShipManager.Instance.ReadyFlyToShip([new(thing, "", true)], cardList[Math.Min(things.IndexOf(thing), cardList.Count - 1)].Node);
        AudioPlayer.PlaySound("SFX_BuyFromShop");
    }
}
