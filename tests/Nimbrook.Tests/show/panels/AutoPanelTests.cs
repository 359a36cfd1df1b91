using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class AutoPanelTests
{
    /// <summary>"!" marks what the player asked for himself, "later" that he has arrived before, "clouds" that they have not parted yet.</summary>
    [Theory]
    [InlineData("a b c d", "a b c")]
    [InlineData("later a b c", "a b")]
    [InlineData("later a b c!", "a b c!")]
    [InlineData("clouds a b c d", "a b c")]
    [InlineData("a a", "a")]
    public void Panels_open_one_after_the_other_and_never_too_many(string asked, string opened) => Fresh.Start($"{asked}|{opened}", static row =>
    {
        string[] cells = row.Split('|');
        using var stage = new PanelStage();
        var seen = new List<string>();
        foreach (string what in cells[0].Split(' '))
            if (what == "later")
            {
                AutoPanelC.Instance.AutoShow();
                stage.Seconds(2);
            }
            else if (what == "clouds") CommonUISystem.IsOpeningCloudShowing = true;
            else AutoPanelC.Instance.SetAutoQueue(() => Open(what), ignoreLimit: what.EndsWith('!'), what == "a" ? OpenTimesKey.PrimaryPack : null);
        CommonUISystem.IsOpeningCloudShowing = false;
        UIManager.Instance.ProgressCallBack().Forget();

        for (int i = 0; i < 5; i++)
        {
            stage.Seconds(2);
            Assert.True(UIManager.GetShowingUIStackCount() <= 1);
            UIManager.Instance.CloseUIPanel(UIManager.Instance.GetLastShowingUI());
        }
        Assert.Equal(cells[1], string.Join(' ', seen));
        Assert.Equal((1, false), (AutoPanelC.Instance.GetOpenTimes(OpenTimesKey.PrimaryPack), AutoPanelC.Instance.CanShowToday(OpenTimesKey.PrimaryPack)));

        void Open(string name)
        {
            seen.Add(name);
            stage.Play("open " + name);
        }
    });
}
