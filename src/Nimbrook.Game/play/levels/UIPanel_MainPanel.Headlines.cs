namespace Nimbrook;

// What is said to everybody.
public sealed partial class UIPanel_MainPanel
{
    const float SecondsIn = 0.35f, SecondsOfBanner = 2.4f, SecondsOut = 0.25f;
    const string HeadlineMovement = "headline";

    public Widget banner = null!, HeadlineDefeat = null!;
    public Label HeadlineGeneric_Label = null!;

    Routine? untilBannerLeaves;

    /// <summary>The newest one takes the place of the one before.</summary>
    public void ShowBanner(string text, float seconds = SecondsOfBanner)
    {
        untilBannerLeaves?.Stop();
        HeadlineGeneric_Label.Text = text;
        ComeIn(banner);
        untilBannerLeaves = DelayInvoke.DelayDo(() => GoOut(banner), seconds);
    }

    public void ShowDefeat(bool shown)
    {
        if (shown) ComeIn(HeadlineDefeat);
        else GoOut(HeadlineDefeat);
    }

    static void ComeIn(Widget headline)
    {
        Tween.Stop(headline.Node, HeadlineMovement);
        headline.Node.IsOn = true;
        headline.Alpha = 1;
        headline.Node.Scale = new(0.3f, 0.3f, 1);
        Tween.Scale(headline.Node, Vector3.One, SecondsIn).With(Ease.OutBack).Named(HeadlineMovement);
    }

    static void GoOut(Widget headline)
    {
        if (headline) Tween.Fade(headline, 0, SecondsOut).Named(HeadlineMovement).Then(() => headline.Node.IsOn = false);
    }
}
