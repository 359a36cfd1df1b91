namespace Nimbrook;

/// <summary>On a label: how long something still lasts.</summary>
public sealed class TimeLeft : Component
{
    int shown = -1;                                     // seconds

    public DateTime Ends { get; set; }

    protected override void OnFrame()
    {
        int left = Math.Max(0, (int)(Ends - TimeC.Cn.Now).TotalSeconds);
        if (left == shown) return;

        shown = left;
        Node.Get<Label>()!.Text = left > 0 ? LanguageManager.GetText("Season/Left").With(UIGlobal.GetFormatTime(left)) : LanguageManager.GetText("UI/Event/End");
    }
}
