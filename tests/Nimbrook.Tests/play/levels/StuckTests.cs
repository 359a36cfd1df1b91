using Xunit;

namespace Nimbrook.Tests;

public class StuckTests
{
    const string OneStatue = "Level_1_2", Statues = "Level_2_2", Gates = "Level_3_1", Statue = "GaiaStatue_Broken_Root";

    /// <summary>Three statues win the first islet, and one lies at the rim of the hushed land. On the other one there is light, but under mist. All else on healed land has been used up.</summary>
    [Theory]
    [InlineData(Statues, 2, "", "")]
    [InlineData(Statues, 1, "", StuckHint.NothingLeft)]
    [InlineData(Statues, 1, "Life_Orb_1_Root", "")]
    [InlineData(Statues, 1, "Dreamflower_3", StuckHint.NothingLeft)]
    [InlineData(Statues, 1, "Dreamflower_3 Dragon_Crimson_1_Root", "")]    // it will gather dew
    [InlineData(Statues, 1, "Dragon_Green_0 Dragon_Green_0 Element_SoulEgg_6", "")]
    [InlineData(OneStatue, 0, "Magic_Coin_1_Root Magic_Coin_1_Root Magic_Coin_1_Root", StuckHint.CannotWin)]      // they merge, and what for?
    [InlineData(Gates, 0, "", StuckHint.NothingLeft)]
    [InlineData(Gates, 0, "Gate_Key_Root", "")]
    public void Whoever_can_do_nothing_more_is_told_to_start_over(string islet, int statues, string others, string told) => Fresh.Start(islet, statues, others, told, static (islet, statues, others, expected) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path, level: islet);
        PlayedStart.Enter(game);
        Assert.True(game.Until(() => Game.CurrentLevelID == islet && UIManager.HasUI() && Game.Instance.CurrentLevel!.m_state == LevelStateID.Playing, atMostSeconds: 30));
        UIManager.Instance.CloseAllUI();                    // what it asks for
        game.Seconds(2);
        TomeTip.ForceComplete();
        Assert.False(StuckHint.IsStuck);

        var kept = DrawnObject.GetAllDrawnObjects().Where(static thing => thing.GetPrefabName == Statue && !thing.Dead).Take(statues).ToList();
        foreach (var thing in DrawnObject.GetAllDrawnObjects())
            if (thing is { Dead: false, InFog: false } && !kept.Contains(thing)) thing.DestroyDrawnObject_Immediate();
        foreach (string other in others.Split(' ', StringSplitOptions.RemoveEmptyEntries)) _ = DrawnObject.CreateInFreeCell(other);
        string told = "";
        game.Until(
            () => (told = Array.Find([StuckHint.NothingLeft, StuckHint.CannotWin], static tip => TomeTip.GetTip(tip)!.IsOnDisplay) ?? "") != "",
            atMostSeconds: 120);            // a bubble that passes by might still help
        Assert.Equal(expected, told);
        if (told == "") return;

        game.Tap("Way");
        Assert.True(game.Until(static () => UIManager.IsShown(Consts.UIPanel_CommonPopupSmall), atMostSeconds: 5));
    });
}
