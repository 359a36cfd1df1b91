using Brevin;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>A lesson comes only when its things lie as the map has them. Whatever the player did before, none waits for ever.</summary>
public class LessonStateTests
{

    static readonly (string Change, Action Do, TutorStep Lesson, LessonState State)[] day =
    [
        ("as the map has it", static () => { }, TutorStep.SD_DragonEggs, LessonState.Ready),
        ("nothing glows yet", static () => { }, TutorStep.SD_MergeStep1, LessonState.Coming),
        ("another thing lies in the way", static () => Move((18, 13), (20, 12)), TutorStep.SD_DragonEggs, LessonState.Over),
        ("it is put back", static () => Move((20, 12), (18, 13)), TutorStep.SD_DragonEggs, LessonState.Ready),
        ("an egg has been moved", static () => Move((21, 11), (20, 11)), TutorStep.SD_DragonEggs, LessonState.Over),
        ("somebody glows", static () => DrawnObject.TotalDragonPower = 1, TutorStep.SD_MergeStep1, LessonState.Coming),
        ("and the next ones wait with it", static () => { }, TutorStep.SD_MergeStep3, LessonState.Coming),
        ("the mist lifts", static () => Board.Instance.OpenLand(FogGroupID.A0), TutorStep.SD_MergeStep1, LessonState.Coming),
        ("it is gone", static () => Board.Instance.UncoverAll(), TutorStep.SD_MergeStep1, LessonState.Ready),
        ("a tuft is gone", static () => At(22, 14).DestroyDrawnObject_Immediate(), TutorStep.SD_MergeStep1, LessonState.Over),
        ("its seed never came", static () => { }, TutorStep.SD_MergeStep2, LessonState.Over),
        ("pebble eggs lie where they were", static () => { }, TutorStep.SD_MergeStep3, LessonState.Ready),
        ("the next land is there", static () => Board.Instance.OpenLand(FogGroupID.A), TutorStep.SD_MergeStep3, LessonState.Over),
        ("with coins", static () => Board.Instance.UncoverAll(), TutorStep.Tip_TapCoin, LessonState.Ready),
        ("but no nest yet", static () => { }, TutorStep.Tome_TapEggNests, LessonState.Coming),
        ("all coins were taken", static () => DrawnObject.GetDefObject("Magic_Coin_1_Root")!.ToList().ForEach(static coin => coin.DestroyDrawnObject_Immediate()), TutorStep.Tip_TapCoin, LessonState.Over),
        ("a wish egg lies beside two eggs", static () => LayWishEgg(), TutorStep.Tip_SoulEgg2, LessonState.Ready),
        ("and a third one across the brook", static () => Lay("Dragon_Rock_0", 19, 13), TutorStep.Tip_SoulEgg2, LessonState.Coming),
        ("nobody sells rich land in the first half hour", static () => DrawnObject.TotalDragonPower = 30, TutorStep.Tip_PaidLand, LessonState.Coming),
        ("some of it is bought", static () => ShopSaveManager.TryBuyLand(PremiumCurrencyPackDefinition.PremiumLand2), TutorStep.Tip_PaidLand, LessonState.Over),
    ];

    /// <summary>Wick is about to tell of a button, and the player presses it before.</summary>
    [Fact]
    public void Nobody_tells_of_what_was_found() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        foreach (var step in new[] { TutorStep.Tip_TapCoin, TutorStep.Tip_NewPlayerRank }) UI_TutorManager.Instance.UpdateTutorState(step, true);
        DrawnObject.CreateInFreeCell("Magic_Coin_3_Root").Forget();
        game.Seconds(1);
        DrawnObject.GetDefObject("Magic_Coin_3_Root")!.Find(static coin => coin.AvailableForGeneralUse)!.Tapped();
        UIPanel_MainPanel.Press("BtnPos_NewPlayerRank");                         // there is none yet
        Assert.Equal((false, true), (IsPending(TutorStep.Tip_TapCoin), IsPending(TutorStep.Tip_NewPlayerRank)));

        Board.Instance.OpenLand(FogGroupID.H);
        DrawnObject.TotalDragonPower = 30;
        RisingOnTheChartsManager.Instance.BeginForNewcomer();
        UIPanel_MainPanel.Press("BtnPos_NewPlayerRank");
        Assert.False(IsPending(TutorStep.Tip_NewPlayerRank));
    });

    static bool IsPending(TutorStep step) => UI_TutorManager.Instance.GetTutorState(step);

    [Fact]
    public void The_board_says_what_comes_next()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            var found = new List<string>();
            foreach (var (change, act, lesson, _) in day)
            {
                act();
                found.Add($"{change}: {lesson} is {Lessons.State(lesson)}");
            }
            Assert.Equal(day.Select(static one => $"{one.Change}: {one.Lesson} is {one.State}"), found);
        });
    }

    static void LayWishEgg()
    {
        Board.Instance.OpenLand(FogGroupID.C);
        Board.Instance.UncoverAll();
        UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_SoulEgg1, false);
        foreach (var (x, y) in ((int, int)[])[(25, 14), (27, 14), (27, 13)]) At(x, y).DestroyDrawnObject_Immediate();
        Lay("Element_SoulEgg_6", 15, 18);
    }

    static void Lay(string kind, int x, int y)
    {
        var thing = DrawnObject.Make(kind)!;
        thing.OccupyMetaCell(Board.Instance.GetMetaCell(x, y, 1, 1)!);
        thing.Initialize();
    }

    static DrawnObject At(int x, int y) => Board.Instance.GetCell(x, y)!.Occupant!;

    static void Move((int X, int Y) from, (int X, int Y) to) => At(from.X, from.Y).OccupyMetaCell(Board.Instance.GetMetaCell(to.X, to.Y, 1, 1)!);
}
