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
        foreach (char answer in "rrrwrrrrrrrrrrr")
        {
            MergeChallengeTests.SetDate(monday.AddDays(7 * week++));
            Quiz.UpdateNewQA();
            Assert.True(Quiz.OpenNow && !FunQAManager.FinishedThisWeek);
            Assert.Equal(Enumerable.Range(0, Quiz.TodayQA!.Answers.Count), Quiz.OrderSort.Order());
            Assert.NotEqual(Quiz.TodayQA.QuestionKey, asked.LastOrDefault());
            asked.Add(Quiz.TodayQA.QuestionKey);

            var gifts = Quiz.Answer(answer == 'r')!;
            Assert.Null(Quiz.Answer(isRight: true));                // one try
            Assert.Equal(answer == 'r', gifts.Count > 0);
            Assert.All(gifts, static gift => Assert.True(MatchObjectDefinition.ContainsKey(gift.goodsName), gift.goodsName));
            seen += answer == 'r' ? $"{FunQAManager.ComboIndex}{string.Concat(gifts.Skip(1).Select(static gift => $" {gift.goodsName} "))}" : "-";
        }
        Assert.Equal("123 Mystery_Egg_1_Nest -123 Mystery_Egg_1_Nest 45 Premium_4_Root 67890 Element_SoulEgg_6 1", seen);
        Assert.Empty(game.Errors);
    });
}
