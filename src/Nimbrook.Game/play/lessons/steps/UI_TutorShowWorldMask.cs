namespace Brevin;

/// <summary>Darkens the land around what the player is to touch. It goes on when that was tapped or, with notToNextTutor, when the game says so.</summary>
public sealed class UI_TutorShowWorldMask : UI_TutorAtomBaseData
{
    public float GoNextTutorTime_;                      // goes on by itself after so many seconds
    public bool digHoleMask = true;

    // The things: by category, by their cells, or by template.
    public bool isFocusCategory, isFocusCellDrawObject;
    public string highlightPrefabName = "", focusCategory = "";
    public Filter filter;
    public List<Vector2> focusCells = [];
    public int highlightObjNum = 1;                     // of a template; with fewer the step is left out
    public bool highlightObjIncludeDead;

    public bool notToNextTutor, drawnObjectNeedDoubleTap;
    public int needTapCount = 1;

    // The hole: around the first thing, or an area of cells.
    public bool highlightArea;
    public Vector2 leftTopCellIdx;
    public int leftTopCellDeadLevelValue, rightCount, downCount;
    public int animatorState;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => NotBuilt.Yet("tutorials");
}

public sealed class UI_TutorHideWorldMask : UI_TutorAtomBaseData
{
    public float GoNextTutorTime_;
    public int animatorState;
    public bool codeToNextTutor;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => NotBuilt.Yet("tutorials");
}
