/*
 * Checks that Level.TakeWhatWaitsHere adds no eggs to a camp that still has its own, and brings
 * back the same number after all of them were destroyed.
 */
using Xunit;

namespace Nimbrook.Tests;

public class MissedEggsTests
{
    [Fact]
    public void A_camp_where_nobody_lives_gets_the_eggs_of_its_land_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        int inNewCamp = Eggs();
        Assert.True(inNewCamp >= 3);
        Level.TakeWhatWaitsHere();
        game.Seconds(3);
        Assert.Equal(inNewCamp, Eggs());

        foreach (var egg in DrawnObject.GetAllDrawnObjects().Where(static one => one.Definition!.IsEgg).ToArray()) egg.DestroyDrawnObject_Immediate();
        // The first visit has to restore the eggs, the second has to add none, so both end with
        // the same count.
        for (int visit = 0; visit < 2; visit++)
        {
            Level.TakeWhatWaitsHere();
            game.Seconds(3);
            Assert.Equal(inNewCamp, Eggs());
        }
        Assert.Empty(game.Errors);

        static int Eggs() => DrawnObject.GetAllDrawnObjects().Count(static one => one.Definition!.IsEgg);
    });
}
