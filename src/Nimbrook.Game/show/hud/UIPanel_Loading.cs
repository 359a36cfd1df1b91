namespace Nimbrook;

/// <summary>The curtain of clouds between two places. On the way to the island it tells something about that.</summary>
public sealed class UIPanel_Loading : Component
{
    const float ShowSeconds = 0.15f, HideSeconds = 0.45f;
    const string Fading = "curtain", IslandTips = "UI/DemonIsland/LoadingTips/";

    public Label LoadTransitionLabel = null!;
    public Slider LoadTransitionProgressBar = null!;
    public Node bg = null!, demonLoading = null!;           // the one or the other
    public Label text_Island_Title = null!, text_Island = null!;
    public Node[] imageTips = [];
    public Touchable cover = null!;

    Widget Curtain => Node.Get<Widget>()!;

    /// <summary>The first place is entered behind the start screen.</summary>
    protected override void OnCreated() => Node.IsOn = false;

    public void ShowLoadTransition(string loadingText, bool isDemonIsland)
    {
        (bg.IsOn, demonLoading.IsOn) = (!isDemonIsland, isDemonIsland);
        if (isDemonIsland) ShowTip(Globals.RandomInt(0, imageTips.Length - 1));
        LoadTransitionLabel.Text = loadingText;
        TryShowBar(false);
        if (!Node.IsOn) Curtain.Alpha = 0;
        Node.IsOn = cover.IsOn = true;
        Fade(1, ShowSeconds);
    }

    void ShowTip(int chosen)
    {
        for (int i = 0; i < imageTips.Length; i++) imageTips[i].IsOn = i == chosen;
        text_Island_Title.Text = LanguageManager.GetText($"{IslandTips}Name_{chosen + 1:00}");
        text_Island.Text = LanguageManager.GetText($"{IslandTips}Desc_{chosen + 1:00}");
    }

    public void TryShowBar(bool show) => LoadTransitionProgressBar.Node.IsOn = show;

    public void SetProgress(float progress)
    {
        TryShowBar(true);
        LoadTransitionProgressBar.Value = progress;
    }

    /// <summary>The place behind it can be touched at once.</summary>
    public void HideLoadTransition()
    {
        cover.IsOn = false;
        if (Node.IsOn) Fade(0, HideSeconds).Then(() => Node.IsOn = false);
    }

    /// <summary>From what can be seen of it now.</summary>
    Tween Fade(float alpha, float seconds)
    {
        Tween.Stop(Node, Fading);
        return Tween.Fade(Curtain, alpha, seconds).Named(Fading);
    }
}
