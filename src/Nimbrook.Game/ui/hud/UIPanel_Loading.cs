namespace Nimbrook;

/// <summary>The curtain of clouds between two places.</summary>
public sealed class UIPanel_Loading : Component
{
    const float ShowSeconds = 0.15f, HideSeconds = 0.45f;

    public Label labelText = null!;
    public Slider sliderProgress = null!;

    Widget Curtain => Node.Get<Widget>()!;

    /// <summary>The first place is entered behind the start screen.</summary>
    protected override void OnCreated() => Node.IsOn = false;

    public void Show(string text)
    {
        labelText.Text = text;
        sliderProgress.Node.IsOn = false;
        if (Node.IsOn) return;

        Node.IsOn = true;
        Curtain.Alpha = 0;
        Tween.Fade(Curtain, 1, ShowSeconds).Named("curtain");
    }

    public void SetProgress(float progress)
    {
        sliderProgress.Node.IsOn = true;
        sliderProgress.Value = progress;
    }

    public void Hide()
    {
        if (Node.IsOn) Tween.Fade(Curtain, 0, HideSeconds).Named("curtain").Then(() => Node.IsOn = false);
    }
}
