namespace Nimbrook;

// The buttons around a level.
public sealed partial class InLevel_UIEventHandler
{
    /// <summary>Not while the victory runs: leaving would lose the choice of rewards.</summary>
    public void LevelOptionsButtonClicked(bool challengePurchaseRejected = false)
    {
        if (Game.Instance.CurrentLevel is { m_state: LevelStateID.Playing }) CommonUISystem.Instance.Modal_LevelOptions.Alive()?.Show();
    }
}
