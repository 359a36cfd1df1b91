namespace Nimbrook;

public sealed partial class Level
{
    /// <summary>True when a tip shows; the music then waits for its end.</summary>
    public bool ShowLevelStartTipAndStartMusic()
    {
        if (!IsHomeLevel && Data!.LevelStartTipID != "" && TomeTip.ShowDialog(Data.LevelStartTipID)) return true;

        MusicManager.StartTrack();
        return false;
    }
}
