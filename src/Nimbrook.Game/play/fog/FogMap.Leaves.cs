namespace Nimbrook;

// The land of the leaf season. Its areas open one after the other, for leaves.
public sealed partial class FogMap
{
    public const FogGroupID LeafActivityStartFogGroupID = FogGroupID.MF1, LeafActivityEndFogGroupID = FogGroupID.MF70;
    public const int LeafAreasWhenAllAreOpen = LeafActivityEndFogGroupID - LeafActivityStartFogGroupID + 1;

    static readonly Material mistOfLeaves = new(HSV.HSV_Material) { Hue = 122, Saturation = 1.9f, Brightness = 1.03f };

    FogGroupID? firstLeafGroup;                         // until a place of the mist changes

    /// <summary>NONE: all of it is open.</summary>
    public FogGroupID GetLeafActivityCurFirstFogGroupID => firstLeafGroup ??= groups.SelectMany(static column => column).Where(IsLeafGroup).DefaultIfEmpty().Min();

    public int GetLeafMapUnlockedCellCount => GetLeafActivityCurFirstFogGroupID == FogGroupID.NONE ? LeafAreasWhenAllAreOpen : GetLeafActivityCurFirstFogGroupID - LeafActivityStartFogGroupID;

    /// <summary>Those that are still closed, in their order.</summary>
    public IEnumerable<Component_FogArea> LeafActivityCurFogAreas => FogAreas.Values.Where(static area => area is { IsLeafActivityFog: true, m_inCompletionPhase: false }).OrderBy(static area => area.m_fogGroup);

    /// <summary>Where the next leaves go: to the first that still needs some, or to the last.</summary>
    public Component_FogArea? GetLeafActivityCurFirstFogArea => LeafActivityCurFogAreas.FirstOrDefault(static area => !area.HasEnough).Alive() ?? LeafActivityCurFogAreas.LastOrDefault();

    public static bool IsLeafGroup(FogGroupID group) => group is >= LeafActivityStartFogGroupID and <= LeafActivityEndFogGroupID;

    /// <summary>What a group has of the camp's leaves: those before it take theirs first.</summary>
    public int LeavesFor(Component_FogArea area, int leaves) => Math.Clamp(leaves - LeafActivityCurFogAreas.TakeWhile(one => one != area).Sum(static one => one.Need), 0, area.Need);
}
