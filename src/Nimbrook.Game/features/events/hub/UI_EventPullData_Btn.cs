namespace Nimbrook;

/// <summary>The way to the driftlands shows the one that is there.</summary>
public sealed class UI_EventPullData_Btn : UI_HudButton
{
    public EventPoster poster = null!;

    public override void Refresh(HudButton button)
    {
        base.Refresh(button);
        var (land, festival) = (EventArea.Event, EventArea.Festival);
        poster.Show(land.IsRunning || !festival.IsRunning ? land.Current : festival.Current);
    }
}
