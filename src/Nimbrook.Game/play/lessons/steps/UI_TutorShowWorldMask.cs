namespace Brevin;

/// <summary>
/// Darkens the land around what the player is to touch. It goes on when that was tapped or, with notToNextTutor, when the game says so;
/// and when what it is about has gone.
/// </summary>
public sealed class UI_TutorShowWorldMask : UI_TutorAtomBaseData
{
    const float SecondsUntilGivenUp = 1;                // when its things are gone: whoever uses them up goes on by himself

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

    readonly Dictionary<DrawnObject, int> taps = [];

    public override void OnBeginTutor(TutorTurn turn, Clips? animator)
    {
        if (!CheckTutorValid(out var things) || Hole(things) is not { } hole)
        {
            turn.GoOn();
            return;
        }

        taps.Clear();
        if (!highlightArea && (drawnObjectNeedDoubleTap || !notToNextTutor)) DrawnObject.TutorTap = (tapped, isDouble) => SeeTap(tapped, isDouble, things, turn);
        Manager.ShowWorldMask(hole, things, digHoleMask);
        DrawnObject.BlockTapAndDragOnce = false;
        if (GoNextTutorTime_ > 0) turn.GoOnAfter(GoNextTutorTime_);
        if (things.Count > 0) turn.Run(() => WatchWhatIsLeft(things, turn));
        Manager.PlayAnimator(animator, animatorState);
    }

    public override void OnEndTutor() => DrawnObject.TutorTap = null;

    /// <summary>Whether all that it shows is there. It may show nothing but an area.</summary>
    public bool CheckTutorValid(out List<DrawnObject> things)
    {
        things = [];
        if (isFocusCategory && focusCategory != "") things = TutorTargets.Of(focusCategory, "").That(filter);
        else if (isFocusCellDrawObject && focusCells.Count > 0)
        {
            foreach (var at in focusCells)
                if (Board.Instance.GetCell((int)at.X, (int)at.Y).Alive()?.Occupant.Alive() is { } thing) things.Add(thing);
            return things.Count == focusCells.Count;
        }
        else if (highlightPrefabName == "") return true;
        else things = TutorTargets.Of("", highlightPrefabName, highlightObjIncludeDead);
        return things.Count >= Math.Max(1, highlightObjNum);
    }

    /// <summary>Its corners. Null when there is no land.</summary>
    Vector2[]? Hole(List<DrawnObject> things)
    {
        if (!highlightArea || highlightPrefabName != "" && things is [{ m_metaCell.Anchor: { } at }, ..] && !IsInArea(at)) return things.Count > 0 ? Tools.GetTargetRect(things[0], 1) : [];

        var (x, y) = ((int)leftTopCellIdx.X, (int)leftTopCellIdx.Y);
        var corner = Board.Instance.GetCell(x, y);
        if (!corner && Board.Instance.m_fogMap?.IsClearAt(x, y) != false)
        {
            Log.Error($"A lesson wants to show the cell {x}, {y}, where there is no land.");
            return null;
        }
        if (leftTopCellDeadLevelValue > 0) corner.Alive()?.MakeDead(leftTopCellDeadLevelValue);

        // Along the slanted grid.
        return [Board.MapGridToWorld(x, y - downCount), Board.MapGridToWorld(x, y + 1), Board.MapGridToWorld(x + rightCount + 1, y + 1), Board.MapGridToWorld(x + rightCount + 1, y - downCount)];
    }

    /// <summary>What it tells of may have been put down elsewhere.</summary>
    bool IsInArea(Cell at) => at.m_xIndex >= leftTopCellIdx.X && at.m_xIndex <= leftTopCellIdx.X + rightCount && at.m_yIndex <= leftTopCellIdx.Y && at.m_yIndex >= leftTopCellIdx.Y - downCount;

    void SeeTap(DrawnObject tapped, bool isDouble, List<DrawnObject> things, TutorTurn turn)
    {
        if (!things.Contains(tapped)) return;

        int count = taps[tapped] = taps.GetValueOrDefault(tapped) + 1;
        if (drawnObjectNeedDoubleTap ? isDouble : count >= needTapCount) turn.GoOn();
    }

    static async Task WatchWhatIsLeft(List<DrawnObject> things, TutorTurn turn)
    {
        await Wait.Until(() => turn.IsOver || things.Exists(static thing => thing.IsDestroyed));
        await Wait.Seconds(SecondsUntilGivenUp);
        turn.GoOn();
    }
}

/// <summary>Takes the dark away.</summary>
public sealed class UI_TutorHideWorldMask : UI_TutorAtomBaseData
{
    const float SecondsUntilGivenUp = 1;

    public float GoNextTutorTime_;
    public int animatorState = -1;
    public bool codeToNextTutor;                        // when the button above a thing of the shore was pressed, or has gone

    public override void OnBeginTutor(TutorTurn turn, Clips? animator)
    {
        Manager.HideWorldMask();
        Manager.PlayAnimator(animator, animatorState);
        if (!codeToNextTutor) turn.GoOnAfter(GoNextTutorTime_);
        else turn.Run(async () =>
        {
            await Wait.Until(() => turn.IsOver || !Component_WorldPopup.IsAnyOpen);
            turn.GoOnAfter(SecondsUntilGivenUp);
        });
    }
}
