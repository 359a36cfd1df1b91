namespace Nimbrook;

/// <summary>In a bubble over the baby's house: what there is to do there next. One a day; whoever wants to do more goes in.</summary>
public sealed class NurseryCall : Component
{
    const string Template = "Nursery/Call", CallsOfDay = "NurseryCall";
    const float Size = 1.3f;                            // of other signs

    internal static readonly DailyValue Daily = new(CallsOfDay, 1);

    public Image picture = null!;                       // from the template

    BabyTask_TaskData chore = null!;

    /// <summary>Null when the stars do not suffice yet, or something was done today.</summary>
    internal static BabyTask_TaskData? Next =>
        Game.InHomeCampArea && BabyHouse.IsOpen && LocalSaveManager.GetInt(CallsOfDay, 1) > 0
            ? BabyTaskSystem.Instance.GetCurrentShowTaskData().Find(static task => task is { IsCanReceive: true, IsPlayOver: false })
            : null;

    internal static void Answered() => LocalSaveManager.SetInt(CallsOfDay, 0);

    /// <summary>Null without the template.</summary>
    internal static Component_ProgressMeter? Show(BabyTask_TaskData chore, Node over, float height)
    {
        if (Component_ProgressMeter.AddTo(over, Template, height, Size) is not { } sign) return null;

        var call = sign.ProgressBar!.Get<NurseryCall>()!;
        (call.chore, call.picture.PictureName) = (chore, chore.spriteName);
        return sign;
    }

    public void Tapped()
    {
        if (!UIManager.HasUI() && !UI_TutorManager.Instance.IsTutoring()) BabyHouse.Instance.Visit(() => BabyTaskSystem.Instance.FinishTaskData(chore.taskID));
    }
}
