namespace Nimbrook;

/// <summary>The points of the level, in a camp its splendour. The number runs after the real one, so that gains are seen, and those of a bonus heard.</summary>
public sealed class Component_PointsCounter : Component
{
    public Label pointsLabel = null!;

    int shown = -1;

    static int Points => Game.Instance.Alive()?.CurrentLevel?.Points ?? 0;

    protected override void OnCreated() => Node.On().Tapped = static _ => UIManager.ShowUIFloatingText(Game.InHomeCampArea
        ? LanguageManager.GetText("Script/Dialog_LevelInfo_HomeScore_Tally").Replace("{HIGHSCOREPOINTS}", Globals.FormatWithCommas(Points))
        : LanguageManager.GetText("Menu/PointsFor"), UILayer.Tip);

    public void ShowNow() => Write(Points);

    protected override void OnFrame()
    {
        if (shown == Points)
        {
            GuiManager.s_currentlyTickingBonusPoints = false;
            return;
        }

        Write(shown + GuiManager.StepTo(Points - shown));
        if (GuiManager.s_currentlyTickingBonusPoints) AudioPlayer.PlaySound("SFX_Points_MeterTickUp_Bonus");
    }

    void Write(int points) => pointsLabel.Text = $"{LanguageManager.GetText(Game.InHomeCampArea ? "Menu/Splendour" : "Menu/Points")}  {Globals.FormatWithCommas(shown = points)}";
}
