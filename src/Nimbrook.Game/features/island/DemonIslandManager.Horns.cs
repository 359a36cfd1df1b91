namespace Nimbrook;

// Merges at home bring horns, with which mist is lifted on the island.
public sealed partial class DemonIslandManager
{
    const float InFront = -1.5f;

    /// <summary>After every merge. The horn counts for the day as soon as it is on its way.</summary>
    /// <param name="merged">One of what was merged; it is gone.</param>
    public void CreateHornAtGardenMatch(MatchObjectDefinition merged, Vector2 place)
    {
        if (!Game.InAHomeArea || !IsOpen) return;
        if (merged.PrefabName == Consts.JettyPiece) { DropHorn(place); return; }
        if (IsPending(TutorStep.Tip_DemonIsland_Horn) || merged.HasCategory(CategoryID.mana)) return;

        int today = LocalSaveManager.GetInt(Consts.DIM_HornDropTimesToday, 0);
        if (!Globals.Chance(DemonIslandHornDefinition.GetDropChance(today)) || DropHorn(place) is not { } horn) return;

        LocalSaveManager.SetWithPlace(Consts.DIM_HornDropTimesToday, today + 1);
        LocalDB.UpdateIslandPowerSourceInOneDay(IslandPowerSourceFrom.HomeMerge, horn.Definition!.Score);
    }

    static DrawnObject? DropHorn(Vector2 place)
    {
        if (DrawnObject.Make(HornPrefabName) is not { } horn) return null;

        horn.PositionTapSpawn(place);
        horn.Initialize();
        ObjectAnim.PlayNewObjectAppear(horn);
        horn.AttachParticles("ParticleSystem_DemonIsland_FallGlow", InFront);
        AudioPlayer.PlaySound("Horn_appear");
        FloatingText.CreateInfoText(LanguageManager.GetText("UI/MergeTips/DemonIslandHorn"), InfoTextColorID.Yellow, horn);
        return horn;
    }
}
