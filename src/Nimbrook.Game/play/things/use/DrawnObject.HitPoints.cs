namespace Nimbrook;

public partial class DrawnObject
{
    public bool Killed;                                 // by lost hit points, which change no more

    /// <summary>True when it died of it.</summary>
    public bool DoDamage(float amount) => NotBuilt.Yet("hit points", false);

    protected virtual void DieFromNoHP() => NotBuilt.Yet("hit points");
}
