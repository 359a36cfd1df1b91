namespace Nimbrook;

/// <summary>Lets living land, or a living thing, look dead because nothing living can reach it.</summary>
public sealed class Component_FilledDeathColor : Component
{
    internal const int UsualLevel = 4;

    public event Action? Event_OnRevived;

    public bool Destroyed;                              // the colour is back, and this is on its way out

    HushedLook? look;

    public void SetFillLevel(int fillLevel)
    {
        if (Component_FilledWithDeath.DeadLevels.TryGetValue(fillLevel, out var level)) (look ??= new(Node)).Show(level);
        else Log.Error($"There is no dead land of level {fillLevel} whose colour could be shown.");
    }

    public void RemoveFillDeathColor()
    {
        if (Destroyed) return;

        Destroyed = true;
        Destroy();
        look?.Restore();
        Event_OnRevived?.Invoke();
    }
}
