namespace Nimbrook;

/// <summary>Mist over the old jetty. The way to the island stays found when the camp has lost some Glow.</summary>
public sealed class JettyMist(Component_FogArea area) : MistKey(area)
{
    public static JettyMist? Over(Component_FogArea area) => area.m_fogGroup == FogGroupID.Z3 ? new(area) : null;

    public override int Have => DemonIslandManager.Instance.IsOpen ? Area.Need : base.Have;
    public override bool IsLocked => false;

    internal static void LandFreed(FogGroupID land)
    {
        if (land != FogGroupID.Z3) return;

        SceneHome_DemonIslandTip.Fall();
        Lessons.Deed(TutorStep.Tip_DemonIsland1);
    }
}
