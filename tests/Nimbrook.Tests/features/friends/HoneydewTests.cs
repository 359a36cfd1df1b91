/*
 * Plays four drinks of Honeydew in one running game, with the same two brooklings throughout. Each
 * case puts a new dew on the board, taps it, sets both moods, presses the button twice and
 * compares the work capacity before and after. As the cases share their brooklings, each ends by
 * bringing them back to idle.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Honeydew wakes a tired brookling, once.</summary>
public class HoneydewTests
{
    const string Weak = "Dragon_Wood_2_Root", Strong = "Dragon_Wood_4_Root";

    /// <summary>Who is there, who drinks what, and what it does.</summary>
    static readonly (string Folk, int Level, string Drinks, int Energy)[] cases =
    [
        ("weak:Sleep strong:Idle", 1, "weak", 1),
        ("weak:Sleep strong:Sleep", 2, "strong", 4),
        ("weak:Relax strong:Wander", 3, "strong", 0),
        ("weak:Relax strong:Relax", 1, "", 0),
    ];

    [Fact]
    public void It_wakes_the_strongest_sleeper()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            foreach (string name in (string[])[Weak, Strong]) DrawnObject.CreateInFreeCell(name).Forget();
            game.Seconds(1);
            foreach (var (folk, level, drinks, energy) in cases)
            {
                string kind = $"Element_Friend_Honeydew_{level}";
                DrawnObject.CreateInFreeCell(kind).Forget();
                game.Seconds(1);
                var dew = DrawnObject.GetDefObject(kind)![^1];
                MasterObjectMover.Instance.SelectAgain(dew);
                dew.Tapped();
                game.Seconds(0.5f);
                // The moods are set last, and no game time passes from here to the checks, so
                // neither brookling can change its mood by itself.
                foreach (string one in folk.Split(' ')) Of(one.Split(':')[0]).MonsterState = Enum.Parse<MonsterStateID>(one.Split(':')[1]);
                var before = new[] { "weak", "strong" }.ToDictionary(static name => name, static name => Of(name).m_workCapacityLeft);

                var button = Board.InWorldUIRoot.Below<Friend_Honeydew>()!;
                button.Click_Event();
                // The second press must add nothing: in the second case the strong one gains 4,
                // not 8.
                button.Click_Event();
                Assert.Equal((folk, drinks == ""), (folk, !dew.IsDestroyed && dew.AvailableForGeneralUse));
                foreach (string name in before.Keys) Assert.Equal((folk, name, name == drinks ? energy : 0), (folk, name, Of(name).m_workCapacityLeft - before[name]));
                // Level 3 gives limitless energy instead of capacity, which is why its case
                // expects a gain of 0 although the strong one drinks.
                Assert.Equal(level == 3, Of("strong").IsLimitLessEnergy);
                Assert.DoesNotContain(Monster.Monsters, static one => one.MonsterState == MonsterStateID.Sleep && one.Definition!.PrefabName == Strong);
                // Left running, the limitless energy of level 3 could reach the next case, where
                // level 1 expects none.
                Of("strong").m_LimitlessEnergyLeftSecs = 0;
                Of("weak").SetToIdle();
                Of("strong").SetToIdle();
                game.Seconds(1);
            }
        });

        static Monster Of(string name) => (Monster)DrawnObject.GetDefObject(name == "weak" ? Weak : Strong)![0];
    }
}
