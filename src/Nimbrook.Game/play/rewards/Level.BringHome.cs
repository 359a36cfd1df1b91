namespace Nimbrook;

// What was earned on the islets lies in the camp when the player comes home: all of it in one large orb.
public sealed partial class Level
{
    const float SizeOfGiftOrb = 1.5f;

    /// <summary>The gifts in that orb. They wait no longer as soon as the camp is saved with it.</summary>
    public readonly HashSet<ulong> LandedGifts = [];

    async Task BringHomeItems_CheckForAndDrop()
    {
        if (!Data!.IsAHomeArea || QmSaveLoad.LoadBringHomeData()?.m_drawnObjectsData is not { Count: > 0 } gifts) return;

        var loot = new LootBundle();
        foreach (var gift in gifts) loot.AddLoot(gift);
        if (await DrawnObject.PutIntoOrb(loot, Globals.Vec2(CameraManager.ScreenCenterWorldCoords), SizeOfGiftOrb) is not { } orb) return;

        LootOrb.BeTheOnly(orb, LootOrb.FromIslet);
        orb.AttachParticles(PrefabDB.kPrefabName_Particles_LevelLootOrb, zPush: -0.2f);
        foreach (var gift in gifts) LandedGifts.Add(gift.m_guid);
        GoodsShipManager.Instance.GatherGifts();
        Game.Instance.SaveLevelOrCamp(0, force: true);
        UIManager.Instance.TryShowTipActionWithoutUI(false, () =>
        {
            if (!orb.IsDestroyed && Vector2.Distance(orb.Position2D, CameraManager.Instance.Position2D) > CameraManager.Instance.Zoom) CameraManager.Instance.SetFollowTarget(orb, useGlide: true);
        });
    }
}
