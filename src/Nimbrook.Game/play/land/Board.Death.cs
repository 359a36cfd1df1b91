namespace Nimbrook;

public sealed partial class Board
{
    /// <summary>The cell's dead land, added when it has none yet. The caller says how deep it is, and then updates the lists.</summary>
    public Component_FilledWithDeath AddDeathComponentToCell(Cell cell) => cell.Dead ? cell.m_deathComponent! : cell.m_deathComponent = cell.Node.Add<Component_FilledWithDeath>();

    bool HasDeadLandUnderFog()
    {
        if (m_mapData == null || m_fogMap == null) return false;

        for (int x = 0; x < m_widthInCells; x++)
            for (int y = 0; y < m_heightInCells; y++)
                if (FoggedAt(x, y) && m_mapData.Death[x][y] is { IsStartingCameraLocation: false }) return true;
        return false;
    }

    /// <summary>After each revival.</summary>
    internal void TellWhenAllIsHealed()
    {
        if (HasDeadCells || HasDeadLandUnderFog()) return;

        GoalManager.Instance.AllLandHealed();
        if (m_ownerLevel is not { m_state: LevelStateID.Playing } || !IsAllLandHealed_ExcludingFoggedPremium()) return;

        if (InLevel_UIEventHandler.Exists) InLevel_UIEventHandler.Instance.ShowBanner(LanguageManager.GetText("Script/Banner_AllLandHealed"));
        AudioPlayer.PlaySound("SFX_AllLandHealed");
    }
}
