namespace Nimbrook;

// What has changed since the player left for a level.
public sealed partial class UIPanel_ChooseLevel
{
    const float SecondsBefore = 1.2f, SecondsBetweenStars = 0.3f, SecondsBetweenPlaces = 0.6f;      // the first: until the curtain is gone

    /// <summary>Told in this order: new stars of the visited place, places that opened, and where to go next.</summary>
    sealed record News(int Visited, int OldStars, int NewStars, List<int> Opened);

    News? news;

    void Fill()
    {
        var manager = LevelManager.Instance;
        news = manager is { isFinishLevelCB: true, isResetLevelCB: false, lastEnterLevelInfo: { } last }
            ? new(last.lastEnterLevelIndex, last.oldStarCount, last.newStarCount, OpenedBy(last.lastEnterLevelID)) : null;
        foreach (var (number, place) in places)
        {
            var level = manager.GetActiveLevelData(number);
            bool isShown = level?.IsUnLock() == true && news?.Opened.Contains(number) != true;
            place.SetLevel(isShown ? level : null, news?.Visited == number ? news.OldStars : level?.DisplayStars ?? 0);
        }
        if (news == null || news.Opened.Count == 0) NextPlace.Alive()?.SetAvatar(true);
    }

    /// <summary>Only its first win opens places, and only those that no other level had opened.</summary>
    static List<int> OpenedBy(string levelId)
    {
        if (!LevelDataManager.LevelData.TryGetValue(levelId, out var won) || won.TimesWon != 1) return [];

        return [.. won.Children.Where(child => !child.IsChallenge && !child.StartsVisible && !child.Parents.Exists(parent => parent != won && parent.EverCompleted)).Select(static child => child.LevelIndex)];
    }

    IEnumerator<Wait> ShowLevelUnlockTween(News told)
    {
        yield return Wait.Seconds(SecondsBefore);
        if (places.TryGetValue(told.Visited, out var visited))
            for (int star = told.OldStars + 1; star <= told.NewStars; star++)
            {
                visited.SetStar(star, useTween: true);
                yield return Wait.Seconds(SecondsBetweenStars);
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
            if (unlockLevelData.maxCanPlayLevelIndex == int.MaxValue) TomeTip.GetTip("Tip_AllIslets")?.Show(null, showNow: true);
            yield break;
        }

        next.SetAvatar(true);
        Choose(next);
    }
}
