namespace Nimbrook;

public partial class EnemyDirector
{
    public bool SetupComplete => Scenario != null;
}
