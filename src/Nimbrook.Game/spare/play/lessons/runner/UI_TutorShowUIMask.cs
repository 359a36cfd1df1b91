/*
 * Darkens the screen for a lesson and clears it again, as two separate steps that share the
 * Manager's mask. Each step hands control back through its turn once its fade has ended; until
 * then the lesson waits.
 */
namespace Brevin;

/// <summary>Darkens the whole screen.</summary>
public sealed class UI_TutorShowUIMask : UI_TutorAtomBaseData
{
    public float FadeInTime_ = 0.5f, StartAlpha_, EndAlpha_ = 0.8f, GoNextTutorTime_;
    public bool KeepStartAlpha_;                        // begins as dark as it is

    public override void OnBeginTutor(TutorTurn turn, Clips? animator)
    {
        var mask = Manager.ShowMask();
        // Otherwise the fade starts from the alpha that the mask has now.
        if (!KeepStartAlpha_) mask.Alpha = StartAlpha_;
        Tween.Fade(mask, EndAlpha_, FadeInTime_).Then(() => turn.GoOnAfter(GoNextTutorTime_));
    }
}

/// <summary>
/// Fades the mask to EndAlpha_, then hides it and goes on.
/// </summary>
public sealed class UI_TutorHideUIMask : UI_TutorAtomBaseData
{
    public float fadeOutTime = 0.5f, EndAlpha_;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator)
    {
        // With a time of 0 or less there is no fade, and the lesson goes on at once.
        if (fadeOutTime > 0) Tween.Fade(Manager.ShowMask(), EndAlpha_, fadeOutTime).Then(Hide);
        else Hide();

        void Hide()
        {
            Manager.HideMask();
            turn.GoOn();
        }
    }
}
