namespace Brevin.Event;

public static partial class EventTracker
{
    /// <param name="paramContent">Names and values in turn, separated by commas.</param>
    public static void TrackEvent(string eventKey, string paramContent)
    {
        string[] parts = paramContent.Split(',');
        var map = new Dictionary<string, object?>();
        for (int i = 0; i + 1 < parts.Length; i += 2)
            if (parts[i] != "") map[parts[i]] = parts[i + 1];
        TrackEvent(eventKey, map);
    }
}
