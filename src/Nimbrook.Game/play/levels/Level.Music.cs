namespace Nimbrook;

public sealed partial class Level
{
    /// <summary>True when a tip shows.</summary>
    public bool ShowLevelStartTipAndStartMusic()
    {
        MusicManager.StartTrack();                      // not after the tip: nobody has to read it to its end
        return !IsHomeLevel && Data!.LevelStartTipID != "" && TomeTip.ShowDialog(Data.LevelStartTipID);
    }
}
