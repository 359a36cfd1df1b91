namespace Nimbrook;

// What was earned on the islets lies in the camp when the player comes home: all of it in one large orb.
public sealed partial class Level
{
    const float SizeOfGiftOrb = 1.5f;

    async Task BringHomeItems_CheckForAndDrop()
    {
        var gifts = GoodsShipManager.Instance.WaitingHere(GoodsShipType.Orb).ToList();
        if (!Data!.IsAHomeArea || gifts.Count == 0) return;

        var loot = new LootBundle();
        foreach (var (thing, count) in gifts.SelectMany(static gift => gift.Things.dataDict))
            for (int i = 0; i < count; i++) loot.AddLoot(thing);
        if (await DrawnObject.PutIntoOrb(loot, Globals.Vec2(CameraManager.ScreenCenterWorldCoords), SizeOfGiftOrb) is not { } orb) return;

        foreach (var (ship, things) in gifts) GoodsShipManager.Instance.HasLanded(ship, things);
        LootOrb.BeTheOnly(orb, LootOrb.FromIslet);
        orb.AttachParticles(PrefabDB.kPrefabName_Particles_LevelLootOrb, zPush: -0.2f);
        GoodsShipManager.Instance.GatherGifts();
        Game.Instance.SaveLevelOrCamp(0, force: true);
        UIManager.Instance.TryShowTipActionWithoutUI(false, () =>
        {
            if (!orb.IsDestroyed && Vector2.Distance(orb.Position2D, CameraManager.Instance.Position2D) > CameraManager.Instance.Zoom) CameraManager.Instance.SetFollowTarget(orb, useGlide: true);
        });
    }
}
