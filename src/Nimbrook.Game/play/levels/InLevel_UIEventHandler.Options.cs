namespace Nimbrook;

// The buttons around a level.
public sealed partial class InLevel_UIEventHandler
{
    /// <summary>Not while the victory runs: leaving would lose the choice of rewards.</summary>
    public void LevelOptionsButtonClicked(bool challengePurchaseRejected = false)
    {
        if (Game.Instance.CurrentLevel is not { m_state: LevelStateID.Playing }) return;

        if (Game.InAChallengeArea && !challengePurchaseRejected) ShowChallengeExit();
        else CommonUISystem.Instance.Modal_LevelOptions.Alive()?.Show();
    }
}
