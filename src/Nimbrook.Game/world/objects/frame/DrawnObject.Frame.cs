namespace Nimbrook;

// An idle object without a running timer sleeps: it gets no frames until it is woken.
public partial class DrawnObject
{
    public virtual void WakeUp() => IsOn = true;
    public virtual void Sleep() => IsOn = false;
    public virtual bool HasActiveTimers() => NotBuilt.Yet("timers of objects", false);

    /// <summary>False when its state refuses to die.</summary>
    public bool TrySetToSetToDying(DeathReasonID reason, bool instakillOverride = false, float timeToShrinkAndDie = 0.5f) => NotBuilt.Yet("dying", false);
}
