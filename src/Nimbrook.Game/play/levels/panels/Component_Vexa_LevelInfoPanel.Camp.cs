namespace Nimbrook;

// The page of the camp: who lives there, and what was reached.
public sealed partial class Component_Vexa_LevelInfoPanel
{
    public Node campPage = null!, Label_NoIndigenousEggs = null!;
    public Label Label_CampName = null!, campGlow = null!, campScore = null!, campLand = null!;
    public Slider campLandBar = null!;
    public List<UICommonIconItem> bestDragons = [];     // the best in the middle

    static SaveData_HomeStats Figures => Game.Instance.CurrentLevel is { IsHomeLevel: true } camp ? camp.GetHomeStatsSaveDataObject()! : LevelDataManager.LevelData[Consts.LEVEL_HOME]?.HomeStats ?? new();

    void ShowCamp(LevelData camp)
    {
        var stats = Figures;
        Label_CampName.Text = PlayerInfoData.Instance.GetCampName();
        string?[] best = [stats.m_bestDragon1, stats.m_bestDragon2, stats.m_bestDragon3];
        for (int i = 0; i < bestDragons.Count; i++)
        {
            bestDragons[i].Node.IsOn = !string.IsNullOrEmpty(best[i]);
            if (bestDragons[i].Node.IsOn) bestDragons[i].InitIconAsync(best[i]!, 0);
        }
        Label_NoIndigenousEggs.IsOn = string.IsNullOrEmpty(best[0]);
        (campGlow.Text, campScore.Text) = ($"{stats.m_dragonPower}", Globals.FormatWithCommas(stats.m_runningScore));
        int land = stats.m_healedLand + stats.m_unhealedLand;
        campLand.Text = $"{stats.m_healedLand} / {land}";
        campLandBar.Value = land > 0 ? (float)stats.m_healedLand / land : 0;
    }

    public void CampGlowClicked() => Explain("Script/TotalDragonPower", Figures.m_dragonPower == 0 ? LanguageManager.GetText("Script/Dialog_LevelInfo_DragonPower_None")
        : LanguageManager.GetText("Script/Dialog_LevelInfo_DragonPower_Tally").Replace("{DRAGONPOWER}", Globals.FormatWithCommas(Figures.m_dragonPower)));

    public void CampScoreClicked() => Explain(
        "Script/Dialog_LevelInfo_HomeScore_Title",
        LanguageManager.GetText("Script/Dialog_LevelInfo_HomeScore_Tally").Replace("{HIGHSCOREPOINTS}", Globals.FormatWithCommas(Figures.m_runningScore)));
    public void CampLandClicked() => Explain("Script/Dialog_LevelInfo_HealedLand_Title", LanguageManager.GetText("Script/Dialog_LevelInfo_HealedLand_Tally").With(Figures.m_healedLand));
}
