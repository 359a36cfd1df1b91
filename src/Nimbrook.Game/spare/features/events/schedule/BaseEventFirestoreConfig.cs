/*
 * Gives short ways to the current event and level, which may be null.
 */
namespace Nimbrook;

public partial class BaseEventFirestoreConfig
{
    public const string CommonString = "Common";                // the look of those without one of their own

    /// <summary>
    /// Without a current event this is false; the state is asked without the version check.
    /// </summary>
    public bool IsNoticeNow => Current?.GetEventState(checkVersion: false) == EventState.Notice;
}

public partial class EventLevelFirestoreConfig
{
    public EventLevelInfo? curEventLevelInfo => Current;
}

public partial class FestivalLevelFirestoreConfig
{
    public EventLevelInfo? curFestivalLevelInfo => Current;
}
