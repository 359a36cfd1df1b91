namespace Nimbrook;

/// <summary>The choice of what comes home from a won level.</summary>
public sealed class UIPanel_BringHomeReward : PopupUIBase
{
    const float Room = 742, WidthOfItem = 151, WidthAmongMany = 138;       // many gifts are smaller, and stand closer
    const float HomeAside = 182, WidthOfOne = 384, WidthOfTwo = 340, HeightOfButton = 92;
    const int FirstIslet = 1;                               // from there the way leads home
    const float FlySeconds = 0.55f, FlyHeight = 190, PunchSeconds = 0.35f;

    public List<UI_BringHomeReward_Item> Vexa_MenuItems = [];   // by their places, from 1
    public UI_BringHomeReward_Item chestItem = null!;       // the chest has gone into its room by itself, when there was a place
    public Grid grid_items = null!;
    public Node Home = null!, NextIslet = null!;            // buttons
    public EnergyPrice nextPrice = null!;
    public Image HomeIcon = null!;
    public Label HomeText = null!;
    public Node Gems = null!;                               // what the player has, when something costs gems
    public Label labelGems = null!;

    bool isLeaving;

    static Level? Level => Game.Instance.CurrentLevel;

    public override void InitPanel()
    {
        base.InitPanel();
        _bgMaskBtn!.On().Tapped = null;                     // a tap beside the gifts is none on the way home
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal);
        ShipSetting = new() { closeToCollectToShipImmediately = false };
    }

    /// <summary>False when there is nothing to choose. After a restart the offers are those that were there before.</summary>
    public bool TriggerBringHomeMenu()
    {
        if (Level is not { Win: { } win, Data: { } data }) return false;
        if (win.Offers.Count == 0)
        {
            win.Offers = TakeHomeDraw.From(data);
            win.Save();
        }
        if (win.Offers.Count == 0) return false;

        if (win.Offers.Exists(static offer => offer is { Slot: TakeHomeDraw.ChestSlot, Free: true })) win.TryTake(TakeHomeDraw.ChestSlot);
        float width = WidthOfItem * win.Offers.Count > Room ? WidthAmongMany : WidthOfItem, scale = MathF.Min(1, Room / (width * win.Offers.Count));
        grid_items.Cell = grid_items.Cell with { X = width };
        foreach (var item in Vexa_MenuItems.Append(chestItem)) item.SetSize(scale);
        chestItem.SetInfo(win.Offers.Find(static offer => offer.Slot == TakeHomeDraw.ChestSlot));
        for (int i = 0; i < Vexa_MenuItems.Count; i++) Vexa_MenuItems[i].SetInfo(win.Offers.Find(offer => offer.Slot == i + 1));
        grid_items.Node.Scale = new(scale, scale, 1);
        var next = data.LevelIndex > FirstIslet ? LevelManager.Instance.NextIslet(data) : null;
        NextIslet.IsOn = next != null;
        if (next != null) nextPrice.Show(LevelManager.Instance.GetEntryCost(next));
        Home.Position = Home.Position with { X = NextIslet.IsOn ? -HomeAside : 0 };
        Home.Get<Image>()!.PictureName = NextIslet.IsOn ? "button_blue" : "button_green";
        Home.Get<Image>()!.Size = new(NextIslet.IsOn ? WidthOfTwo : WidthOfOne, HeightOfButton);
        bool leadsToIslets = data.EverCompleted || !data.LeadsHome;
        HomeIcon.PictureName = leadsToIslets ? "icon_map" : "icon_home";
        HomeText.Text = LanguageManager.GetText(leadsToIslets ? "Menu/Islets" : "Menu/Home");
        isLeaving = false;
        Gems.IsOn = win.Offers.Exists(static offer => !offer.Free);
        ShowGems();
        UIManager.Instance.OpenUIPanel(this);
        grid_items.IsOn = true;
        Lessons.BeginTakeHome(data);
        return true;
    }

    public void HideMenu() => UIManager.Instance.CloseUIPanel(this);

    public void Event_CloseBtnClick() => Close(goesOn: false);

    /// <summary>The gifts go home by themselves.</summary>
    public void Event_NextClick() => Close(goesOn: true);

    /// <summary>What is free comes along without being asked. Only what costs gems is a choice.</summary>
    void Close(bool goesOn)
    {
        if (isLeaving || Level is not { Win: { } win } level) return;

        (level.GoesOn, isLeaving) = (goesOn, true);
        bool isAnyFree = win.Offers.Exists(static offer => offer is { Free: true, Taken: false });
        foreach (var item in Vexa_MenuItems.Append(chestItem)) item.TakeIfFree();
        DelayInvoke.DelayDo(static () => InLevel_UIEventHandler.Instance.DoneWithBringHomeMenuClicked().Forget(), isAnyFree ? FlySeconds + PunchSeconds : 0);
    }

    /// <summary>Escape is like the button.</summary>
    public override void ClickCloseBtnEvent() => Event_CloseBtnClick();

    /// <summary>Shows that a reward is on its way.</summary>
    public void FlyHome(Image icon)
    {
        var flying = icon.Node.Copy(Home.Parent);
        flying.WorldPosition = icon.Node.WorldPosition;
        Vector3 from = flying.Position, to = Home.Position, above = new(0, FlyHeight, 0);
        Tween.Along(flying, [from, from + above, to + above, to], FlySeconds).With(Ease.InOutSine);
        Tween.Scale(flying, new(0.4f, 0.4f, 1), FlySeconds).With(Ease.InQuad).Then(() =>
        {
            flying.Destroy();
            Tween.PunchScale(Home, new(0.08f, 0.08f, 0), PunchSeconds);
        });
    }

    public void UpdateAffordabilityOfAllItems()
    {
        ShowGems();
        foreach (var item in Vexa_MenuItems.Append(chestItem)) item.UpdateAffordability();
    }

    void ShowGems() => labelGems.Text = Currencies.GetCurrencyAmount(CurrencyID.Premium).ToString("n0");
}
