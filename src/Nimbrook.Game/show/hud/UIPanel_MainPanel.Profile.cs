namespace Nimbrook;

// The camp's name, the stars that were won for it, and its Glow.
public sealed partial class UIPanel_MainPanel
{
    const float StarGrowth = 0.5f, SecondsOfStar = 1.5f;

    public Node vexa_profile = null!, profilePip = null!;
    public Label campName = null!, starCount = null!;
    public Slider starProgress = null!;
    public Image profileCom = null!;

    public void RefreshProfile(bool playFeedback = false)
    {
        var mine = PlayerInfoData.Instance.GetMyUserModel();
        (campName.Text, profileCom.PictureName) = (Game.InDemonIsland ? LanguageManager.GetText("Shore/Title") : mine.CampName, ProfilePicture.FaceOf(mine.ProfilePicUrl));

        profilePip.IsOn = LocalSaveManager.GetInt(Consts.EP_SexPipBefore, 0) == 0 && LocalDB.GetLoginDayCount() > 1;    // on the first day there is enough else

        LevelDataManager.ReTallyNumStarsEarned();       // some may have come home with the player
        int earned = LevelDataManager.TotalStarsEarned, possible = LevelDataManager.TotalStarsPossible;
        if (playFeedback && starCount.Text != earned.ToString())
        {
            AudioPlayer.PlaySound("SFX_HomeStarCountIncreased");
            Tween.PunchScale(starCount.Node.Parent!, new(StarGrowth, StarGrowth, 0), SecondsOfStar);
        }
        starCount.Text = earned.ToString();
        starProgress.Value = possible > 0 ? (float)earned / possible : 0;
    }

    public void StarTallyTapped() => TellOfStars();

    /// <summary>Where they come from, and what they open.</summary>
    internal static void TellOfStars()
    {
        int ofIslets = LevelDataManager.TotalLevelStarsEarned, all = LevelDataManager.TotalStarsEarned;
        GameUtil.ShowGenericPopup(LanguageManager.GetText("Script/Dialog_LevelStarsEarned_Title"),
            $"{LanguageManager.GetText("Script/Dialog_LevelStarsEarned_Body").With(all, LevelDataManager.TotalStarsPossible)}\n{LanguageManager.GetText("Stars/Where").With(ofIslets, all - ofIslets)}", "icon_star");
    }

    public void GlowTapped() => TellOfGlow(LanguageManager.GetText("Script/TotalDragonPower"));

    /// <summary>How much there is and how much the next land or islet asks for. It leads to those who could glow brighter now, else to the sign.</summary>
    internal void TellOfGlow(string title)
    {
        var next = Board.Exists ? Board.Instance.FindMinFirstFogAreaInAHomeArea() : null;
        var brighter = Lessons.WayToBrighter;
        string glow = Globals.FormatWithCommas(DrawnObject.TotalDragonPower);
        if (next is not { Key.ShowsGlow: true } && LevelManager.GlowOfNextIslet is > 0 and var wakes)
        {
            Tell(LanguageManager.GetText("Mist/IsletAt").With(glow, wakes), brighter ?? Event_WorldMapButtonClicked);
            return;
        }
        if (next is not { Key.ShowsGlow: true } && Game.InHomeCampArea)
        {
            if (GlowAim.Next is { } aim) Tell(LanguageManager.GetText(aim.Words).With(glow, Globals.FormatWithCommas(aim.At), aim.What), brighter ?? aim.Way);
            else Tell(LanguageManager.GetText("Mist/NoneLeft").With(glow), static () => Press("_btn_mainRank"));
            return;
        }

        string body = next is { Key.ShowsGlow: true, Need: > 0 and var needed } ? LanguageManager.GetText("Mist/NextAt").With(glow, needed)
            : LanguageManager.GetText("Script/Dialog_LevelInfo_DragonPower_Tally").Replace("{DRAGONPOWER}", glow);
        if (brighter != null) body += "\n" + LanguageManager.GetText("Mist/Three");
        Tell(body, brighter ?? (next ? next!.BeFound : null));

        void Tell(string body, Action? way) => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            title, body, way != null ? LanguageManager.GetText("UI/DailyQuest/Find") : null, confirmCallback: way, picture: "icon_glow"));
    }
}
