using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>
/// Finds what the game itself says about a question (<c>content/platform/help.tsv</c>), in the player's language. It knows no grammar: what
/// counts are pieces of words that few texts have. A text that has little of the question is no answer.
/// </summary>
static class HelpAnswers
{
    const int Letters = 4, Signs = 2;                   // in a piece: of words, and where a sign is a word
    const float Enough = 2.5f, ShareOfQuestion = 0.5f;

    static readonly (string Title, string Text)[] known = [.. Table.Rows("help").Select(static row => (row[0], row[1]))];

    public static string? To(string question)
    {
        var asked = Pieces(question);
        var texts = known.Select(static one => (Answer: Label.Translated(one.Text), Pieces: Pieces($"{Label.Translated(one.Title)} {Label.Translated(one.Text)}"))).ToList();
        var weights = asked.ToDictionary(static piece => piece, piece => MathF.Log(texts.Count / (float)Math.Max(1, texts.Count(text => text.Pieces.Contains(piece)))));
        var (answer, worth) = texts.Select(text => (text.Answer, asked.Where(text.Pieces.Contains).Sum(piece => weights[piece]))).MaxBy(static one => one.Item2);
        return worth >= Enough && worth >= ShareOfQuestion * weights.Values.Sum() ? answer : null;
    }

    static HashSet<string> Pieces(string text)
    {
        var pieces = new HashSet<string>();
        foreach (string word in new string([.. text.ToLowerInvariant().Select(static sign => char.IsLetter(sign) ? sign : ' ')]).Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            int length = word[0] > '\u2e80' ? Signs : Letters;
            for (int i = 0; i + length <= word.Length; i++) pieces.Add(word.Substring(i, length));
            if (word.Length == Letters - 1) pieces.Add(word);       // egg, dew
        }
        return pieces;
    }
}
