namespace MyGame;

public partial class ContentCheck
{
    /// <summary>The characters of all blocked words by their place.</summary>
    public Dictionary<int, char> WordsCheck(string text)
    {
        var found = new Dictionary<int, char>();
        for (int start = 0; start < text.Length; start++)
            foreach (int place in WordAt(text, start) ?? []) found[place] = text[place];
        return found;
    }

    /// <summary>The text with stars in the place of blocked words.</summary>
    public string FindSensitiveWords(string text)
    {
        char[] masked = text.ToCharArray();
        foreach (int place in WordsCheck(text).Keys) masked[place] = Mask;
        return new(masked);
    }
}
