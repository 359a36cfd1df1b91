namespace Nimbrook;

/// <summary>Whoever touches sleeping land of the Far Shore, or what lies there, is shown the rock that has to go first, and can send a craftsman at once.</summary>
static class IslandTip
{
    const float SecondsBetweenSounds = 0.75f;

    static double silentUntil;                          // real seconds

    public static void ShowFor(Cell touched)
    {
        if (!Game.InDemonIsland || Game.GameState != GameStateID.InLevel || UI_TutorManager.Instance.IsTutoring() || IDeck.Open != null) return;

        if (touched.Occupant.Alive() is { } sleeper)
        {
            if (Time.RealNow >= silentUntil) AudioPlayer.PlaySound("SFX_SelectObject1");
            silentUntil = Time.RealNow + SecondsBetweenSounds;
            ObjectAnim.PlayGrabbed(sleeper);
        }
        if (touched.GetNearNail() is not { } rock) return;

        CameraManager.Instance.SwoopTo(rock.Position2D);
        MasterObjectMover.Instance.SelectAgain(rock);
        rock.TappedObjectAction();
    }
}
