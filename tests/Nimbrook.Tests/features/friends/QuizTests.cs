/*
 * Checks the weekly question in two ways. The first test plays fifteen weeks in one game and
 * writes the row of right answers and the extra gifts into one string. The second stops the
 * program at each copy the store makes during an answer, starts again from there and expects the
 * same ship. AnswerOnce serves both its first run and its restarts.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Odda's question of the week.</summary>
public class QuizTests
{
    static readonly DateTime monday = new(2026, 3, 2, 9, 0, 0);

    static FunQAManager Quiz => FunQAManager.Instance;

    /// <summary>Week by week: right or wrong, and what came besides the prize.</summary>
    [Fact]
    public void Right_answers_in_a_row_bring_more_and_a_wrong_one_begins_anew() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, monday);
        string seen = "";
        int week = 0;
        var asked = new List<string>();
        // One letter is one week, r for right and w for wrong. After three right and one wrong the
        // count begins at 1 again.
        foreach (char answer in "rrrwrrrrrrrrrrr")
        {
            MergeChallengeTests.SetDate(monday.AddDays(7 * week++));
            Quiz.UpdateNewQA();
            Assert.True(Quiz.OpenNow && !FunQAManager.FinishedThisWeek);
            // Sorted, the order of the answers must be 0, 1, 2 and so on: each answer is shown
            // once, however they are shuffled.
            Assert.Equal(Enumerable.Range(0, Quiz.TodayQA!.Answers.Count), Quiz.OrderSort.Order());
            Assert.NotEqual(Quiz.TodayQA.QuestionKey, asked.LastOrDefault());
            asked.Add(Quiz.TodayQA.QuestionKey);

            var gifts = Quiz.Answer(answer == 'r')!;
            Assert.Null(Quiz.Answer(isRight: true));                // one try
            // A wrong answer gives an empty list, while null is kept for a question that can no
            // longer be answered.
            Assert.Equal(answer == 'r', gifts.Count > 0);
            Assert.All(gifts, static gift => Assert.True(MatchObjectDefinition.ContainsKey(gift.goodsName), gift.goodsName));
            // The first gift is the usual prize and is left out. What remains shows extras at the
            // third, fifth and tenth right answer, the tenth appearing as 0.
            seen += answer == 'r' ? $"{FunQAManager.ComboIndex}{string.Concat(gifts.Skip(1).Select(static gift => $" {gift.goodsName} "))}" : "-";
        }
        Assert.Equal("123 Mystery_Egg_1_Nest -123 Mystery_Egg_1_Nest 45 Premium_4_Root 67890 Element_SoulEgg_6 1", seen);
        Assert.Empty(game.Errors);
    });

    /// <summary>The third right answer in a row brings a nest besides the prize: both, once, wherever the program stops.</summary>
    [Fact]
    public void An_answer_and_what_it_brings_are_one_step()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = MergeChallengeTests.Start(store, folder, monday);
            // With two right answers already counted, the next one is the third and brings the
            // nest.
            LocalSaveManager.SetInt(Consts.FunQAManager_CamboReward, 2);
            store.IsCopying = true;
            Assert.Equal((1, 2), AnswerOnce(game));
            store.IsCopying = false;
        });

        string[] stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.True(stops.Length > 1);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = MergeChallengeTests.Start(StoppableStore.Read(stop), stop, monday);
            // If the copy already holds the answer, answering again must add nothing; if not, it
            // must bring both. Either way the ship ends with one nest and two kinds.
            Assert.Equal((Path.GetFileName(stop), (1, 2)), (Path.GetFileName(stop), AnswerOnce(game)));
        });
    }

    static (int Nests, int Kinds) AnswerOnce(GameHost game)
    {
        Quiz.UpdateNewQA();
        Quiz.Answer(isRight: true);
        game.Seconds(1);
        var ship = GoodsShipManager.Instance.GetPrefabNameFromGoodsShip();
        return (ship.GetValueOrDefault("Mystery_Egg_1_Nest"), ship.Count);
    }
}
