namespace MyGame;

/// <summary>Looks for blocked words in what players write. Blanks, signs and letters between their characters do not hide them, ideographs do.</summary>
public sealed partial class ContentCheck : SingletonClass<ContentCheck>
{
    const char FirstIdeograph = '\u4e00', LastIdeograph = '\u9fff', Mask = '*';

    public bool FindSensitiveWords2(string text) => WordsCheck2(text);

    public bool WordsCheck2(string text)
    {
        for (int start = 0; start < text.Length; start++)
            if (WordAt(text, start) != null) return true;
        return false;
    }

    /// <summary>Places of the longest blocked word that begins there.</summary>
    static List<int>? WordAt(string text, int start)
    {
        var node = WordsLibrary.Instance.Library;
        List<int> places = [];
        int length = 0;
        for (int at = start; at < text.Length; at++)
        {
            if (node.Next(text[at]) is { } next)
            {
                node = next;
                places.Add(at);
                if (node.IsEnd) length = places.Count;
            }
            else if (at == start || text[at] is >= FirstIdeograph and <= LastIdeograph) break;
        }
        return length > 0 ? places[..length] : null;
    }
}
