namespace Nimbrook;

/// <summary>While a panel with it is shown, the level stands still.</summary>
public sealed partial class Component_Vexa_IsModal : Component
{
    public static bool AreAnyPopupsShowing => NotBuilt.Yet("panels", false);
}
