namespace Nimbrook;

public static partial class Features
{
    static Feature Discovery() => new()
    {
        ShowWonder = UIPanel_MiracleItem.Show,
        ReadMarks = Menu_ItemsDiscovered.InitFromSavedStates,
        Records = [new("gifts in the books", Menu_ItemsDiscovered.InitFromSavedStates)],
        Goals = Menu_ItemsDiscovered.Finds,
        Awake = static thing => Menu_ItemsDiscovered.TryItemDiscovered(thing),
        PageOf = static kind => UIPanel_Discovery_new.CanShow(kind) ? () => UIPanel_Discovery_new.Open(kind) : null,
        PlaceReady = Menu_ItemsDiscovered.LookAround,
        EventOver = static area =>
        {
            if (area.IsFestival) Menu_ItemsDiscovered.ResetFestivalDiscoveryList();
            else Menu_ItemsDiscovered.ResetEventDiscoveryList();
        },
        Buttons =
        [
            new("DiscoveryNewBtn", HudRow.Left)
            {
                Shelf = Shelf.Camp,
                Order = 25,
                Look = "Discovery/Button",
                Icon = "icon_book",
                Tapped = static () => UIPanel_Discovery_new.Open(),
                Take = Menu_ItemsDiscovered.TakeAllFromAfar,
                After = TutorStep.Tip_Discovery,
                Shows = static place => place.IsAHomeArea || Game.InAnEventArea || place.IsDemonIsland,
                News = static () => Game.InAnEventArea && Menu_ItemsDiscovered.WaitingHere > 0 ? HudButton.New : Menu_ItemsDiscovered.WaitingHere,       // a coin for each is no reason to call
            },
        ],
        Gallery =
        [
            new("UIPanel_MiracleItem", static () => UIPanel_MiracleItem.Show(MatchObjectDefinition.Definitions.Values.First(static kind => kind.HasCategory(CategoryID.Wonders)))),
            new("UIPanel_Discovery_new", static () =>
            {
                foreach (var kind in MatchObjectDefinition.Definitions.Values)
                    if (kind is { HasChain: true, ChainPosition: < 4, m_discoveryState: DiscoveryItemStateID.Undiscovered }) kind.m_discoveryState = DiscoveryItemStateID.Discovered;
                    else if (kind is { HasChain: true, ChainPosition: 4, m_discoveryState: DiscoveryItemStateID.Undiscovered })
                    {
                        kind.m_discoveryState = DiscoveryItemStateID.JustDiscoveredAndUnlockable;
                        Menu_ItemsDiscovered.AddToNewDiscoveryList(kind);
                    }
                UIPanel_Discovery_new.Open();
            }),
            new("UIPanel_Discovery", static () => UIPanel_Discovery.Open(MatchObjectDefinition.GetDefinition("Dreamflower_5")!, gift: 12)),
        ],
    };
}
