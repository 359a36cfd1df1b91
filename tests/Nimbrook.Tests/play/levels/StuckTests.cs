using Xunit;

namespace Nimbrook.Tests;

public class StuckTests
{
    const string Islet = "Level_2_2", Statue = "GaiaStatue_Broken_Root";

    /// <summary>Three statues win this islet, and one lies at the rim of the hushed land. All else on healed land has been used up.</summary>
    [Theory]
    [InlineData(2, "", false)]
    [InlineData(1, "", true)]
    [InlineData(1, "Life_Orb_1_Root", false)]
    [InlineData(1, "Dreamflower_3", true)]
    [InlineData(1, "Dreamflower_3 Dragon_Crimson_1_Root", false)]             // it will gather dew
    public void Whoever_can_do_nothing_more_is_told_to_start_over(int statues, string others, bool isStuck) => Fresh.Start($"{statues}|{others}|{isStuck}", static row =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path, level: Islet);
        PlayedStart.Enter(game);
        Assert.True(game.Until(static () => Game.CurrentLevelID == Islet && UIManager.HasUI() && Game.Instance.CurrentLevel!.m_state == LevelStateID.Playing, atMostSeconds: 30));
        UIManager.Instance.CloseAllUI();                    // what it asks for
        game.Seconds(2);
        TomeTip.ForceComplete();
        Assert.False(StuckHint.IsStuck);

        string[] cells = row.Split('|');
        var kept = DrawnObject.GetDefObject(Statue)!.Where(static thing => !thing.Dead).Take(int.Parse(cells[0])).ToList();
        foreach (var thing in DrawnObject.GetAllDrawnObjects())
            if (!thing.Dead && !kept.Contains(thing)) thing.DestroyDrawnObject_Immediate();
        foreach (string other in cells[1].Split(' ', StringSplitOptions.RemoveEmptyEntries)) _ = DrawnObject.CreateInFreeCell(other);
        Assert.Equal(bool.Parse(cells[2]), game.Until(static () => TomeTip.GetTip("Tip_NothingLeft")!.IsOnDisplay, atMostSeconds: 60));
    });
}
