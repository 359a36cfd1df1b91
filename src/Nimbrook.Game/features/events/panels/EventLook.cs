namespace Nimbrook;

/// <summary>Gives the panels of a driftland its colours, its frame and somebody from there. The template is "Look_" and the name of the land; without one a panel stays as dark as the night.</summary>
public sealed class EventLook : Component
{
    Node? look;

    protected override void OnCreated()
    {
        if (EventArea.Here is { } here) Show(here.Current);
    }

    public void Show(EventLevelID land)
    {
        look.Alive()?.Destroy();
        look = PrefabDB.Find($"Look_{land}").Alive()?.Create(Node);
    }
}
