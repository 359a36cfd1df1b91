namespace Nimbrook;

/// <summary>One kind of shot: a row of the sheet "Projectiles".</summary>
public sealed class ProjectileDefinition
{
    public static readonly UberDictionary<string, ProjectileDefinition> Definitions = new("Definitions", nameof(ProjectileDefinition));

    public string ID, PrefabName, HitParticleEffectPrefabName;
    public float MoveSpeed;                             // at most, in units a second
    public float SecondsToReload;
    public RangeF SecondsToFireRange;                   // held that long before it flies
    public int BulletsPerShot = 1;
    public float MultishotDelay;                        // seconds between the shots of a volley
    public float DamagePerHit;

    readonly string chamber, shoot, hit;                // sounds
    readonly AudioClipRef inChamberLoop;

    public bool HasMultishot => BulletsPerShot > 1;
    public string SFX_Chamber => chamber;
    public string SFX_Shoot => shoot;
    public string SFX_HitTarget => hit;
    public Sound? SFX_InChamberLoop => inChamberLoop.AudioClip;

    public ProjectileDefinition(ExcelRow row)
    {
        ID = row["Projectile ID"].String;
        PrefabName = row.Cell("Prefab").String;
        HitParticleEffectPrefabName = row.Cell("Hit Effect Prefab").String;
        MoveSpeed = row.Cell("Move Speed").Float;
        SecondsToReload = row.Cell("Reload Seconds").Float;
        float seconds = row.Cell("Seconds to Fire").Float, deviation = row.Cell("Seconds to Fire Deviation").Float;
        SecondsToFireRange = new(seconds - deviation, seconds + deviation);
        BulletsPerShot = row.Cell("Bullets per Shot").Int32;
        DamagePerHit = row.Cell("Damage per Hit").Float;
        (chamber, inChamberLoop, shoot, hit) = (row.Cell("SFX - Chamber").String, new(row.Cell("SFX - Loop").String), row.Cell("SFX - Shoot").String, row.Cell("SFX - Hit").String);
        if (!HasMultishot) return;

        MultishotDelay = row.Cell("Multishot Delay").Float;
        if (row.Cell("Multishot Delay") is { HasValue: false }) Log.Error($"projectile {ID} has several shots, but no delay between them");
    }

    public static void LoadProjectileDefinitions()
    {
        foreach (var row in new ExcelTextDatabase().InitByResources("Projectiles").Rows)
            if (row.Cell("Projectile ID") is { HasValue: true }) Definitions.Add(row["Projectile ID"].String, new(row));
    }

    public static ProjectileDefinition? TryGetDef(string id) => id != "" && Definitions.TryGetValue(id, out var found) ? found : null;
}
