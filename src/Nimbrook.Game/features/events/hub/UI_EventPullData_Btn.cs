namespace Nimbrook;

/// <summary>The way to the driftlands shows the one that is there, or the one that comes next.</summary>
public sealed class UI_EventPullData_Btn : UI_HudButton
{
    public EventPoster poster = null!;
    public Node boat = null!;

    public override void Refresh(HudButton button)
    {
        base.Refresh(button);
        boat.IsOn = !(poster.Node.IsOn = EventHub.HasDriftlands);
        var (land, festival) = (EventArea.Event, EventArea.Festival);
        var shown = land.IsRunning || !festival.IsRunning ? land.Current : festival.Current;
        if (!EventArea.IsReal(shown)) shown = land.Schedule.Next?.eventId ?? shown;
        poster.Show(EventArea.IsReal(shown) ? shown : EventLevelID.Tropic);
    }
}
