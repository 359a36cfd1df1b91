namespace Nimbrook;

// The way to the page about it, in the first book that has one.
public sealed partial class Component_ObjectInfoBar
{
    public Node InfoBtn = null!;                        // filled by the template

    void ShowWayToBook(MatchObjectDefinition kind) => InfoBtn.IsOn = Features.PagesOf(kind).Any();

    public void ObjectChainInfoButtonClicked()
    {
        if (m_activeInfoObject.Alive() is { Definition: { } kind }) Features.PagesOf(kind).FirstOrDefault()?.Invoke();
    }
}
