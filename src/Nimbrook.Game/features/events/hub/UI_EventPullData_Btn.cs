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
        poster.Show(EventHub.Land);
    }
}
