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
        if (touched.GetNearNail() is { } rock) Offer(rock);
    }

    /// <summary>What a craftsman could do next: what is to be built first, then the nearest rock. False when there is nothing.</summary>
    public static bool ShowNextWork()
    {
        if (DrawnObject.GetAllDrawnObjects().OfType<Workplace>().Where(static place => place is { Dead: false, InFog: false, NextWork: not "" })
            .OrderByDescending(static place => place.NextWork == "Shore/Send")
                .ThenBy(static place => Vector2.Distance(place.Position2D, CameraManager.Instance.Position2D))
            .FirstOrDefault() is not { } next) return false;

        Offer(next);
        return true;
    }

    static void Offer(DrawnObject work)
    {
        CameraManager.Instance.SwoopTo(work.Position2D);
        MasterObjectMover.Instance.SelectAgain(work);
        work.TappedObjectAction();
    }
}
