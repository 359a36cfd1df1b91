namespace Nimbrook;

public sealed partial class Level
{
    /// <summary>True when a tip shows.</summary>
    public bool ShowLevelStartTipAndStartMusic()
    {
        MusicManager.StartTrack();                      // not after the tip: nobody has to read it to its end
        if (Data!.IsChallenge && Data.LevelStartTipID == "") return TomeTip.ShowGameTip(GameTipTypeID.Tip_Challenge_Stage1 + Math.Min(Data.TimesWon, 2));

        return !IsHomeLevel && Data.LevelStartTipID != "" && TomeTip.ShowDialog(Data.LevelStartTipID);
    }
}
