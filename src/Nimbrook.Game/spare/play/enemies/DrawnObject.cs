/*
 * Tells enemies by their runtime type, so classes derived from Enemy count too.
 */
namespace Nimbrook;

public partial class DrawnObject
{
    public bool IsAnEnemy => this is Enemy;
}
