namespace Nimbrook;

/// <summary>Glints glow when those that lie there could light the next lantern, and nobody has thought of tapping one for a while.</summary>
static class GlintHints
{
    const int SecondsOfPatience = 30;

    static int points, seconds;
    static bool isShowing;

    /// <summary>Asked once a second.</summary>
    public static void Refresh()
    {
        if (EventArea.Here is not { IsRunning: true } area || Game.Instance.CurrentLevel is not { } land || Game.GameState != GameStateID.InLevel)
        {
            seconds = 0;                                    // who comes to a land looks around first
            return;
        }

        if (land.Points != points) (points, seconds) = (land.Points, 0);
        bool isWaiting = ++seconds > SecondsOfPatience && !area.Track.IsFullLevel;
        if (!isWaiting && !isShowing) return;

        var glints = DrawnObject.GetAllDrawnObjects().FindAll(static thing => thing is { Dead: false, InFog: false, Definition.TapBehavior: not null } && WorthOf(thing) > 0);
        isShowing = isWaiting && glints.Sum(glint => EventPoints.For(area, WorthOf(glint))) >= area.Track.curRewardNeedScore - area.Track.curRewardCollectedScore;
        foreach (var glint in glints)
            if (isShowing) glint.AddFlashToPotentialMatchObject();
            else glint.RemoveFlashFromPotentialMatchObject();
    }

    static int WorthOf(DrawnObject thing) => EventPoints.WorthOf(thing.GetPrefabName ?? "");
}
