namespace Nimbrook;

// A portal that was merged on an islet calls a creature from the camp.
public static partial class CustomCalls
{
    const float AbovePortal = -0.5f;

    public static void Created_DragonPortal_Random(DrawnObject portal) => SummonDragonFromPortal(portal, MonsterTypeID.RANDOM).Forget();
    public static void Created_DragonPortal_Harvester(DrawnObject portal) => SummonDragonFromPortal(portal, MonsterTypeID.Harvester).Forget();
    public static void Created_DragonPortal_Trophy(DrawnObject portal) => SummonDragonFromPortal(portal, MonsterTypeID.Trophy).Forget();
    public static void Created_DragonPortal_Defender(DrawnObject portal) => SummonDragonFromPortal(portal, MonsterTypeID.Defender).Forget();
    public static void Created_DragonPortal_Zoomer(DrawnObject portal) => SummonDragonFromPortal(portal, MonsterTypeID.Zoomer).Forget();

    public static void Created_PlayFireworks_1(DrawnObject thing)
    {
        if (thing.CreatedByMatch) Globals.Instance.PlayFireworksAt(1, thing.Position2D);
    }

    /// <summary>Where there is none of the kind, somebody else comes.</summary>
    static async Task SummonDragonFromPortal(DrawnObject portal, MonsterTypeID type)
    {
        if (!portal.CreatedByMatch || Game.InAHomeArea) return;

        var called = OwnedMonsterManager.GetMonsterOfTypeFromHomeArea(type, allowMonstersThatAreCarryingSomething: false)
            ?? OwnedMonsterManager.GetMonsterOfTypeFromHomeArea(MonsterTypeID.RANDOM, allowMonstersThatAreCarryingSomething: false);
        if (called == null)
        {
            FloatingText.CreateInfoText(LanguageManager.GetText("Script/NoDragonsToSummon"), InfoTextColorID.Red, portal);
            return;
        }

        var place = portal.Position2D;
        if (await DrawnObject.LoadFromSave_Entity(called.At(new(place, 0))) is not Monster creature) return;

        creature.SetRootPosition(place);
        ObjectAnim.PlayNewObjectAppear(creature);
        creature.AttachParticles(PrefabDB.kPrefabName_Particles_ShopBuyImpact, AbovePortal);
        FloatingText.CreateInfoText(LanguageManager.GetText("Script/SummonedFromCamp"), InfoTextColorID.Green, creature);
    }
}
