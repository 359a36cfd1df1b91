namespace Nimbrook;

/// <summary>The first film of a day has a goal of the camp done, the others lower its price.</summary>
public sealed class SkipGoalVideoAD : SingletonClass<SkipGoalVideoAD>
{
    const string REMAIN_TIMES = "SkipTaskADTimes", FIRST_SKIP = "FirstSkipTaskVideo";

    readonly FilmSettings set = FilmSettings.Read("task_video", new FilmSettings(show: true, times: 3, reducegems: 3));

    public bool CanShow() => set.show && GetRemainShowTimes() > 0;
    public int GetRemainShowTimes() => LocalSaveManager.GetInt(REMAIN_TIMES, set.times);
    public int GetReduceGemsCount() => set.reducegems;
    public bool HasFirstSkip() => LocalSaveManager.GetInt(FIRST_SKIP, 1) != 0;

    /// <summary>Whether the next film has it done: also when less than a gem would be left to pay.</summary>
    public bool Completes(Goal goal) => HasFirstSkip() || goal.PriceToSkip - set.reducegems < 1;

    public static void BeginDay()
    {
        LocalSaveManager.DeleteKey(REMAIN_TIMES);
        LocalSaveManager.DeleteKey(FIRST_SKIP);
    }

    public void ShowAD(Goal goal)
    {
        if (CanShow()) AdManager.PlayAd(AdManager.ADTag.Default, () => OfferClaim.Run(() => Reward(goal)));
    }

    void Reward(Goal goal)
    {
        bool completes = Completes(goal);
        LocalSaveManager.SetInt(REMAIN_TIMES, GetRemainShowTimes() - 1);
        LocalSaveManager.SetInt(FIRST_SKIP, 0);
        if (completes) goal.Skip();
        else LocalDB.UpdateGoalWatchVideoReduceCost(goal.LocalID, set.reducegems);
        QmAnalyticsHelper.FirebaseTrackEvent("task_video_success");
    }
}
