namespace Nimbrook;

/// <summary>A bar that is as long as the way that it tells of.</summary>
public sealed class Component_LongerBar : Component
{
    public List<Widget> Parts = [];                     // from the template: all that grow with it

    float added;

    public void Lengthen(float by)
    {
        foreach (var part in Parts) part.Size = part.Size with { X = part.Size.X + by - added };
        added = by;
    }
}
