namespace Nimbrook;

/// <summary>For developers: the island without weeks of play before it.</summary>
static class IslandTools
{
    const int Horns = 60, LongestDay = 100, SecondsToFetch = 5;

    static readonly TutorStep[] wayThere = [TutorStep.Tip_DemonIsland1, TutorStep.Tip_DemonIsland2, TutorStep.Tip_DemonIsland3];

    public static readonly DeveloperTool[] All =
    [
        new("cross over to the Far Shore", CrossOver),
        new("find the old jetty", FindJetty),
        new("horns and vigour", GiveHornsAndVigour),
        new("no vigour left", static () => Currencies.IslandEnergy = 0),
        new("next lesson of the shore", BeginNextLesson),
        new("the shore is fetched slowly", static () => RemoteController.Instance.Fetch = FetchSlowly),
        new("the shore cannot be fetched", static () => RemoteController.Instance.Fetch = static _ => new(false, "the sea is too rough")),
        new("no more lessons of the shore", SkipLessons),
    ];

    /// <summary>As after the lessons at the jetty.</summary>
    internal static void CrossOver()
    {
        Currencies.IslandEnergy = Math.Max(Currencies.IslandEnergy, LongestDay);
        foreach (var step in wayThere) UI_TutorManager.Instance.UpdateTutorState(step, false);
        DemonIslandManager.Instance.CrossOver();
    }

    /// <summary>The camp glows as brightly as the jetty needs.</summary>
    static void FindJetty()
    {
        if (!Game.InHomeCampArea) return;

        GrownCamp.SkipLessons();
        LocalSaveManager.SetBool(Consts.DIM_CompleteDragonPower, true);
        Currencies.IslandEnergy = Math.Max(Currencies.IslandEnergy, LongestDay);
        foreach (var area in Board.Instance.m_fogMap!.FogAreas.Values) area.CountRest();
        Lessons.Look();
    }

    static void GiveHornsAndVigour()
    {
        Currencies.IslandPower += Horns;
        Currencies.IslandEnergy += LongestDay;
    }

    static Load<bool> FetchSlowly(string key)
    {
        var load = new Load<bool>();
        DelayInvoke.DelayDo(() => load.Finish(true), SecondsToFetch);
        return load;
    }

    internal static void SkipLessons()
    {
        foreach (var step in Enum.GetValues<TutorStep>())
            if (UI_TutorManager.IsOfIsland(step)) UI_TutorManager.Instance.UpdateTutorState(step, false);
        UI_TutorManager.Instance.EndCurrentTutor();
        TomeTip.ForceComplete();
    }

    static void BeginNextLesson()
    {
        var lessons = UI_TutorManager.Instance;
        if (lessons.IsTutoring()) lessons.EndCurrentTutor();
        var next = Enum.GetValues<TutorStep>().FirstOrDefault(
            step => UI_TutorManager.IsOfIsland(step) && !wayThere.Contains(step)
                && lessons.GetTutorState(step) && lessons.UI_TutorData_.GetTutorAtomData(step.ToString()) != null,
            TutorStep.None);
        if (Game.InDemonIsland && next != TutorStep.None) lessons.RunTutorWithTutorStep(next);
    }
}
