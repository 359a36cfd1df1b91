namespace Nimbrook;

// Brooklings and their eggs have a page in their own book, all else that can be found has one in the other.
public sealed partial class Component_ObjectInfoBar
{
    public Node InfoBtn = null!;                        // filled by the template

    void ShowWayToBook(MatchObjectDefinition kind) => InfoBtn.IsOn = IsInElvesBook(kind) || Features.PageOf(kind) != null;

    static bool IsInElvesBook(MatchObjectDefinition kind) => ElvesBook.IsOpenToPlayer && ElvesBreed.Of(kind) != null;

    public void ObjectChainInfoButtonClicked()
    {
        if (m_activeInfoObject.Alive() is not { Definition: { } kind }) return;

        if (IsInElvesBook(kind)) ElvesBookView.OpenAt(kind);
        else Features.PageOf(kind)?.Invoke();
    }
}
