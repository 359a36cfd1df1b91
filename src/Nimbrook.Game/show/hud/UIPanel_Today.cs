namespace Nimbrook;

/// <summary>The board at the brook: all that has a clock. Today's gifts hang on it, with what there is to do today; behind its tabs are this week and the events.</summary>
public sealed class UIPanel_Today : PopupUIBase
{
    public const string Address = "UIPanel_Today";

    public Node UiGrid = null!, shipPlace = null!;
    public UI_ShelfCard cloneGift = null!, firstGift = null!;      // the first one is large
    public List<UI_BoardTab> tabs = [];
    public List<Node> pages = [];                       // one for each tab
    public Node takeAll = null!, speech = null!, clock = null!;
    public Label TimeToUpdate = null!, says = null!, title = null!;

    /// <summary>The picture of what is taken now.</summary>
    internal UICommonIconItem? GivesFrom;

    readonly List<BoardNotes> others = [];              // of features
    readonly List<Node> papers = [];                    // theirs and those of the gifts
    readonly List<UI_ShelfCard> gifts = [];
    bool isFilled;
    List<HudButton> today = [];
    HudButton? large;
    int shownSecond = -1;
    float? besideGift, sizeBesideNotes;                 // place of the notes, and size of the large gift, while there are both
    Vector3? besideNotes, belowAll;                     // places of the large gift and of the button that takes all
    bool isAlone;                                       // the large gift

    const int PerLine = 3, MostLarge = 6, PerLineWhenFull = 4;      // notes
    const int Four = 4, PerLineOfFour = 2;
    const float BelowClock = -38;                       // where the large gift hangs alone

    static readonly Shelf[] shelves = [Shelf.Today, Shelf.Week, Shelf.Events];

    /// <summary>A board with one gift on it needs no look. Anything else does not stand in for it.</summary>
    public static void Show()
    {
        if (OnlyThing is { Tapped: not null } only) only.Press();
        else UIManager.Instance.OpenUIPanel(Address);
    }

    static HudButton? OnlyThing => !HasNotes && shelves.SelectMany(UIPanel_MainPanel.On).Take(2).ToList() is [{ HasGift: true } one] ? one : null;

    /// <summary>Newcomers have nothing with a clock yet.</summary>
    public static bool HasSomething => Array.Exists(shelves, HasPage);

    static bool HasPage(Shelf shelf) => shelf == Shelf.Today && HasNotes || UIPanel_MainPanel.On(shelf).Any();

    static bool HasNotes => UIPanel_MainPanel.On(Shelf.Board).Any();

    /// <summary>So much can be taken on that page.</summary>
    public static int WaitingOn(Shelf shelf) => shelf == Shelf.Today ? UIPanel_MainPanel.GiftsOn(Shelf.Today, Shelf.Board) : UIPanel_MainPanel.GiftsOn(shelf);

    public override bool IsShelf => true;

    public override void InitPanel()
    {
        InitAsPopup(UIPriority.Unique);
        ShipSetting = new() { homeShipPos = shipPlace, closeToCollectToShipImmediately = false };
        Node.AllBelow(others, hidden: true);
    }

    public override void OnRefresh()
    {
        isFilled = false;
        Turn(shelves.FirstOrDefault(static shelf => WaitingOn(shelf) > 0, shelves.FirstOrDefault(HasPage, Shelf.Today)));
    }

    internal void Turn(Shelf to)
    {
        clock.IsOn = to == Shelf.Today;
        title.Text = LanguageManager.GetText(to == Shelf.Today ? "Board/TodayBtn" : $"Board/{to}");
        int hidden = 0;
        for (int i = 0; i < tabs.Count; i++)
        {
            tabs[i].Choose(pages[i].IsOn = tabs[i].shelf == to, hidden);
            if (!(tabs[i].Node.IsOn = tabs[i].IsChosen || HasPage(tabs[i].shelf))) hidden++;
        }
        if (hidden == tabs.Count - 1) tabs.ForEach(static tab => tab.Node.IsOn = false);        // there is nothing to choose
        SayWhatWaits();
    }

    /// <summary>A new day brings other tasks while one looks.</summary>
    protected override void OnFrame()
    {
        if (!isFilled || others.Exists(static notes => notes.HaveChanged)) Fill();

        int second = Tools.GetCurrentDayRemainSeconds();
        if (second == shownSecond) return;

        shownSecond = second;
        if (!today.ToHashSet().SetEquals(UIPanel_MainPanel.On(Shelf.Today)) || large is { HasGift: false } && HasNotes) Fill();
        firstGift.Refresh();
        foreach (var gift in gifts) gift.Refresh();
        SayWhatWaits();
        TimeToUpdate.Text = LanguageManager.GetText("DailyTask/New").With(Tools.GetCurrentDayRemainString());
    }

    /// <summary>What can be taken comes first, what was taken last.</summary>
    void Fill()
    {
        isFilled = true;
        foreach (var paper in papers) paper.Destroy();
        papers.Clear();
        gifts.Clear();
        today = [.. UIPanel_MainPanel.On(Shelf.Today)];
        large = today.Find(static button => button.HasGift || !HasNotes);
        firstGift.Show(large);
        var cards = today.Where(button => button != large).ToLookup(static button => button.HasGift);
        foreach (var button in cards[true]) Hang(button);
        foreach (var notes in others) papers.AddRange(notes.HangOn(UiGrid));
        foreach (var button in cards[false]) Hang(button);
        bool isFull = papers.Count > MostLarge;
        isAlone = papers.Count == 0;
        UiGrid.Get<Grid>()!.PerLine = isFull ? PerLineWhenFull : papers.Count == Four ? PerLineOfFour : PerLine;
        besideGift ??= UiGrid.Position.X;
        UiGrid.Position = UiGrid.Position with { X = large != null ? besideGift.Value : 0 };
        besideNotes ??= firstGift.Node.Position;
        sizeBesideNotes ??= firstGift.Node.Scale.X;
        firstGift.Node.Position = isAlone ? new(0, BelowClock, 0) : besideNotes.Value;
        firstGift.Node.Scale = new(isAlone ? 1 : sizeBesideNotes.Value);
        firstGift.flags.Alive()?.IsOn = isAlone;
        UiGrid.Scale = isFull ? new((float)PerLine / PerLineWhenFull) : Vector3.One;
        SayWhatWaits();
    }

    void Hang(HudButton button)
    {
        gifts.Add(cloneGift.Node.Copy(UiGrid).Get<UI_ShelfCard>()!);
        gifts[^1].Show(button);
        papers.Add(gifts[^1].Node);
    }

    /// <summary>Everything that is free, here and elsewhere. The board goes out of the way, so that the player sees it hop onto his land.</summary>
    public void Event_TakeAll()
    {
        ClickCloseBtnEvent();
        UIManager.Instance.TryShowTipActionWithoutUI(false, UIPanel_MainPanel.TakeEverything);
    }

    /// <summary>A single thing has a button of its own, wherever it lies.</summary>
    static bool SavesTaps => UIPanel_MainPanel.ToTake.Sum(static button => button.Gifts) > 1;

    /// <summary>Beside a single gift one button is enough: that for all hangs on its card.</summary>
    void MergeButtons()
    {
        belowAll ??= takeAll.Position;
        bool isOne = isAlone && takeAll.IsOn && large is { CanTake: true };
        if (isOne) firstGift.take.IsOn = false;
        takeAll.Position = isOne ? firstGift.Node.Position + firstGift.take.Position : belowAll.Value;
    }

    /// <summary>Of the page that is open. What waits behind other tabs stands on them.</summary>
    internal void SayWhatWaits()
    {
        takeAll.IsOn = SavesTaps;
        MergeButtons();
        int waiting = tabs.Sum(static tab => tab.Waiting), here = tabs.Sum(static tab => tab.IsChosen ? tab.Waiting : 0);
        speech.IsOn = here > 0 || waiting == 0;
        says.Text = LanguageManager.GetText(here > 0 ? "Board/Says/Gifts" : takeAll.IsOn ? "Board/Says/Elsewhere" : "Board/Says/Calm").With(here);
    }

    public override Vector3[]? GetRewardItemsPos() => GivesFrom ? [GivesFrom.Node.WorldPosition] : null;
}
