namespace Nimbrook;

/// <summary>The round button of a feature, with what waits behind it and the time that is left.</summary>
public class UI_HudButton : Component
{
    const float Growth = 0.5f, SecondsOfNews = 0.7f;            // the badge jumps when there is more

    public Image icon = null!;                                  // filled by the template
    public Node news = null!, time = null!;
    public Node? flash;                                         // some shine while something waits
    public Label? caption;
    public Node? dot;                                           // yellow: there is something new to see, or another one calls
    public Label newsCount = null!, timeLeft = null!;

    int shownNews;

    /// <summary>Set by the HUD: only a few call at a time.</summary>
    public bool MayCall { get; set; } = true;

    /// <summary>In red: something can be taken.</summary>
    public bool Calls { get; private set; }

    public virtual void Refresh(HudButton button)
    {
        icon.PictureName = button.IconNow?.Invoke() ?? button.Icon;
        var ends = button.Ends?.Invoke() ?? DateTime.MaxValue;
        string? note = button.Note?.Invoke();
        time.IsOn = note is not (null or "") || ends != DateTime.MaxValue;
        if (note != null) timeLeft.Text = note;
        else if (time.IsOn) timeLeft.Text = UIGlobal.GetFormatTime(ends - TimeC.Server.Now());
        if (caption.Alive() is { } name && (name.Node.IsOn = Game.InAnEventArea && button.HasTitle && !time.IsOn)) name.Text = button.Title;

        int waiting = button.News?.Invoke() ?? 0;
        Calls = waiting is HudButton.Mark or > 0 && MayCall && !button.IsOnlyToSee;
        news.IsOn = Calls;
        dot.Alive()?.IsOn = waiting != 0 && !Calls;
        if (waiting == shownNews) return;

        flash.Alive()?.IsOn = waiting != 0;
        if (Math.Abs(waiting) > Math.Abs(shownNews) && Tween.Count(news) == 0) Tween.PunchScale(news, new(Growth, Growth, 0), SecondsOfNews);
        shownNews = waiting;
        newsCount.Text = waiting == HudButton.Mark ? "!" : Math.Min(waiting, 99).ToString();
    }
}
