namespace Nimbrook;

/// <summary>While a panel with it is shown, the level stands still.</summary>
public sealed partial class Component_Vexa_IsModal : Component
{
    List<Component_Vexa_IsModal>? pausers;      // of the level in which it was shown

    static List<Component_Vexa_IsModal>? Pausers => Game.Instance ? Game.Instance.CurrentLevel?.ActivePausers : null;

    public static bool AreAnyPopupsShowing => Pausers is { Count: > 0 } || UIManager.HasUI();

    protected override void OnShown()
    {
        pausers = Pausers;
        pausers?.Add(this);
    }

    protected override void OnHidden() => pausers?.Remove(this);
}
