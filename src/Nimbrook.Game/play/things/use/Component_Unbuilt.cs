namespace Nimbrook;

/// <summary>Its thing is not there before it is built: a creature begins, then a clock goes on. Until then it merges with nothing.</summary>
public abstract class Component_Unbuilt : Component
{
    /// <summary>A creature has to begin.</summary>
    public abstract bool needActivate { get; }

    /// <summary>Work of one frame. True when the creature has done its part, and the clock runs.</summary>
    public abstract bool TryBegin(float secondsOfWork);
}
