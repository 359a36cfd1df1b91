namespace Nimbrook;

// The buttons of all features. This is the one place that shows and hides them.
public sealed partial class UIPanel_MainPanel
{
    const float Step = 118, LeftStep = 124, FoldedStep = 104, SecondsToAppear = 0.35f;
    const int Front = 450;                                      // between panels near the player and tips
    const int LeftPerLine = 4, RightPerLine = 4, OffersPerLine = 4;
    const int FirstPack = 10;                                   // the order of what is sold among the offers; events have lower ones
    const int MostRounds = 3;
    const float SecondsUntilMerged = 0.6f;                  // neighbours and letters answer a little later
    const int MostCalling = 3;                                  // red marks at a time: when everything calls, nobody listens

    static readonly HudButton[] all = [.. Features.All.SelectMany(static feature => feature.Buttons).OrderBy(static button => button.Order)];

    public Node TasksAtHome = null!, TasksAway = null!;        // what the player is to do next stands beside the buttons at home, at the edge in levels
    public Node tasks = null!;                                  // both lists of them: they make room for yellow buttons that are brought out
    public Node LeftButtons = null!, RightButtons = null!, OfferButtons = null!;
    public List<UI_MoreButtons> folds = [];                     // for what has no room in its line
    public UI_Infold_Btn InfoldBtn = null!;

    readonly Dictionary<string, Node> buttons = [];
    readonly int[] places = new int[Enum.GetValues<HudRow>().Length], counts = new int[Enum.GetValues<HudRow>().Length];     // taken, and wanted
    readonly bool[] shows = new bool[all.Length];
    readonly int[] sequence = new int[all.Length];
    readonly (bool IsPack, DateTime Ends, int Index)[] urgency = new (bool, DateTime, int)[all.Length];

    int leftColumns;                                            // of yellow buttons, beyond the first; -1 without any
    int calling;
    bool isHidden;                                              // for the victory
    bool isArriving;

    /// <summary>For the place that has loaded. They are there before it can be seen.</summary>
    public void ShowButtons()
    {
        isHidden = false;
        isArriving = true;
        RefreshButtons();
        isArriving = false;
    }

    /// <summary>Until the next place has loaded.</summary>
    public void HideButtons()
    {
        isHidden = true;
        InfoldBtn.Node.IsOn = false;
        foreach (var fold in folds) fold.Hide();
        foreach (var button in buttons.Values)
            if (button) button.IsOn = false;
    }

    /// <summary>Above open panels, as the purse of a shop, or back in its place.</summary>
    public void SetFront(string name, bool front)
    {
        if (Button(name) is { } node) node.GetOrAdd<Panel>().Depth = front ? Front : 0;
    }

    public bool HasOffers => places[(int)HudRow.Offers] > 0;

    /// <summary>Also one that does not show now.</summary>
    public Node? Button(string name) => buttons.GetValueOrDefault(name).Alive();

    /// <summary>Whether it stands beside the land or on a shelf.</summary>
    public static void Press(string name) => Array.Find(all, button => button.Name == name)?.Press();

    /// <summary>Also one that was folded away: the player is to see where something goes.</summary>
    public Node? BringOut(string name)
    {
        if (Button(name) is { IsOn: false } && Array.Find(all, button => button.Name == name) is { } hidden && folds.Find(fold => fold.row == hidden.Row).Alive() is { IsOpen: false } closed) closed.OpenForAWhile();
        return Button(name);
    }

    /// <summary>What can be taken comes first, then what ends soon. In the burrow and at the fair everything keeps its place.</summary>
    public static IEnumerable<HudButton> On(Shelf shelf) => Game.Instance.Alive()?.CurrentLevel?.Data is not { } place ? [] : all.Where(button => button.ShelfIn(place) == shelf && button.IsIn(place))
        .OrderByDescending(static button => button.ComesFirst)
        .ThenByDescending(button => shelf is not (Shelf.Camp or Shelf.Fair) && button.HasGift)
        .ThenBy(button => shelf is Shelf.Camp or Shelf.Fair ? DateTime.MaxValue : button.Ends?.Invoke() ?? DateTime.MaxValue);

    public static bool IsOnShelf(HudButton button) => Game.Instance.Alive()?.CurrentLevel?.Data is { } place && button.ShelfIn(place) != Shelf.None && button.IsIn(place);

    /// <summary>A shelf with one thing on it needs no look.</summary>
    /// <param name="panel">That shows the shelf.</param>
    public static void OpenShelf(Shelf shelf, string panel)
    {
        if (On(shelf).ToList() is [{ Tapped: not null } only]) only.Press();
        else UIManager.Show(panel);
    }

    /// <summary>How many things can be taken there.</summary>
    public static int GiftsOn(params ReadOnlySpan<Shelf> shelves)
    {
        if (Game.Instance.Alive()?.CurrentLevel?.Data is not { HasShelves: true } place) return 0;

        int gifts = 0;
        foreach (var button in all)
            if (shelves.Contains(button.Shelf) && button.IsIn(place)) gifts += button.Gifts;
        return gifts;
    }

    /// <summary>All in this place that can be taken without a look, wherever the way to it is.</summary>
    public static IEnumerable<HudButton> ToTake => Game.Instance.Alive()?.CurrentLevel?.Data is not { HasShelves: true } place ? [] : all.Where(button => button.CanTake && button.IsIn(place));

    /// <summary>It hops onto the land. What came merged may have done a task, and that gives something, too.</summary>
    public static void TakeEverything() => GoodsShipManager.Instance.LetHop(static async () =>
    {
        TakeWhatIsThere();
        await Wait.Seconds(SecondsUntilMerged);
        TakeWhatIsThere();
    }).Forget();

    /// <summary>One gift may bring the next: whoever takes what a task gives may have reached a step of the season.</summary>
    static void TakeWhatIsThere()
    {
        for (int round = 0; round < MostRounds; round++)
            foreach (var button in ToTake.ToList())
                try { (button.TakeAll ?? button.Take)!(); }
                catch (Exception error) { Log.Error(error, $"what {button.Name} gives stays there:"); }
        Current?.RefreshButtons();
    }

    /// <summary>After something has changed for which the player should not wait a second.</summary>
    public void RefreshButtons()
    {
        if (Game.Instance.Alive()?.CurrentLevel?.Data is not { } level || isHidden) return;

        Array.Clear(places);
        Array.Clear(counts);
        (leftColumns, calling) = (-1, 0);
        foreach (var fold in folds) fold.Begin();
        for (int i = 0; i < all.Length; i++)
            if (shows[i] = NodeOf(all[i]) != null && all[i].IsBeside(level)) counts[(int)all[i].Row]++;

        SortOffers();
        int folded = 0;                                         // news behind the buttons that are seldom needed
        foreach (int i in sequence)
        {
            var button = all[i];
            if (NodeOf(button) is not { } node) continue;

            if (shows[i]) Show(button, node); else node.IsOn = false;
            if (button.Row == HudRow.More && node.IsOn) folded += button.News?.Invoke() switch { HudButton.Mark => 1, > 0 and var waiting => waiting, _ => 0 };
        }
        InfoldBtn.Node.IsOn = places[(int)HudRow.More] > 0;
        InfoldBtn.UpdatePip(folded);
        foreach (var fold in folds) fold.Show(PlaceIn(fold.row, Math.Min(places[(int)fold.row], PerLine(fold.row) - 1)));
        MakeRoomForLeft();
    }

    void MakeRoomForLeft()
    {
        var place = new Vector3(leftColumns * Step, 0, 0);
        if (tasks.Position != place && Tween.Count(tasks) == 0) Tween.Move(tasks, place, SecondsToAppear).With(Ease.OutQuad);
    }

    /// <summary>Events come before what is sold, and what ends soon before what stays. All other lines keep their order.</summary>
    void SortOffers()
    {
        for (int i = 0; i < all.Length; i++)
        {
            sequence[i] = i;
            urgency[i] = shows[i] && all[i].Row == HudRow.Offers ? (all[i].Order >= FirstPack, all[i].Ends?.Invoke() ?? DateTime.MaxValue, i) : (false, default, i);
        }
        Array.Sort(urgency, sequence);
    }

    void Show(HudButton button, Node node)
    {
        bool isNew = !node.IsOn;
        int index = places[(int)button.Row];
        if (counts[(int)button.Row] > PerLine(button.Row) && index >= PerLine(button.Row) - 1 && folds.Find(fold => fold.row == button.Row).Alive() is { } fold)
        {
            index = PerLine(button.Row) + fold.PutBehind(button);
            node.IsOn = fold.IsOpen || UI_TutorManager.Instance.Presents(button.Name);
        }
        else
        {
            places[(int)button.Row]++;
            node.IsOn = true;
        }
        if (!node.IsOn) return;

        if (node.Get<UI_HudButton>().Alive() is { } round)
        {
            round.MayCall = calling < MostCalling;
            round.Refresh(button);
            if (round.Calls) calling++;
        }
        if (isNew) button.Seen?.Invoke();
        if (button.Row == HudRow.Fixed) return;

        var place = PlaceIn(button.Row, index);
        if (button.Row == HudRow.Left) leftColumns = Math.Max(leftColumns, index / LeftPerLine);
        if (isNew) Appear(node, place);
        else if (node.Position != place && Tween.Count(node) == 0) Tween.Move(node, place, SecondsToAppear).With(Ease.OutQuad);
    }

    static int PerLine(HudRow row) => row switch { HudRow.Left => LeftPerLine, HudRow.Right => RightPerLine, HudRow.Offers => OffersPerLine, _ => int.MaxValue };

    void Appear(Node node, Vector3 place)
    {
        Tween.Stop(node);
        (node.Position, node.Scale) = (place, isArriving ? Vector3.One : default);
        if (isArriving) return;

        Tween.Scale(node, Vector3.One, SecondsToAppear).With(Ease.OutBack);
    }

    static Vector3 PlaceIn(HudRow row, int index) => row switch
    {
        HudRow.Left => new(index / LeftPerLine * Step, -(index % LeftPerLine) * LeftStep, 0),
        HudRow.Right => new(-(index / RightPerLine) * Step, index % RightPerLine * Step, 0),
        HudRow.Offers => new(-(index % OffersPerLine) * Step, -(index / OffersPerLine) * Step, 0),
        _ => new(0, -index * FoldedStep, 0),                    // below the button that unfolds them: beside it there are offers
    };

    Node? NodeOf(HudButton button)
    {
        if (buttons.TryGetValue(button.Name, out var known)) return known.Alive();

        var node = button.Row == HudRow.Fixed ? Find(Node, button.Name) : Make(button);
        if (node == null) Log.Error($"the main panel has no {button.Name}");
        else if (button.Tapped != null && node.On().Tapped == null) node.On().Tapped = _ => button.Press();
        return buttons[button.Name] = node!;
    }

    Node? Make(HudButton button)
    {
        var row = button.Row switch { HudRow.Left => LeftButtons, HudRow.Right => RightButtons, HudRow.More => InfoldBtn.infolderGroup, _ => OfferButtons };
        if (PrefabDB.Find(button.Look != "" ? button.Look : $"Hud/{button.Row}Button").Alive()?.Create(row) is not { } node) return null;

        (node.Name, node.IsOn) = (button.Name, false);
        if (button.Tapped != null) node.On().Tapped += _ => button.Press();
        if (button.Row == HudRow.More) node.On().Tapped += _ => InfoldBtn.ForceFold();
        else if (folds.Find(fold => fold.row == button.Row) is { } fold) node.On().Tapped += _ => fold.PutAway();
        return node;
    }

    static Node? Find(Node from, string name)
    {
        foreach (var child in from.Children)
        {
            if (child.Name == name) return child;
            if (Find(child, name) is { } below) return below;
        }
        return null;
    }
}
