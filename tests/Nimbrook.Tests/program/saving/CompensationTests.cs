using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class CompensationTests
{
    [Fact]
    public void It_comes_once_also_when_one_taps_beside_it() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, new(2026, 3, 2, 9, 0, 0));
        int before = Currencies.Premium;
        for (int time = 0; time < 2; time++)
        {
            UIManager.Instance.OpenUIPanel(Consts.UIPanel_CompensateTips);
            game.Seconds(2);
            UIManager.Instance.GetLastShowingUI()!.TapBeside();
            game.Seconds(2);
            Assert.False(UIManager.HasUI());
            Assert.Equal(before + 200, Currencies.Premium);
        }
    });
}
