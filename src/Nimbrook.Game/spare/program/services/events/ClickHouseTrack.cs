using Brevin.MiniGame;

namespace Brevin.Event.Tracker;

public partial class ClickHouseTrack
{
    public string gps_adid = "";
    public bool GetInitStatus() => !isUnInit;

    public string GetEventUrl(string eventKey) =>
        $"{url}?package_name={MiniGameConfig.packageName}&event_token={eventKey}" + (gps_adid == "" ? "" : $"&gps_adid={gps_adid}");
}
