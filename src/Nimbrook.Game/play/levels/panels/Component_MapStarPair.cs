namespace Nimbrook;

/// <summary>A star of a level on the map, earned or not.</summary>
public sealed class Component_MapStarPair : Component
{
    public Node Star_Unfilled = null!, Star_Filled = null!;     // from the template

    public void SetStarFill(bool filled) => (Star_Filled.IsOn, Star_Unfilled.IsOn) = (filled, !filled);
}
