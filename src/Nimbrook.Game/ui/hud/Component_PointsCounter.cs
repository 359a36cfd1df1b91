namespace Nimbrook;

/// <summary>The points of the level. The number runs after the real one, so that gains are seen.</summary>
public sealed class Component_PointsCounter : Component
{
    public Label pointsLabel = null!;

    int shown = -1;

    static int Points => Game.Instance.Alive()?.CurrentLevel?.Points ?? 0;

    public void ShowNow() => Write(Points);

    protected override void OnFrame()
    {
        if (shown != Points) Write(shown + Component_CurrencyBar.StepTo(Points - shown));
    }

    void Write(int points) => pointsLabel.Text = $"{LanguageManager.GetText("Menu/Points")}  {Globals.FormatWithCommas(shown = points)}";
}
