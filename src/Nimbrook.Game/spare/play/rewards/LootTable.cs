namespace Nimbrook;

public partial class LootTable
{
    public bool IsSingetonLoot => !IsTable(name);
}
