namespace Nimbrook;

// The way to the page about it, in the first book that has one.
public sealed partial class Component_ObjectInfoBar
{
    public Node InfoBtn = null!;                        // filled by the template

    void ShowWayToBook(MatchObjectDefinition kind) => InfoBtn.IsOn = PageOf(kind) != null;

    static Action? PageOf(MatchObjectDefinition kind)
    {
        foreach (var feature in Features.All)
            if (feature.PageOf?.Invoke(kind) is { } open) return open;
        return null;
    }

    public void ObjectChainInfoButtonClicked()
    {
        if (m_activeInfoObject.Alive() is { Definition: { } kind }) PageOf(kind)?.Invoke();
    }
}
