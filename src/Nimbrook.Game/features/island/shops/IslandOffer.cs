namespace Nimbrook;

/// <summary>A pack for the island that is there for some hours. They begin when the player could see it first.</summary>
/// <param name="start">Key of the time at which it began.</param>
/// <param name="bought">Key of the mark that it was bought in these hours.</param>
public sealed class IslandOffer(string start, string bought, TimeSpan keeps, Action open)
{
    public string Week { get; init; } = "";                     // key of the week in which it began, when it comes once a week
    public Func<DayOfWeek, bool> IsOn { get; init; } = static _ => true;
    public Func<bool> MayBegin { get; init; } = static () => true;

    /// <summary>A week begins on Monday. Counted without a year, so that no two are the same.</summary>
    static int ThisWeek => (int)(TimeC.Cn.Now.Ticks / TimeSpan.TicksPerDay / 7);

    DateTime Start => LocalSaveManager.GetTime(start);
    public DateTime Ends => Start + keeps;
    bool IsRunning => Start <= TimeC.Cn.Now && TimeC.Cn.Now < Ends;
    bool IsBought => LocalSaveManager.GetInt(bought, 0) > 0;

    internal string? WhyClosed => GameCfgC.IsBlockPayment() ? "payments are off" : UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_DemonIsland_Mine) ? "before the first mine"
        : !IsOn(TimeC.Cn.Now.DayOfWeek) ? "not on this day" : !IsRunning ? "not now" : IsBought ? "bought" : null;

    /// <summary>Whether it can be bought now. Begins its hours when they are due.</summary>
    public bool Check()
    {
        if (WhyClosed == "not now" && (Week == "" ? MayBegin() : LocalSaveManager.GetInt(Week, 0) != ThisWeek)) Begin();
        return WhyClosed == null;
    }

    void Begin()
    {
        App.Settings.Transaction(() =>
        {
            LocalSaveManager.SetTime(start, TimeC.Cn.Now);
            LocalSaveManager.SetInt(bought, 0);
            if (Week != "") LocalSaveManager.SetInt(Week, ThisWeek);
        });
    }

    public void BuySucceedCallBack() => LocalSaveManager.SetInt(bought, 1);

    public void Open() => open();
}
