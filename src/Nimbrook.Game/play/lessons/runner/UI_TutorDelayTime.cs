namespace Brevin;

public sealed class UI_TutorDelayTime : UI_TutorAtomBaseData
{
    public float DelayTime_ = 0.5f;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => turn.After(DelayTime_, turn.GoOn).Forget();
}

/// <summary>The last step of each tutorial: takes away whatever the others have left.</summary>
public sealed class UI_TutorEnd : UI_TutorAtomBaseData
{
    public float delayTime = 0.5f;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator)
    {
        if (delayTime > 0) turn.After(delayTime, Manager.EndCurrentTutor).Forget();
        else Manager.EndCurrentTutor();
    }
}
