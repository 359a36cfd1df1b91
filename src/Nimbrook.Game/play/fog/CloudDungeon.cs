namespace Nimbrook;

/// <summary>Mist that a key opens.</summary>
public static class CloudDungeon
{
    public static bool IsCloudDungeonFogId(FogGroupID fogId) => fogId is >= FogGroupID.Key_A and <= FogGroupID.Key_O or >= FogGroupID.Key_P and <= FogGroupID.Key_Z;
    public static bool IsEventBeautyCloudDungeonFogID(FogGroupID fogId) => fogId is >= FogGroupID.Event_A and <= FogGroupID.Event_J;
}
