using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

public partial class DrawnObject
{
    const float EffectInFront = -0.5f;
    const float SoonerOnIslets = 2;

    Timer? m_harvestTimeoutTimer;                       // nothing more can be fetched until it is done

    /// <summary>
    /// Takes a charge and makes what it yields, within this call. The caller owns that and has to put it somewhere in the same step. Null when
    /// there was nothing.
    /// </summary>
    public DrawnObject? Harvest()
    {
        GameActionHandler.RegisterAction(GameActionTypeID.HarvestFrom, this);
        var yield = MakeYield();
        if (Definition!.HarvestTimeoutSeconds > 0)
        {
            (m_harvestTimeoutTimer ??= new()).Set(Definition.HarvestTimeoutSeconds / (Game.InALevelArea ? SoonerOnIslets : 1));
            WakeUp();
        }
        if (Definition.HarvestIsExhaustible)
        {
            m_harvestChargesLeft--;
            RefreshShrinkScaleFromTapOrHarvest();
            if (m_harvestChargesLeft <= 0) TrySetToSetToDying(DeathReasonID.HarvestedAway);
        }
        return yield;
    }

    DrawnObject? MakeYield()
    {
        if (Definition!.HarvestLoot?.DropPrefab() is not { } name || HasCategory(CategoryID.Honeydew) || Make(name) is not { } yield) return null;

        yield.SetRootPosition(Position2D);
        yield.Initialize();
        GameActionHandler.RegisterAction(GameActionTypeID.Harvest, yield);
        GameActionHandler.RegisterAction(GameActionTypeID.HarvestTo, yield);
        return yield;
    }

    // On the beat of the one who works.
    public void ActivateHarvestVFX() => ShowActivity(PrefabDB.kPrefabName_Particles_HarvestActivity, "SFX_Bundle_HarvestSwoop");
    public void ActivateBuildVFX() => ShowActivity(PrefabDB.kPrefabName_Particles_BuildActivity, "SFX_Bundle_BuildSwoop");

    void ShowActivity(string particles, string sound)
    {
        Globals.CreateFromPrefabAt(PrefabDB.Find(particles), new(DrawnObjectPosition2D, Z + EffectInFront));
        AudioPlayer.PlaySound(sound);
    }
}
