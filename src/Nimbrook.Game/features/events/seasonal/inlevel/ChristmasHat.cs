namespace Nimbrook;

/// <summary>Something that is only there in December.</summary>
public sealed class ChristmasHat : Component
{
    const int DECEMBER = 12;

    protected override void OnStarted() => CheckForRemoval();

    void CheckForRemoval()
    {
        if (TimeC.Cn.Now.Month != DECEMBER) Node.IsOn = false;
    }
}
