using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class PurchaseLockTests
{
    static readonly string[] words = ["zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine"];

    /// <summary>Whoever reads the words locks buying and unlocks it again. Other numbers bring new words, and the old ones are worth nothing.</summary>
    [Fact]
    public void Four_words_lock_and_unlock_buying()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            game.Tap("Btn_Settings");
            game.Seconds(1);
            foreach (bool isLocked in (bool[])[true, false])
            {
                game.Tap("UIPanel_Setting/Container/More/Lock");
                game.Seconds(1);
                game.Tap("Change");
                game.Seconds(1);
                var dialog = Node.Named("UIPanel_DisablePurchaseToggle")!.Get<Modal_NoPurchaseModeToggle>()!;
                string first = Read(dialog);
                dialog.m_input.Text = first + "0";
                game.Tap("Ok");
                Assert.NotEqual(first, Read(dialog));
                Assert.Equal(!isLocked, Game.NoPurchaseModeOn);

                dialog.m_input.Text = string.Join(' ', Read(dialog).AsEnumerable());
                game.Tap("Ok");
                game.Seconds(1);
                Assert.Equal((isLocked, !isLocked, isLocked), (Game.NoPurchaseModeOn, Game.CanMakePurchase, QmSaveLoad.Load<SaveData_Settings>(QmSaveLoad.SETTINGS)!.m_noPurchaseModeOn));
                game.Tap("Ok");
                game.Seconds(1);
            }
            Assert.Empty(Report.Errors);
        });
    }

    static string Read(Modal_NoPurchaseModeToggle dialog) => string.Concat(dialog.m_codeLabel.Text.Split(' ').Select(static word => Array.IndexOf(words, word)));
}
