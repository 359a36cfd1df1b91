using System.Globalization;

namespace Nimbrook.Engine;

/// <summary>A line that is being written, with its caret and what is selected.</summary>
/// <remarks>Places count characters, but lie only between signs as the player sees them: a flag or an accented letter is never cut.</remarks>
sealed class EditedLine
{
    int anchor;                                             // the end of the selection that stays

    public string Text { get; private set; } = "";
    public int Caret { get; private set; }
    public int MaxLength { get; set; }                      // in signs; 0: any

    public int From => Math.Min(Caret, anchor);
    public int To => Math.Max(Caret, anchor);
    public string Selected => Text[From..To];

    /// <summary>By the program. The caret stays when it can.</summary>
    public void Replace(string text)
    {
        bool wasAtEnd = Caret == Text.Length;
        Text = text;
        Caret = anchor = wasAtEnd ? text.Length : Between(Math.Min(Caret, text.Length));
    }

    public void MoveTo(int place, bool select = false)
    {
        Caret = place;
        if (!select) anchor = place;
    }

    public void Select(int from, int to) => (anchor, Caret) = (from, to);

    /// <summary>Takes the place of what is selected. It is one line, and what is too long is cut off.</summary>
    public void Insert(string typed)
    {
        typed = string.Concat(typed.ReplaceLineEndings(" ").Where(static character => !char.IsControl(character)));
        string rest = Text[..From] + Text[To..];
        int room = MaxLength > 0 ? Math.Max(0, MaxLength - Length(rest)) : int.MaxValue;
        if (Length(typed) > room) typed = room == 0 ? "" : new StringInfo(typed).SubstringByTextElements(0, room);
        int place = From + typed.Length;
        Text = rest.Insert(From, typed);
        MoveTo(place);
    }

    /// <summary>What is selected, else everything from the caret to a place.</summary>
    public void RemoveTo(int place)
    {
        if (From == To) Caret = place;
        int from = From;
        Text = Text.Remove(from, To - from);
        MoveTo(from);
    }

    public int After(int place) => place >= Text.Length ? Text.Length : place + StringInfo.GetNextTextElementLength(Text, place);

    public int Before(int place) => place == 0 ? 0 : Between(place - 1);

    public int WordAfter(int place)
    {
        while (place < Text.Length && !IsBlank(place)) place = After(place);
        while (place < Text.Length && IsBlank(place)) place = After(place);
        return place;
    }

    public int WordBefore(int place)
    {
        while (place > 0 && IsBlank(Before(place))) place = Before(place);
        while (place > 0 && !IsBlank(Before(place))) place = Before(place);
        return place;
    }

    /// <summary>The last place between two signs up to here.</summary>
    int Between(int limit)
    {
        int place = 0;
        while (place < Text.Length && After(place) <= limit) place = After(place);
        return place;
    }

    bool IsBlank(int place) => char.IsWhiteSpace(Text[place]);
    static int Length(string text) => new StringInfo(text).LengthInTextElements;
}
