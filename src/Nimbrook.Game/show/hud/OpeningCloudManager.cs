namespace Nimbrook;

/// <summary>The clouds that part at the first look at the camp, while the view glides in.</summary>
public sealed class OpeningCloudManager : Component
{
    const string Closing = "close", Parting = "show2";
    const float SecondsUntilGlide = 0.1f, SecondsToGlide = 1.25f, SecondsToPart = 1.75f;
    const float SecondsUntilWords = 0.5f, SecondsOfWords = 3.5f, IslandSpeed = 0.5f;

    public Clips OpeningCloud = null!;

    /// <summary>Where the glide begins, as seen from its end.</summary>
    public Vector2 CameraStartPos { get; set; }

    public float CameraStartZoom { get; set; }                  // as a part of the player's own

    static bool HoldsView => UI_TutorManager.Instance.GetTutorState(TutorStep.SD_DragonEggs) || UI_TutorManager.Instance.IsTutoring();

    protected override void OnDestroyed() => CommonUISystem.IsOpeningCloudShowing = false;

    public void Play()
    {
        Node.IsOn = true;
        Run(Open());
    }

    /// <summary>Who is new sees a story first. The clouds close over its last picture.</summary>
    IEnumerator<Wait> Open()
    {
        if (ChangeAnimation.IsDue)
        {
            OpeningCloud.Node.IsOn = false;
            yield return Wait.For(ChangeAnimation.Show());
            OpeningCloud.Node.IsOn = true;
            OpeningCloud.Play(Closing);
            yield return Wait.Seconds(OpeningCloud.Seconds(Closing));
            ChangeAnimation.PutAway();
        }
        OpeningCloud.Play(Parting);
        yield return Wait.For(LookIn());
    }

    /// <summary>Whatever ends it, nothing goes on waiting for the clouds. A lesson that holds the view begins when it can be seen.</summary>
    IEnumerator<Wait> LookIn()
    {
        yield return Wait.Frame;                        // Odda's barge and the player's tasks come last
        var camera = CameraManager.Instance;
        bool glides = Game.InAHomeArea && !HoldsView;
        if (glides && Game.InHomeCampArea) CommonUISystem.LookAtCamp(camera);
        var (end, zoom) = (camera.Position2D, camera.Zoom);
        try
        {
            if (glides)
            {
                (camera.Position2D, camera.Zoom) = (end + CameraStartPos, zoom * CameraStartZoom);
                yield return Wait.RealSeconds(SecondsUntilGlide);
            }
            if (glides && !HoldsView && !Game.IsFlyDragonToUnFog)
            {
                camera.MoveTo(end, SecondsToGlide);
                camera.CameraView(zoom, SecondsToGlide);
            }
            else if (glides) (camera.Position2D, camera.Zoom) = (end, zoom);
            yield return Wait.RealSeconds(SecondsToPart);
        }
        finally { CommonUISystem.IsOpeningCloudShowing = false; }
        Node.IsOn = false;
    }

    /// <summary>Slowly, and without moving the view: the island comes to light.</summary>
    public void PlayForDemonIslandTutor()
    {
        Node.IsOn = true;
        OpeningCloud.Stop(restPose: true);
        OpeningCloud.Speed = IslandSpeed;
        OpeningCloud.Play(Parting);
        Run(TellOfIsland());
    }

    IEnumerator<Wait> TellOfIsland()
    {
        yield return Wait.Seconds(SecondsUntilWords);
        UIManager.ShowUIFloatingText(LanguageManager.GetText("Tut/Body/SD_DemonIsland"), UILayer.MostTop);
        yield return Wait.Seconds(SecondsOfWords);
        OpeningCloud.Speed = 1;
        Node.IsOn = false;
    }
}
