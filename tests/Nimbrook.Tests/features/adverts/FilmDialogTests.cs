/*
 * Goes through the dialogs that offer a film, in a running game with clips that are watched to the
 * end. The first test opens a panel, presses its film button and answers the question that
 * follows, then measures what was gained. The second puts a monster to sleep and wakes it with the
 * button in the world. Things appear some frames after they are asked for, so both wait for a
 * place to be found before they tap it.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class FilmDialogTests
{
    [Theory]
    // which panel, what the player presses there and in the question → what he has of it
    [InlineData("energy", "Watch", "1 energy")]
    [InlineData("energy", "Close", "0 energy")]
    [InlineData("chest", "Watch", "4 h less")]
    [InlineData("chest", "Close", "0 h less")]
    public void A_film_is_asked_for_and_then_rewarded(string panel, string answer, string expected) => Fresh.Start(panel, answer, expected, static (panel, answer, expected) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path, "clips=watched");
        PlayedStart.SkipLessons(game);
        // The energy and the chest are prepared for either panel, and the result is measured
        // against these values, 5 and twelve hours.
        Currencies.Energy = 5;
        VictoryChestManager.AddNewChestToInventory("Victory_Chest_T3_Big");                     // twelve hours
        VictoryChestManager.StartUnlocking(0);

        bool isEnergy = panel == "energy";
        UIManager.Show(isEnergy ? Consts.UIPanel_EnergyInfo_new : Consts.UIPanel_VictoryChestRoom);
        Press(isEnergy ? "UIPanel_EnergyInfo_new/Container/Film/Watch" : "UIPanel_VictoryChestRoom/Container/One/Film");
        // The answer is the name of the button in the question, so it ends the path.
        Press("UIPanel_AdConfirm/Container/" + answer);
        game.Seconds(2);
        // Rounding to whole hours hides the seconds the test itself takes: a little under 8 hours
        // left gives "4 h less", a little under 12 gives "0 h less".
        Assert.Equal(expected, isEnergy ? $"{Currencies.Energy - 5} energy" : $"{12 - Math.Round(VictoryChestManager.chestsInventory[0].TimeToUnlockInSeconds() / 3600f)} h less");
        Assert.Empty(game.Errors);

        void Press(string place)
        {
            // The place is the message on failure, so it is plain which button did not appear.
            Assert.True(game.Until(() => Places.TryFind(place, true, out _)), place);
            game.Tap(place);
        }
    });

    /// <summary>The button hangs over the burrow, in the world.</summary>
    [Fact]
    public void A_sleeper_is_woken_for_a_film() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path, "clips=watched");
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        foreach (var land in new[] { FogGroupID.A0, FogGroupID.A, FogGroupID.B0, FogGroupID.B }) Board.Instance.OpenLand(land);
        // The call is not awaited, so the next line waits until the monster is counted.
        DrawnObject.CreateInFreeCell("Dragon_Green_2_Root").Forget();
        Assert.True(game.Until(static () => Monster.NumMonsters == 1));
        Monster.AllMonsterToSleep();
        // The check also closes whatever is open, again at each try, because panels may come up
        // while the monsters go to sleep.
        Assert.True(game.Until(static () => { UIManager.Instance.CloseAllUI(); return Monster.ActiveMonsters.Count == 0; }));
        // The button is part of the world, so the burrow has to be in view before it can be found
        // and tapped.
        CameraManager.Instance.CenterAt(DrawnObject.CategoryObjects[CategoryID.MonsterHouse][0].Position2D);
        while (game.Until(static () => UIManager.HasUI(), atMostSeconds: 4)) UIManager.Instance.CloseAllUI();     // the news of the land
        Assert.True(game.Until(static () => Places.TryFind("SpeedUp", true, out _), atMostSeconds: 5));
        game.Seconds(0.5f);                                 // it grows to its size

        game.Tap("SpeedUp");
        Assert.True(game.Until(static () => Places.TryFind("Film", true, out _)));
        game.Tap("Film");
        game.Seconds(1);
        // Just the one monster exists, so a single active one means that it was woken.
        Assert.Single(Monster.ActiveMonsters);
        Assert.Empty(game.Errors);
    });
}
