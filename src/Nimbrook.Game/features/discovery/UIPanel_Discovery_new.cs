namespace Nimbrook;

/// <summary>The book of everything that can be found: a tab for each family, and in it a card for each chain.</summary>
public partial class UIPanel_Discovery_new : PopupUIBase, IModalDialog
{
    const float SecondsToChain = 0.35f;

    public Node Grid_Tab = null!;
    public WrapList Grid_ItemChains = null!;
    public Label foundLabel = null!;

    readonly List<UI_Discovery_new_Tab> tabs = [];
    List<DiscoveryChain> chains = [];                   // of the open tab
    MatchObjectDefinition? Definition;                  // asked for
    DiscoveryPage? open;
    int visited = -1;                                   // among the chains of this tab in which gifts wait
    HightLightUIItem? liftedBar;

    protected virtual IEnumerable<DiscoveryPage> Pages => Enum.GetValues<DiscoveryItemType>().Select(static type => new DiscoveryPage($"{type}", () => Menu_ItemsDiscovered.ChainsOf(type)));

    /// <summary>For whoever opens it and asks for nothing.</summary>
    protected virtual int FirstPage => 0;

    public static bool IsOpenToPlayer => Game.InDemonIsland || !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_Discovery);

    /// <summary>It has a page in the book of this place, and the player has the book.</summary>
    public static bool CanShow(MatchObjectDefinition kind) => IsOpenToPlayer
        && kind.HasChain
        && (Game.InDemonIsland ? Menu_ItemsDiscovered.ShouldDisplayInIslandDiscovery(kind) : Menu_ItemsDiscovered.ShouldDisplayInDiscovery(kind));

    public static void Open(MatchObjectDefinition? kind = null)
    {
        var book = new DiscoveryMenuNewDefinition(kind);
        ChooseBook(kind, ref book);
        UIManager.Show(book);
    }

    /// <summary>A place may have a book of its own.</summary>
    static partial void ChooseBook(MatchObjectDefinition? kind, ref DiscoveryMenuNewDefinition book);

    public override void InitPanel()
    {
        InitAsPopup();
        foreach (var page in Pages)
        {
            if (page.Chains().Count == 0) continue;

            var tab = PrefabDB.Find("Prefabs/Vexa/GameUI/UI_Discovery_Tab")!.Create(Grid_Tab).Get<UI_Discovery_new_Tab>()!;
            tab.SetInfo(page, Event_ClickTab);
            tabs.Add(tab);
        }
        Grid_ItemChains.Count = 0;
        Grid_ItemChains.Fill = (card, _, entry) => card.Get<UI_Discovery_new_ItemChain>()!.SetInfo(chains[entry], Tapped);
        Menu_ItemsDiscovered.Changed += ShowFound;
    }

    protected override void OnDestroyed()
    {
        Menu_ItemsDiscovered.Changed -= ShowFound;
        OnHideBegin();
    }

    public void InitFromDefinition(ModalDialogDefinition definition) => Definition = ((DiscoveryMenuNewDefinition)definition).Definition;

    public override void OnRefresh()
    {
        var first = Definition ?? Menu_ItemsDiscovered.KindsWaiting.FirstOrDefault(CanShow);
        var pages = tabs.ConvertAll(static tab => tab.Page);
        if ((pages.Find(page => first != null && page.Shows(first)) ?? pages.ElementAtOrDefault(FirstPage) ?? pages.FirstOrDefault()) is { } page) SwitchTabTo(page);
        if (first != null) ScrollToTargetPosition(first, seconds: 0);
        ShowFound();
    }

    /// <summary>So that gifts are seen to arrive.</summary>
    public override void OnShowBegin() => liftedBar = liftedBar.Alive() ?? UIPanel_MainPanel.LiftBar(Menu_ItemsDiscovered.Gift.Currency);
    public override void OnHideBegin() => liftedBar.Alive()?.Destroy();

    void SwitchTabTo(DiscoveryPage page)
    {
        if (page == open) return;

        (open, visited) = (page, -1);
        chains = page.Chains();
        foreach (var tab in tabs) tab.SwitchTabTo(tab.Page == page);
        Grid_ItemChains.Count = chains.Count;
        Grid_ItemChains.Sizes = [.. chains.Select(UI_Discovery_new_ItemChain.HeightOf)];
        Grid_ItemChains.GoTo(0);
    }

    /// <summary>Each further tap leads to the next chain in which a gift waits.</summary>
    void Event_ClickTab(DiscoveryPage page)
    {
        SwitchTabTo(page);
        var waiting = chains.FindAll(static chain => Menu_ItemsDiscovered.KindsWaiting.Any(kind => kind.ChainObj == chain));
        if (waiting.Count == 0) return;

        visited = (visited + 1) % waiting.Count;
        Grid_ItemChains.GoTo(chains.IndexOf(waiting[visited]), SecondsToChain);
    }

    void ScrollToTargetPosition(MatchObjectDefinition kind, float seconds)
    {
        if (chains.IndexOf(kind.ChainObj!) is >= 0 and var place) Grid_ItemChains.GoTo(place, seconds);
    }

    void ShowFound()
    {
        foreach (var tab in tabs) tab.UpdatePipCount();
        var all = tabs.SelectMany(static tab => tab.Page.Chains()).Select(static chain => chain.Chain.OfType<MatchObjectDefinition>())
            .Where(static chain => chain.Any(Menu_ItemsDiscovered.IsFound))         // of the others he can't know yet
            .SelectMany(static chain => chain).ToList();
        foundLabel.Text = LanguageManager.GetText("ElvesBook/Found").With(all.Count(Menu_ItemsDiscovered.IsFound), all.Count);
        Grid_ItemChains.Refresh();
    }

    /// <summary>What is known is shown large, a gift is taken. Now and then what was behind it is shown large, too.</summary>
    static void Tapped(UI_Discovery_new_Item item)
    {
        int gift = item.TakeGift(out bool isTimeToReveal);
        if (gift > 0 ? isTimeToReveal : Menu_ItemsDiscovered.IsKnown(item.ObjectDefinition)) UIPanel_Discovery.Open(item.ObjectDefinition, gift);
    }
}
