namespace Nimbrook;

/// <summary>Small movements of things on the board. They show what has happened and decide nothing.</summary>
public static partial class ObjectAnim
{
    public static void PlayNewObjectAppear(DrawnObject obj) => NotBuilt.Yet("movements of objects");
}
