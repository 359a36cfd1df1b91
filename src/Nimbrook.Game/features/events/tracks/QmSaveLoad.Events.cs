namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string EventLevelScoreFileName = "EventLvScoreRwd", FestivalLevelScoreFileName = "FestivalLvScoreRwd";

    static readonly SavedRecord
        eventScores = Add(new(EventLevelScoreFileName, static () => EventLevelScoreRewardManager.Instance.GetSaveDataObject())),
        festivalScores = Add(new(FestivalLevelScoreFileName, static () => FestivalLevelScoreRewardManager.Instance.GetSaveDataObject()));
}
