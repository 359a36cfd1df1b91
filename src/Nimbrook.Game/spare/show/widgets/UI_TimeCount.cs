/*
 * Writes a remaining time to a label, a TimeSpan by way of UIGlobal.GetFormatTime and a string as
 * it is. It does not count down by itself; the caller must set each new time.
 */
namespace Nimbrook;

/// <summary>Says how long something still lasts.</summary>
public sealed class UI_TimeCount : Component
{
    public Label _label_time = null!;

    public void SetTimeStr(TimeSpan time) => SetTimeStr(UIGlobal.GetFormatTime(time));
    public void SetTimeStr(string time) => _label_time.Text = time;
    public void SetEnable(bool shown) => Node.IsOn = shown;

    public void SetParent(Node? parent)
    {
        // Without a parent it stays where it hangs.
        if (!parent) return;

        Node.Attach(parent, keepWorld: false);
        Node.Position = Vector3.Zero;
    }
}
