namespace Nimbrook;

public enum FunQAType { None = -1, Single, Custom }

/// <summary>One of Odda's questions.</summary>
/// <param name="Type">Custom: the player writes, and whatever he writes is right.</param>
/// <param name="Answers">Terms. The first is the right one, or the hint for who writes.</param>
public sealed record FunQAData(FunQAType Type, string QuestionKey, IReadOnlyList<string> Answers)
{
    const string Sheet = "FriendQuiz";

    public static IReadOnlyList<FunQAData> LoadData() => [.. new ExcelTextDatabase().InitByResources(Sheet).Rows.Where(static row => row.Cell("SaveID").String != "").Select(Read)];

    static FunQAData Read(ExcelRow row)
    {
        List<string> answers = [.. new[] { "KeyA1", "KeyA2", "KeyA3", "KeyA4" }.Select(column => row.Cell(column).String).Where(static answer => answer != "")];
        if (Enum.TryParse(row.Cell("Type").String, out FunQAType type) && type != FunQAType.None) return new(type, row.Cell("KeyQ1").String, answers);

        Log.Error($"{Sheet}: {row.Cell("SaveID").String} is neither {FunQAType.Single} nor {FunQAType.Custom}");
        return new(answers.Count > 0 ? FunQAType.Single : FunQAType.None, row.Cell("KeyQ1").String, answers);
    }
}
