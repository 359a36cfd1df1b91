namespace Nimbrook;

/// <summary>The wood in the list of what passes by. It is not there when no wood is announced.</summary>
public sealed class RemoteForestItem : RemoteItem
{
    static ForestManager Wood => ForestManager.Instance;

    public override bool IsListed => Wood.CheckForestOpen() && (Wood.IsRunning || Wood.IsAnnounced);

    protected override bool HasGifts => Wood.IsFree;
    protected override long Until => Wood.CurForestEvent is not { } wood ? 0 : RemoteState == RemoteItemState.eRun ? wood.endSecTime : wood.startSecTime;

    protected override Task Look()
    {
        Wood.RequestForestConfigs();
        SetState(Wood.IsRunning ? RemoteItemState.eRun : RemoteItemState.eNotice);
        btnLook.IsOn = false;                               // there is nothing to be seen before it comes
        if (Wood.CurForestEvent is { } wood)
        {
            eventIconParent.Show($"{wood.type}");
            lb_title.Text = ForestLook.NameOf(wood.type);
        }
        return Task.CompletedTask;
    }

    public override void Click_Enter() => UIPanel_Forest_Enter.Open();
}
