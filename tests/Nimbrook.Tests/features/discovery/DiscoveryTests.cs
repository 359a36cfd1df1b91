using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class DiscoveryTests
{
    const string Crystal = "Treasure_Gem_2";

    /// <summary>What is new waits in the book, once, and its gem is in the wallet with the same save in which it is known.</summary>
    [Fact]
    public void A_kind_is_found_once_and_brings_one_gem()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            game.Seconds(2);
            var kind = MatchObjectDefinition.Definitions[Crystal]!;
            var standing = DrawnObject.GetAllDrawnObjects()
                .FindAll(static thing => thing is { ShowDead: false, InFog: false })
                .Select(static thing => thing.Definition!)
                .Where(static kind => !kind.Prediscovered && Menu_ItemsDiscovered.ShouldDisplayInDiscovery(kind)).ToHashSet();
            Assert.Subset(Menu_ItemsDiscovered.NewDiscoveryList.ToHashSet(), standing);
            Assert.Equal((false, DiscoveryItemStateID.Undiscovered), (Menu_ItemsDiscovered.TryClaim(kind), kind.m_discoveryState));

            for (int i = 0; i < 2; i++) _ = DrawnObject.CreateInFreeCell(Crystal);
            Assert.Single(Menu_ItemsDiscovered.NewDiscoveryList, kind);

            int gems = Currencies.GetCurrencyAmount(CurrencyID.Premium);
            Assert.Equal((true, false), (Menu_ItemsDiscovered.TryClaim(kind), Menu_ItemsDiscovered.TryClaim(kind)));
            Assert.Contains(Crystal, QmSaveLoad.Load<SaveData_ObjectDefState>(QmSaveLoad.OBJECT_STATES)!.m_discoveredItems);
            Assert.Equal(gems + 1, Currencies.GetCurrencyAmount(CurrencyID.Premium));

            QmSaveLoad.LoadObjectStates();
            Assert.Equal(DiscoveryItemStateID.Discovered, kind.m_discoveryState);
            Assert.DoesNotContain(kind, Menu_ItemsDiscovered.NewDiscoveryList);
            Assert.Subset(Menu_ItemsDiscovered.NewDiscoveryList.ToHashSet(), standing);

            int coins = Currencies.Emblems;                     // what was found on a driftland is paid when it goes, whoever never looked
            Menu_ItemsDiscovered.NewEventDiscoveryList.AddRange(["Event_Point_1", "Event_Point_2"]);
            Menu_ItemsDiscovered.ResetEventDiscoveryList();
            Assert.Equal(coins + 2, Currencies.Emblems);
        });
    }

    static GameHost BeginWithFinds(string folder)
    {
        var game = PlayedStart.Begin(folder);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        foreach (string kind in (string[])[Crystal, "Treasure_Gem_3", "LivingStone_2"]) _ = DrawnObject.CreateInFreeCell(kind);
        return game;
    }

    /// <summary>The button leads to the first gift. All others come with it, and behind it waits what was found.</summary>
    [Fact]
    public void Gifts_are_taken_from_the_book()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = BeginWithFinds(folder);
            var found = Menu_ItemsDiscovered.NewDiscoveryList.ToList();
            int gems = Currencies.GetCurrencyAmount(CurrencyID.Premium);

            game.Seconds(2);
            PlayedStart.Press(game, "DiscoveryNewBtn");
            game.Seconds(1);
            game.Tap("Light");
            game.Seconds(1);
            Assert.Equal((gems + found.Count, 0), (Currencies.GetCurrencyAmount(CurrencyID.Premium), Menu_ItemsDiscovered.WaitingHere));
            Assert.All(found, static kind => Assert.Equal(DiscoveryItemStateID.Discovered, kind.m_discoveryState));

            game.Tap("UIPanel_Discovery/BgMaskContainer/BgMask");
            game.Seconds(1);
            game.Tap("UIPanel_Discovery_new/Container/Close");
            game.Seconds(1);
            Assert.False(UIManager.HasUI());
            Assert.Empty(Report.Errors);
        });
    }

    /// <summary>The finds of the book are among them.</summary>
    [Fact]
    public void Whoever_takes_everything_is_told_of_every_gem()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = BeginWithFinds(folder);
            game.Seconds(2);
            Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
            int gems = Currencies.Premium;
            UIPanel_MainPanel.TakeEverything();
            Assert.True(game.Until(() => Currencies.Premium > gems + 2 && Texts().Contains(LanguageManager.GetText("Script/Dialog_BoughtGems_Body").With(Currencies.Premium - gems))), string.Join(" / ", Texts()));
        });

        static List<string> Texts()
        {
            var texts = new List<FloatingTextVexa>();
            foreach (var root in Scene.All.SelectMany(static scene => scene.Roots)) root.AllBelow(texts);
            return texts.ConvertAll(static text => text.contentTxt.Text);
        }
    }

    /// <summary>Also of what comes only once a year.</summary>
    [Fact]
    public void The_book_knows_where_each_chain_begins()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.AtHome(folder);
            foreach (var kind in MatchObjectDefinition.Definitions.Values) kind.m_discoveryState = DiscoveryItemStateID.Discovered;      // whoever gives something is known
            var mute = Enum.GetValues<DiscoveryItemType>().SelectMany(Menu_ItemsDiscovered.ChainsOf)
                .Select(static chain => chain.Chain.OfType<MatchObjectDefinition>())
                .Where(static chain => !chain.First().Prediscovered && !chain.Any(static kind => (Sources.Tell(kind) ?? Sources.TellWhereItWaits(kind)) != null))
                .Select(static chain => chain.First().PrefabName).ToList();
            Assert.True(mute.Count == 0, string.Join(' ', mute));
        });
    }

    /// <summary>From a thing on the land, and from the dialog that explains one.</summary>
    [Fact]
    public void Things_lead_to_their_chain()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            _ = DrawnObject.CreateInFreeCell(Crystal);
            game.Seconds(2);
            game.Tap($"object:{Crystal}");
            game.Seconds(1);
            game.Tap("Plate/Book");
            AssertOpenAt("Crystals");

            UIManager.Show(UIGlobal.InfoOf(MatchObjectDefinition.Definitions["Lantern_3"]!, withRays: false, closed: null, guideDiscovery: true), UILayer.Normal);
            game.Seconds(1);
            game.Tap("Guide");
            AssertOpenAt("Lanterns");

            void AssertOpenAt(string chain)
            {
                game.Seconds(1);
                var cards = new List<UI_Discovery_new_ItemChain>();
                Node.Named("UIPanel_Discovery_new")!.AllBelow(cards);
                Assert.Contains(chain, cards.Select(static card => card.title.Text));
                UIManager.Instance.CloseAllUI();
                game.Seconds(1);
            }
        });
    }
}
