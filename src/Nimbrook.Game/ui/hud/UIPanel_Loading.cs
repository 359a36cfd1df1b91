namespace Nimbrook;

/// <summary>The curtain of clouds between two places.</summary>
public sealed class UIPanel_Loading : Component
{
    const float ShowSeconds = 0.15f, HideSeconds = 0.45f;

    public Label labelText = null!;
    public Slider sliderProgress = null!;
    public Touchable cover = null!;

    Widget Curtain => Node.Get<Widget>()!;

    /// <summary>The first place is entered behind the start screen.</summary>
    protected override void OnCreated() => Node.IsOn = false;

    public void Show(string text)
    {
        labelText.Text = text;
        sliderProgress.Node.IsOn = false;
        if (!Node.IsOn) Curtain.Alpha = 0;
        Node.IsOn = cover.IsOn = true;
        Fade(1, ShowSeconds);
    }

    public void SetProgress(float progress)
    {
        sliderProgress.Node.IsOn = true;
        sliderProgress.Value = progress;
    }

    /// <summary>The place behind it can be touched at once.</summary>
    public void Hide()
    {
        cover.IsOn = false;
        if (Node.IsOn) Fade(0, HideSeconds).Then(() => Node.IsOn = false);
    }

    Tween Fade(float alpha, float seconds)
    {
        Tween.Stop(Node, "curtain");
        return Tween.Fade(Curtain, alpha, seconds).Named("curtain");
    }
}
