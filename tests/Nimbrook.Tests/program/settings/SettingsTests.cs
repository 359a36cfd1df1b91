using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class SettingsTests
{
    [Fact]
    public void What_is_set_is_there_after_a_restart()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(folder);
            game.Tap("Btn_Enter");
            Assert.True(game.Until(static () => Game.InAHomeArea && Game.HasResetMainPanel));
            PlayedStart.SkipLessons(game);
            game.Tap("Btn_Settings");
            game.Seconds(1);
            game.Tap("Five/Switch");
            game.Drag("Sound/Bar/Thumb", "Sound/Bar");
            Assert.InRange(Game.Instance.audioVolume, 0.4f, 0.6f);
            game.Tap("Close");
            game.Seconds(2);
            Assert.False(UIManager.HasUI());

            Game.Instance.LoadLevel("Level_1_2");
            Assert.True(game.Until(static () => Game.InALevelArea && Game.GameState == GameStateID.InLevel && !Game.IsChangingScenes));
            game.Seconds(3);
            game.Tap("Btn_Settings");
            game.Seconds(1);
            Assert.False(MergeRules.Here.PrefersFive);              // there the player chooses anew
            game.Tap("Overlap/Switch");
            Assert.True(MergeRules.Here.NeedsOverlap);
            game.Tap("Close");
            game.Seconds(2);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(folder);
            game.Seconds(0.1f);
            Assert.InRange(AudioManager.Volume, 0.4f, 0.6f);        // on the start screen already
            Assert.True(game.Until(static () => Game.InALevelArea));
            Assert.Equal((true, false), (Game.PreferDragonMerge5, Game.CampMergeRequiresOverlapToInitiate));
            Assert.True(Game.Level_CampMergeRequiresOverlapToInitiate);
            Assert.InRange(Game.Instance.audioVolume, 0.4f, 0.6f);
        });
    }

    static GameHost Start(string folder) => GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader")
    {
        Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = new JournalStore(Path.Combine(folder, "settings")), Seed = 5,
    });
}
