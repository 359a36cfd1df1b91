namespace Nimbrook;

public partial class MatchObjectDefinition
{
    public string ProjectileID_BasicAttack = "";        // none: it never fights
    public float AttackInitiationRange;                 // how near somebody has to be
    public RangeF? AttackDistanceRange;                 // kept while it fights

    public ProjectileDefinition? BasicAttackProjectile => ProjectileDefinition.TryGetDef(ProjectileID_BasicAttack);

    void ReadFighting(ExcelRow row)
    {
        ProjectileID_BasicAttack = row.Cell("Projectile ID: Basic Attack").String;
        AttackInitiationRange = row.Cell("Attack Initiation Range").Float;
        AttackDistanceRange = row.Cell("Attack Distance Range").RangeF;
    }
}
