namespace Nimbrook;

public partial class DemonIslandManager
{
    // For whoever looks at the saves later.
    public void UpdateFogArea_Building(FogGroupID group) => LocalSaveManager.SetString(Consts.DIM_FogAreaBuild, group.ToString());
}
