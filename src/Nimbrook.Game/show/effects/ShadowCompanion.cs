namespace Nimbrook;

/// <summary>Sits on the shadow of a thing. What is carried, or shown on a panel, has none.</summary>
public sealed class ShadowCompanion : Component
{
    public void TurnOnShadow() => Node.IsOn = true;
    public void TurnOffShadow() => Node.IsOn = false;
}
