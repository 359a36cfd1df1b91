namespace Brevin;

/// <summary>Plays a clip of the tutorial's figure, and goes on when its "TouchArea" was tapped.</summary>
public sealed class UI_TutorAnimation : UI_TutorAtomBaseData
{
    public int animatorState;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator)
    {
        Manager.PlayAnimator(animator, animatorState);
        if (animator.Alive()?.Node.Child("TouchArea") is { } area) area.On().Tapped = _ => turn.GoOn();
        else turn.GoOn();
    }
}
