namespace Nimbrook;

// The camp's name and the stars that were won for it.
public sealed partial class UIPanel_MainPanel
{
    public Node vexa_profile = null!;
    public Label campName = null!, starCount = null!;
    public Slider starProgress = null!;

    public void RefreshProfile()
    {
        string name = LocalSaveManager.GetString(Consts.LocalPlayerCampName, "");
        LevelDataManager.ReTallyNumStarsEarned();       // some may have come home with the player
        int earned = LevelDataManager.TotalLevelStarsEarned, possible = LevelDataManager.TotalLevelStarsPossible;
        campName.Text = name != "" ? name : LanguageManager.GetText("Script/Setting_Edit_Profile_Default_Name");
        starCount.Text = earned.ToString();
        starProgress.Value = possible > 0 ? (float)earned / possible : 0;
    }
}
