namespace Nimbrook;

/// <summary>What a buff makes better. Saves keep the names.</summary>
public enum BuffImproveID { None, Dragon_Build_Speed, Dragon_Move_Speed, Dragon_Collection_Speed, Dragon_Reduce_Sleep_Time, Dragon_Energe_Recovery, Dragon_Storage_Capacity }

/// <summary>The buffs that run now.</summary>
public sealed partial class BuffImproveManager
{
    public static readonly BuffImproveManager Instance = new();

    /// <summary>All of a kind together, as a fraction: 0 when none runs. Cheap enough for every frame.</summary>
    public static float GetBuffValue(BuffImproveID id) => NotBuilt.Yet("buffs", 0f);
}
