namespace Brevin;

/// <summary>Which one of several things is meant.</summary>
public enum Filter { None, MonsterHomeWithSleeper, LootOrbWithChallengeReward }

/// <summary>Sends the view to a place or a thing.</summary>
public sealed class UI_TutorCameraControl : UI_TutorAtomBaseData
{
    public bool isFocusItem, isFocusCategory;
    public string focusItem = "", focusCategory = "";
    public Filter filter;
    public Vector3 endPos;
    public float endSize;
    public bool tweenMove;
    public float tweenTime, delayAutoNextTutorTime;
    public int animatorState = -1;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => NotBuilt.Yet("tutorials");
}
