/*
 * Checks what a tap gives and where it goes: onto free cells, back into the chest, into an orb, or
 * out of all wonders of one kind at once. BoardWithChest loads the kinds and puts a chest at (0,
 * 0), with its tap behaviour written by the test. Flowers counts the products that have landed,
 * and the taps left show whether the chest is used up. The wonder test runs in a started game,
 * because its gifts may also go to the goods ship.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>The kinds have names of templates that ship with the game.</summary>
public class TapTests
{
    const string Chest = "Home_Chest_1", Flower = "Dreamflower_1", LargeFlower = "Dreamflower_2";

    /// <summary>
    /// The tap text fills the columns from the number of taps onwards. "2 | Dreamflower_1 | 2 | x |
    /// |" means two taps with two flowers each, then the chest dies, without bonus loot or orb.
    /// </summary>
    static (PlayedBoard, DrawnObject) BoardWithChest(string picture, string tap)
    {
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select | On Tap: Num Taps | On Tap: Create | On Tap: Creation Count | On Tap: Die | OT: Bonus Loot | On Tap: Use Loot Orb
            {Chest} | 1 | 1 |  | x | x | x | {tap}
            {Flower} | 1 | 1 |  | x | x | x |  |  |  |  |  |
            {LargeFlower} | 2 | 2 |  | x | x | x |  |  |  |  |  |
            Loot_Orb_1_Root | 1 | 1 | x | x | x | x | 1 | Life_Orb_1_Root | 1 | x |  |
            """));
        var board = new PlayedBoard(picture);
        return (board, board.Place(Chest, 0, 0));
    }

    /// <summary>
    /// Only flowers that are idle and fully occupy their cell count, so one that is not yet settled
    /// is left out. No flower at all gives 0.
    /// </summary>
    static int Flowers => DrawnObject.GetDefObject(Flower)?.Count(static one => one.MatchState == MatchStateID.Idle && one.m_metaCell!.IsFullyOccupiedBy(one, true)) ?? 0;

    /// <summary>
    /// Two taps of two flowers fill four of the five cells beside the chest, so room is not what
    /// ends it.
    /// </summary>
    [Fact]
    public void Products_hop_out_and_the_empty_chest_goes() => Fresh.Start(static () =>
    {
        var (board, chest) = BoardWithChest(". . .\n. . .", $"2 | {Flower} | 2 | x | |");
        board.Tap(0, 0);
        Assert.Equal((2, 1, false), (Flowers, chest.m_tapsLeft, chest.IsDestroyed));

        board.Tap(0, 0);
        Assert.Equal((4, true), (Flowers, chest.IsDestroyed));
        BoardChecker.Check(board.Board);
    });

    [Fact]
    public void A_treasure_asks_before_it_is_used_up_and_a_touch_beside_it_says_no() => Fresh.Start(static () =>
    {
        var (board, chest) = BoardWithChest(". . .\n. . .", $"1 | {Flower} | 2 | x | |");
        chest.Definition!.ConfirmOnTap = true;
        var screen = new Node("Screen");
        screen.Add<UiRoot>();
        screen.Add<UIManager>();
        // The confirm button is looked for below this node, so it has to exist before the first
        // tap.
        var layer = new Node("PanelRoot_Background", screen);
        board.Tap(0, 0);
        Assert.NotNull(layer.Below<Component_ConfirmButton>());

        board.Tap(2, 1);
        // The touch beside the chest only removes the question: no flower has come and the tap is
        // not spent.
        Assert.Equal((null, 0, 1), (layer.Below<Component_ConfirmButton>(), Flowers, chest.m_tapsLeft));

        board.Tap(2, 1);                                    // where that touch has sent it
        layer.Below<Component_ConfirmButton>()!.Clicked();
        board.Frames(90);
        Assert.Equal((2, true), (Flowers, chest.IsDestroyed));
    });

    /// <summary>Three flowers and a bonus, but room for two. The third one waits inside, also in the save.</summary>
    [Fact]
    public void What_finds_no_room_waits_for_the_next_tap() => Fresh.Start(static () =>
    {
        var (board, chest) = BoardWithChest(". . .", $"1 | {Flower} | 3 | x | {Flower} |");
        board.Tap(0, 0);
        Assert.Equal((2, 1, false), (Flowers, chest.m_tapsLeft, chest.IsDestroyed));
        // Of three flowers two have landed and one is in the record. The bonus, also a flower, is
        // not in it yet, or there would be two.
        Assert.Equal([Flower], chest.GetSaveDataObject().m_customLootData!.m_lootPrefabNames!);

        // Frees both cells, exactly enough for what is still to come.
        board.At(1, 0).DestroyDrawnObject(DeathReasonID.Sold);
        board.At(2, 0).DestroyDrawnObject(DeathReasonID.Sold);
        board.Tap(0, 0);
        Assert.Equal((2, true), (Flowers, chest.IsDestroyed));   // the third one and the bonus
    });

    /// <summary>A large flower has to make way for a chest, and nowhere else are two by two cells free.</summary>
    [Fact]
    public void What_finds_no_other_place_waits_in_an_orb() => Fresh.Start(static () =>
    {
        var (board, chest) = BoardWithChest(". . .\n. . .", $"1 | {Flower} | 1 | x | |");
        var flower = board.Place(LargeFlower, 1, 0);
        // Kept to prove that the same flower comes back and not a new one of its kind.
        ulong number = flower.m_guid;
        board.Drag(new(0, 0), new(1, 0));
        Assert.Equal((chest, true), (board.At(1, 0), flower.IsDestroyed));
        var orb = Assert.Single(DrawnObject.OffGridObjects);

        // Without the chest two by two cells are free again, so the orb can let the flower out.
        chest.DestroyDrawnObject(DeathReasonID.Sold);
        orb.Tapped();
        board.Frames(90);
        // On a board of three by two, a two by two thing covers (1, 1) wherever it stands.
        Assert.Equal((number, true), (board.At(1, 1).m_guid, orb.IsDestroyed));
        BoardChecker.Check(board.Board);
    });

    /// <summary>Each gives as much as if it had been tapped itself, and has nothing more today.</summary>
    [Fact]
    public void A_tap_on_a_wonder_takes_the_gifts_of_all_its_like() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        const string Lily = "Dreamflower_8";
        for (int i = 0; i < 4; i++) DrawnObject.CreateInFreeCell(Lily).Forget();
        Assert.True(game.Until(static () => DrawnObject.GetDefObject(Lily) is { Count: 4 } all && all.TrueForAll(static one => one.Idle)));
        int things = Things();
        // One out of the middle is tapped, and all four must answer.
        DrawnObject.GetDefObject(Lily)![2].Tapped();
        game.Seconds(3);
        Assert.Equal(things + 4, Things());
        Assert.DoesNotContain(DrawnObject.GetDefObject(Lily)!, static one => one.HasTapsAvailable());

        // A further tap on another of them must give nothing, as its gift was already taken.
        DrawnObject.GetDefObject(Lily)![0].Tapped();
        game.Seconds(3);
        Assert.Equal(things + 4, Things());
        Assert.Empty(game.Errors);

        // Adds what waits in the goods ship to what is on the land, so a gift counts wherever it
        // went.
        static int Things() => ((string[])["Premium_1_Root", "Home_Chest_2", "Magic_Coin_4_Root"])
            .Sum(static gift => (DrawnObject.GetDefObject(gift)?.Count ?? 0) + GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().GetValueOrDefault(gift));
    });
}
