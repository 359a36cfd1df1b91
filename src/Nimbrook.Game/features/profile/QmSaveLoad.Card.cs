/*
 * Registers the card that others see as a save record of its own and uploads it alone, as long as
 * the ranks are open.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string EventRankUserBaseDataFileName = "RankUserBaseData";

    /// <summary>
    /// The text is built from the current state of the game each time ForCloud's function runs.
    /// </summary>
    static readonly SavedRecord card = Add(new(EventRankUserBaseDataFileName, GoesWithGame: false) { ForCloud = static () => TextOf(SaveData_EventRankUserBaseData.GetSaveDataObject()) });

    /// <summary>Sends what others see, and nothing else.</summary>
    public static void UploadRankData()
    {
        if (EventLevelConfig.Instance.GetRankOpened(isCommonEvent: false)) CloudFuncC.UserSave(new() { [EventRankUserBaseDataFileName] = card.ForCloud()() });
    }
}
