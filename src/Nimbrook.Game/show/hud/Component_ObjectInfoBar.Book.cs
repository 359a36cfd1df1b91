namespace Nimbrook;

// Brooklings and their eggs have a page in the book.
public sealed partial class Component_ObjectInfoBar
{
    public Node InfoBtn = null!;                        // filled by the template

    void ShowWayToBook(MatchObjectDefinition kind) => InfoBtn.IsOn = ElvesBook.IsOpenToPlayer && ElvesBreed.Of(kind) != null;

    public void ObjectChainInfoButtonClicked()
    {
        if (m_activeInfoObject.Alive() is { Definition: { } kind }) ElvesBookView.OpenAt(kind);
    }
}
