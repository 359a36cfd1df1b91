namespace Nimbrook;

// What has changed since the player left for a level.
public sealed partial class UIPanel_ChooseLevel
{
    const float SecondsBefore = 1.2f, SecondsBetweenStars = 0.3f, SecondsBetweenPlaces = 0.6f;      // the first: until the curtain is gone

    /// <summary>Told in this order: new stars of the visited place, places that opened, and where to go next.</summary>
    sealed record News(LevelData Visited, int OldStars, int NewStars, List<int> Opened);

    News? news;
    ChooseLevelPageItem? woken;                         // by the camp's Glow, since the player was here last

    void Fill()
    {
        var manager = LevelManager.Instance;
        news = manager is { isFinishLevelCB: true, isResetLevelCB: false, lastEnterLevelInfo: { } last } && LevelDataManager.LevelData.TryGetValue(last.lastEnterLevelID, out var visited)
            ? new(visited, last.oldStarCount, last.newStarCount, OpenedBy(last.lastEnterLevelID)) : null;
        woken = news == null && manager.HasIsletWoken ? NextPlace : null;
        foreach (var (number, place) in places)
        {
            var level = news?.Visited.LevelIndex == number ? news.Visited : manager.GetActiveLevelData(number);
            bool isShown = level?.IsUnLock() == true && news?.Opened.Contains(number) != true && place != woken;
            place.SetLevel(isShown ? level : null, news?.Visited == level ? news!.OldStars : level?.DisplayStars ?? 0);
            place.ShowGlow(level is { WaitsForGlow: true } ? level.GlowToOpen : 0);
        }
        var visitedLast = places.GetValueOrDefault(manager.GetLastEnterLevelData_LevelIndex());
        bool hasGoneOn = news is { Visited.TimesWon: 1 };           // from islet to islet, without a look at the map
        var before = woken.Alive() || hasGoneOn ? visitedLast : news != null ? places.GetValueOrDefault(manager.GetLastEnterLevelData_MaxcanPlayIndex()) : null;
        if (before == null || before == NextPlace) NextPlace.Alive()?.SetAvatar(true);
        StandAt(before.Alive() ?? NextPlace.Alive() ?? visitedLast);
    }

    /// <summary>Only its first win opens places, and only those that no other level had opened.</summary>
    internal static List<int> OpenedBy(string levelId)
    {
        if (!LevelDataManager.LevelData.TryGetValue(levelId, out var won) || won.TimesWon != 1 || DEBUG.UnlockAllLevels) return [];

        return [.. won.Children
            .Where(child => !child.IsChallenge
                && !child.StartsVisible
                && child.IsBrightEnough
                && !child.Parents.Exists(parent => parent != won && parent.EverCompleted))
            .Select(static child => child.LevelIndex)];
    }

    IEnumerator<Wait> ShowLevelUnlockTween(News told)
    {
        yield return Wait.Seconds(SecondsBefore);
        if (places.TryGetValue(told.Visited.LevelIndex, out var visited))
        {
            for (int star = told.OldStars + 1; star <= told.NewStars; star++)
            {
                visited.SetStar(star, useTween: true);
                yield return Wait.Seconds(SecondsBetweenStars);
            }
            if (told.Visited.IsChallenge && LevelManager.Instance.GetActiveLevelData(told.Visited.LevelIndex) is { IsChallenge: false } now)
            {
                yield return Wait.Seconds(SecondsBetweenPlaces);
                visited.Reveal(now);                    // the challenge is over, and leaves its place to the islet
                yield return Wait.Seconds(SecondsBetweenPlaces);
            }
        }
        foreach (int number in told.Opened)
            if (places.TryGetValue(number, out var place) && LevelManager.Instance.GetActiveLevelData(number) is { } level)
            {
                scrollView.GlideTo(OffsetOf(place), SecondsBetweenPlaces);
                yield return Wait.Seconds(SecondsBetweenPlaces);
                place.Reveal(level);
                yield return Wait.Seconds(SecondsBetweenPlaces);
            }
        if (NextPlace is not { LevelData: not null } next)
        {
            if (unlockLevelData.maxCanPlayLevelIndex != int.MaxValue) yield break;

            if (!LevelManager.AreAllWon) TomeTip.GetTip("Tip_IsletSleeps")?.Show(null, showNow: true);
            else if (told.Visited is { IsChallenge: false, TimesWon: 1 }) TomeTip.GetTip("Tip_AllIslets")?.Show(null, showNow: true);       // an old one, played again, was not the last
            yield break;
        }

        yield return Wait.For(GoOnTo(next));
    }

    IEnumerator<Wait> GoOnTo(ChooseLevelPageItem next)
    {
        yield return Wait.For(Walk(next));
        next.SetAvatar(true);
        Suggest(next);
    }

    IEnumerator<Wait> ShowWoken(ChooseLevelPageItem place)
    {
        yield return Wait.Seconds(SecondsBetweenPlaces);
        place.Reveal(LevelManager.Instance.GetActiveLevelData(unlockLevelData.maxCanPlayLevelIndex)!);
        yield return Wait.Seconds(SecondsBetweenPlaces);
        yield return Wait.For(GoOnTo(place));
    }
}
