namespace Nimbrook;

/// <param name="phaseScore">Points that it takes.</param>
/// <param name="dialogKey">What Wick has to say when it is done; "" for nothing.</param>
public sealed record EventPhase(int phaseScore, List<GoodsData> rewards, string dialogKey);

/// <summary>
/// A driftland's own game: what grows there is tapped for points, and points end phases. Points are stored with the land from which the thing
/// was taken, so that none counts twice. What a phase brings is the player's in the same step; tips, camera and flights only tell of it.
/// </summary>
public abstract class InLevelEvent(EventLevelID id, string tipsOf)
{
    const string Sheet = "EventPhases";

    protected const float SecondsOfCamera = 2;

    List<EventPhase> phases = [];

    public EventLevelID Id => id;
    public IReadOnlyList<EventPhase> Phases => phases;

    public int currentPoint => LocalSaveManager.GetInt(PointKey, 0);
    public int currentLevel => GetPointLevel(currentPoint);
    public bool IsFull => currentLevel >= phases.Count;

    string PointKey => $"{id}EventPoint";

    public void InitData()
    {
        phases = [.. new ExcelTextDatabase().InitByResources(Sheet).Rows.Where(row => row["Event"].String == $"{id}")
            .Select(static row => new EventPhase(row["Points"].Int32, GoodsData.GetGoodsData(row["Rewards"].String), row["Tip"].String))];
    }

    /// <summary>How many phases that many points end.</summary>
    public int GetPointLevel(int sumPoint)
    {
        int level = 0;
        while (level < phases.Count && sumPoint >= phases[level].phaseScore) sumPoint -= phases[level++].phaseScore;
        return level;
    }

    /// <summary>In the phase that runs; in the last one when all are done.</summary>
    public int GetLevelNum(int totalPoint, out bool isFull)
    {
        int level = GetPointLevel(totalPoint);
        isFull = level >= phases.Count;
        return isFull ? GetLevelPoint(level) : totalPoint - phases.Take(level).Sum(static phase => phase.phaseScore);
    }

    public int GetLevelPoint(int level) => phases.Count == 0 ? 0 : phases[Math.Clamp(level, 0, phases.Count - 1)].phaseScore;

    /// <summary>In the step in which the thing leaves the board.</summary>
    public void AddPoint(int addPoint)
    {
        int before = currentLevel;
        LocalSaveManager.SetWithPlace(PointKey, currentPoint + addPoint);
        if (currentLevel > before) Reach(before, currentLevel);
        Game.Instance.SaveLevelOrCamp(0, force: true);
        RefreshUI();
        if (currentLevel > before) Tell(before, currentLevel);
    }

    /// <summary>Gives what these phases bring, at once and whole.</summary>
    protected virtual void Reach(int from, int to) { }

    /// <summary>To be seen while their tip is read, if they have one.</summary>
    protected virtual void Told() { }

    public abstract void RefreshUI();

    /// <summary>Where what was tapped flies to.</summary>
    protected abstract Node? Target { get; }

    internal void Fly(Picture? look, Vector3 from)
    {
        const float seconds = 0.6f, sizeAtEnd = 0.4f;
        if (Target is not { } target || look == null) return;

        var flying = new Node("Flying") { WorldPosition = from };
        flying.Add<Sprite>().Picture = look;
        Tween.Scale(flying, new(sizeAtEnd, sizeAtEnd, 1), seconds);
        Tween.Move(flying, target.WorldPosition with { Z = from.Z }, seconds, world: true).With(Ease.InQuad).Then(() => flying.Destroy());
    }

    /// <summary>The view of somebody who plays moves only when he would miss it.</summary>
    protected static void LookAt(Vector2 place)
    {
        if (CameraManager.Instance.Alive() is { } camera && !camera.Shows(place)) camera.MoveTo(place, SecondsOfCamera);
    }

    /// <summary>The player has come to the land, or comes back to it.</summary>
    public abstract void OnEnterLevel();

    public void Write(Label? label, Slider? bar)
    {
        int have = GetLevelNum(currentPoint, out bool isFull), need = GetLevelPoint(currentLevel);
        if (label != null) label.Text = isFull ? LanguageManager.GetText("Event/PhasesDone") : $"{have} / {need}";
        if (bar != null) bar.Value = need == 0 ? 0 : (float)have / need;
    }

    /// <summary>With the tip of the furthest phase that has one. Nobody has to close it to see what it speaks of.</summary>
    void Tell(int from, int to)
    {
        if (phases.Take(to).Skip(from).LastOrDefault(static phase => phase.dialogKey != "") is { } phase) TomeTip.ShowDialog(phase.dialogKey);
        if (FFEventManager.Here == this) Told();
    }

    /// <summary>The land has gone: with its next visit all begins anew. It is a part of the step that settles it.</summary>
    public virtual void ResetEventRecord()
    {
        LocalSaveManager.SetInt(PointKey, 0);
        TomeTip.TipsShownBefore.RemoveAll(tip => tip.StartsWith(tipsOf, StringComparison.Ordinal));
        QmSaveLoad.SaveTutorial(TomeTip.GetSaveDataObject());
        FFEventManager.SetSpTutorState(id, false);
    }
}
