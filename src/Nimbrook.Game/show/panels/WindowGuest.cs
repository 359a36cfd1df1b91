namespace Nimbrook;

/// <summary>Somebody looks over the edge of a window: each day somebody else, and not the same one everywhere.</summary>
public sealed class WindowGuest : Component
{
    static readonly string[] guests = ["peek_meadow", "peek_brook", "peek_ember", "peek_pebble", "peek_cloud", "peek_dapple", "peek_thistle"];

    public Image who = null!;

    protected override void OnStarted()
    {
        int own = Node.Above<PopupUIBase>() is { } panel ? panel.Node.Name.Length : 0;
        who.PictureName = guests[(TimeC.Cn.Now.DayOfYear + own) % guests.Length];
    }
}
