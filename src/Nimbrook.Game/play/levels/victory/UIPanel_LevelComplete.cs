namespace Nimbrook;

/// <summary>How well a level was won.</summary>
public enum WinStampTierID { NONE, Good, Great, Epic }

/// <summary>The screen of a victory. The level says what is shown when; here is only how.</summary>
public sealed class UIPanel_LevelComplete : Component
{
    const float FadeSeconds = 0.3f, SlamSeconds = 0.22f, SlamFrom = 3.2f, StampFrom = 2.6f, StampLean = -12, PunchSeconds = 0.4f;
    const float PaperTop = 265, HeightOfPoints = 250, HeightWithRewards = 552, UnfoldSeconds = 0.25f;
    const string BestKey = "Menu/BestScore";
    const int Left = 0, Middle = 1, Right = 2;

    static readonly int[][] placesOf = [[], [Middle], [Left, Right], [Left, Middle, Right]];     // by how many stars there are

    // filled by the template
    public Widget bg = null!;                               // darkens the game and takes every tap
    public Node FolkOnLeft = null!, Headline_LevelCompleteBanner = null!, Window = null!, Win_Star_Container = null!, Win_AllScoreContainer = null!, Win_NewHighScoreStamp = null!, tapToContinue = null!;
    public Image Paper = null!;                             // small for the points alone; the choice of rewards unfolds it
    public Label Win_Label_HighScore = null!, Win_Label_YourScore = null!;
    public Image Win_PlayerScoreQualityStamp = null!;
    public List<Node> Win_Star_Empty = [], Win_Star_Full = [], Win_Star_Sparks = [];
    public List<Clips> Folk = [];                           // who is glad about it

    int[] places = [];                                      // of the stars that there are here

    public bool IsAsking { get; private set; }

    protected override void OnCreated() => Scene.Loaded += Hide;
    protected override void OnDestroyed() => Scene.Loaded -= Hide;
    void Hide(Scene next) => Node.IsOn = false;

    /// <summary>Whoever explains something stands where those on the left are glad, and one of them is Wick himself.</summary>
    protected override void OnFrame()
    {
        FolkOnLeft.IsOn = !TomeTip.IsShowing && !UI_TutorManager.Instance.IsTutoring();
        if (IsAsking && Game.AndroidBackButtonOrESCPressed()) ContinueTapped();
    }

    public void ShowBanner()
    {
        HideParts();
        Node.IsOn = true;
        bg.Alpha = 0;
        Tween.Fade(bg, 1, FadeSeconds);
        Grow(Headline_LevelCompleteBanner);
    }

    /// <summary>Without the way there: for whoever comes back to a victory.</summary>
    public void ShowAll(int stars, int earned, int points, int best, WinStampTierID stamp)
    {
        HideParts();
        Node.IsOn = Headline_LevelCompleteBanner.IsOn = true;
        ShowStarPlaces(stars);
        foreach (int place in places.Take(earned)) Win_Star_Full[place].IsOn = true;
        ShowPoints(best);
        CountTo(points);
        if (stamp != WinStampTierID.NONE) ShowStamp(stamp);
    }

    /// <summary>Makes room for the rewards.</summary>
    public void Unfold() => Tween.Value(Paper.Size.Y, HeightWithRewards, UnfoldSeconds, SetHeight).With(Ease.OutBack);

    void SetHeight(float height) => (Paper.Size, Paper.Node.Position) = (Paper.Size with { Y = height }, new(0, PaperTop - height / 2, 0));

    /// <summary>Only those who are glad stay.</summary>
    public void HideParts()
    {
        IsAsking = false;
        foreach (var part in new[] { Headline_LevelCompleteBanner, Window, Win_Star_Container, Win_AllScoreContainer, Win_NewHighScoreStamp, tapToContinue, Win_PlayerScoreQualityStamp.Node }) part.IsOn = false;
        foreach (var part in Win_Star_Empty.Concat(Win_Star_Full).Concat(Win_Star_Sparks)) part.IsOn = false;
    }

    public void ShowStarPlaces(int stars)
    {
        places = placesOf[Math.Min(stars, placesOf.Length - 1)];
        Win_Star_Container.IsOn = stars > 0;
        for (int i = 0; i < Win_Star_Empty.Count; i++) Win_Star_Empty[i].IsOn = places.Contains(i);
    }

    /// <summary>From 1. It falls onto its place; one that was not earned only trembles.</summary>
    public void SlamStar(int star, bool earned)
    {
        int place = places[star - 1];
        if (!earned)
        {
            Tween.PunchScale(Win_Star_Empty[place], new(-0.12f, -0.12f, 0), PunchSeconds);
            AudioPlayer.PlaySound("SFX_EmptyStarAppearsOnWinScreen");
            return;
        }
        var full = Win_Star_Full[place];
        Slam(full, SlamFrom).Then(() =>
        {
            Win_Star_Sparks[place].IsOn = true;
            Tween.PunchScale(Headline_LevelCompleteBanner, new(0.04f, -0.04f, 0), PunchSeconds);
            AudioPlayer.PlaySound("SFX_StarImpact");
        });
        AudioPlayer.PlaySound($"SFX_StarAppearsOnWinScreen_Star{star}");
        foreach (var glad in Folk) glad.Trigger("Happy");
    }

    public void ShowPoints(int best)
    {
        Win_Label_HighScore.Text = best > 0 ? $"{LanguageManager.GetText(BestKey)}\n{best:n0}" : "";
        CountTo(0);
        SetHeight(HeightOfPoints);
        Grow(Window);
        Win_AllScoreContainer.IsOn = true;
    }

    public void CountTo(int points) => Win_Label_YourScore.Text = points.ToString("n0");

    public void ShowStamp(WinStampTierID stamp)
    {
        Win_PlayerScoreQualityStamp.PictureName = $"stamp_{stamp.ToString().ToLowerInvariant()}";
        var node = Win_PlayerScoreQualityStamp.Node;
        node.Turn = 0;
        Tween.Turn(node, StampLean, SlamSeconds);
        Slam(node, StampFrom).Then(() => Tween.PunchMove(Window, new(0, -8, 0), PunchSeconds));
        AudioPlayer.PlaySound("SFX_Bundle_WinQualityStamps");
    }

    public void ShowRecord()
    {
        Grow(Win_NewHighScoreStamp);
        AudioPlayer.PlaySound("SFX_WinNewHighScore");
    }

    public void AskToContinue() => IsAsking = tapToContinue.IsOn = true;

    /// <summary>A tap anywhere, or Escape.</summary>
    public void ContinueTapped()
    {
        if (IsAsking) AudioPlayer.PlaySound("SFX_ButtonClick1");
        IsAsking = tapToContinue.IsOn = false;
    }

    static void Grow(Node part)
    {
        Tween.Stop(part);
        part.IsOn = true;
        part.Scale = Vector3.One;
        GameActionManager.Run(part, "grow");
    }

    static Tween Slam(Node part, float from)
    {
        part.IsOn = true;
        part.Scale = new(from, from, 1);
        return Tween.Scale(part, Vector3.One, SlamSeconds).With(Ease.InQuad);
    }
}
