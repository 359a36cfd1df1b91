namespace Nimbrook;

// Dead or alive.
public sealed partial class Cell
{
    /// <summary>Set by whoever adds dead land or takes it away, who then calls Board.UpdateLists.</summary>
    public Component_FilledWithDeath? m_deathComponent;

    public Component_FilledWithDeath? DeathComponent => m_deathComponent.Alive();
    public bool Dead => m_deathComponent is { Destroyed: false };

    public void MakeDead(int deadLevel) => NotBuilt.Yet("dead land");
    public bool ForceReturnedToLife() => NotBuilt.Yet("dead land", false);

    public void TryInstantHeal()
    {
        if (Dead) m_deathComponent!.InstantHeal(1);
    }
}
