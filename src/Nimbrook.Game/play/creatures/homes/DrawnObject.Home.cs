namespace Nimbrook;

public partial class DrawnObject
{
    /// <summary>The burrow that it is, if it is one.</summary>
    public Component_MonsterHome? Home => Node.Get<Component_MonsterHome>();
}
