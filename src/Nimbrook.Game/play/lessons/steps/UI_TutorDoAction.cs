namespace Brevin;

/// <summary>Does something to the running game.</summary>
public sealed partial class UI_TutorDoAction : UI_TutorAtomBaseData
{
    public ActionName action;
    public float delayTimeDo;                           // before it acts; below 0 at once, 0 right after the next step has begun
    public float delayTimeNext;                         // from there until the tutorial goes on
    public string paramValue1 = "", paramValue2 = "", remoteKey = "";

    internal static void Do(ActionName action) => new UI_TutorDoAction { action = action }.Act();

    public override void OnBeginTutor(TutorTurn turn, Clips? animator)
    {
        if (delayTimeDo < 0) Act();
        else ActLater().Forget();
        turn.GoOnAfter(delayTimeDo + delayTimeNext);
    }

    /// <summary>Also when the tutorial is a step further by then, but not when it was broken off.</summary>
    async Task ActLater()
    {
        int before = Manager.Breaks;
        await Wait.Frame;
        await Wait.Seconds(delayTimeDo);
        if (Manager.Breaks == before) Act();
    }
}
