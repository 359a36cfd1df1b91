namespace Nimbrook;

/// <summary>Mist that a key opens. Its lock is a place of the board that takes only this key.</summary>
public static partial class CloudDungeon
{
    const float SizeOfLock = 1.4f;                      // of that on a chest

    public static bool IsCloudDungeonFogId(FogGroupID fogId) => fogId is >= FogGroupID.Key_A and <= FogGroupID.Key_O or >= FogGroupID.Key_P and <= FogGroupID.Key_Z;
    public static bool IsEventBeautyCloudDungeonFogID(FogGroupID fogId) => fogId is >= FogGroupID.Event_A and <= FogGroupID.Event_J;

    public static Cell? FindKeyholeCellForFogId(FogGroupID fogId) => Board.Instance.AllCells.Find(cell => cell.IsKeyhole && cell.KeyedFogGroupId == fogId);

    public static void MakeCellKeyhole(MetaCell place, FogGroupID fogId, MatchObjectDefinition key)
    {
        var keyhole = place.Anchor;
        (keyhole.KeyedFogGroupId, keyhole.KeyObjectDefinition, keyhole.IsKeyhole) = (fogId, key, true);
        place.SetMetaCellSubKeyHole(key);
        keyhole.KeyObjectSilhoutte = Component_KeyObject.CreateSilhoutte(key.PrefabName, place);
    }

    /// <summary>The key lies in its lock, and stays there. Land and things are the player's in this step.</summary>
    public static void UnlockCloudDungeon(MetaCell place)
    {
        var keyhole = place.Anchor;
        keyhole.IsUnlocked = true;
        place.UnlockMetaCellSubKeyHole();
        keyhole.KeyObjectSilhoutte.Alive()?.Remove();
        keyhole.HidePendingKey();
        if (Board.Instance.GetFogArea(keyhole.KeyedFogGroupId).Alive() is { } mist)
        {
            if (mist.DragonPowerIcon.Alive() is { } closed) BreakOpen(closed);
            mist.Unfog();
        }
        PrefabDB.Find(PrefabDB.kPrefabName_Particles_KeyholeUnlock).Alive()?.Create().WorldPosition = new(place.Center, 0);
    }

    static void BreakOpen(Node closedLock)
    {
        closedLock.IsOn = false;
        if (PrefabDB.Find(PrefabDB.kPrefabName_Particles_ChestUnlock).Alive()?.Create() is not { } open) return;

        open.WorldPosition = closedLock.WorldPosition;
        open.Scale = new(SizeOfLock);
    }

    /// <summary>After loading: locks have their outlines again, and what the end of the program has interrupted goes on.</summary>
    public static void GoOnWithUnlocking()
    {
        foreach (var cell in Board.Instance.AllCells.ToArray())
            if (cell is { IsLockedKeyhole: true, m_occupant: { m_metaCell: { } place } key } && cell.FitsKeyhole(key)) UnlockCloudDungeon(place);
            else if (cell is { IsLockedKeyhole: true, KeyObjectSilhoutte: null, KeyObjectDefinition: { } kind })
                MakeCellKeyhole(new(Board.Instance, cell.m_xIndex, cell.m_yIndex, kind.WidthInTiles, kind.HeightInTiles), cell.KeyedFogGroupId, kind);
            else if (cell is { IsKeyhole: true, IsUnlocked: true }) Board.Instance.GetFogArea(cell.KeyedFogGroupId).Alive()?.Unfog();
    }
}
