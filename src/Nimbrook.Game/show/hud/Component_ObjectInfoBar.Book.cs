namespace Nimbrook;

// Brooklings and their eggs have a page in the book.
public sealed partial class Component_ObjectInfoBar
{
    const float WidthOfWords = 436, WidthBesideBook = 356;

    void ShowWayToBook(MatchObjectDefinition kind)
    {
        InfoBtn.IsOn = ElvesBook.IsOpenToPlayer && ElvesBreed.Of(kind) != null;
        float width = InfoBtn.IsOn ? WidthBesideBook : WidthOfWords;
        foreach (var line in (ReadOnlySpan<Label>)[ObjectName, ObjectTier, ObjectDesc])
        {
            line.Node.Position = line.Node.Position with { X = line.Node.Position.X + (width - line.Size.X) / 2 };
            line.Size = line.Size with { X = width };
        }
    }

    public void ObjectChainInfoButtonClicked()
    {
        if (m_activeInfoObject.Alive() is { Definition: { } kind }) ElvesBookView.OpenAt(kind);
    }
}
