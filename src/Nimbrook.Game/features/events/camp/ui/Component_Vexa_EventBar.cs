namespace Nimbrook;

/// <summary>A slim bar that comes when points are earned, shows how they fill it, and goes again.</summary>
public sealed class Component_Vexa_EventBar : Component
{
    const float SecondsShown = 4, SecondsOfWay = 0.35f, Away = 130, SecondsPerStep = 0.9f;

    static Component_Vexa_EventBar? instance;

    // from the template
    public Node body = null!, note = null!;
    public Label progressLabel = null!;
    public Slider progress = null!;
    public Component_Vexa_DrawnObjectIcon nextReward = null!;

    int shownChanges = -1, shownLevel = -1, shownPoints = -1;
    float shown;                                        // steps, and the share of the next one
    double goesAt;

    protected override void OnCreated()
    {
        instance = this;
        body.IsOn = false;
    }

    public void Event_Clicked() => QmEventManager.Open();

    /// <summary>A tune flies from what brought points to where they are counted.</summary>
    public static void FlyFrom(DrawnObject thing)
    {
        if (instance.Alive() is { Node.IsShown: true } bar) UICollectEffect.StartPlay("Event_Tune_1", new(GuiManager.GetUIPositionOfWorld(Globals.Vec2(thing.DrawnCenter)), 0), bar.note.WorldPosition);
    }

    /// <summary>A gift of the event has come into the camp.</summary>
    public static void Celebrate(MatchObjectDefinition gift)
    {
        Toast.ShowTip($"+{gift.Name}!", InfoTextColorID.Green, Toast.TextTypeID.Text);
        if (instance.Alive() is { Node.IsShown: true } bar) Tween.PunchScale(bar.nextReward.Node, new(0.4f, 0.4f, 0), 0.6f);
    }

    protected override void OnFrame()
    {
        if (!body.IsOn && shownChanges == QmEventManager.Changes || QmEventManager.Record is not { } record) return;

        var now = QmEventManager.ProgressOf(record);
        float target = now.level >= record.m_rewardIds.Count ? record.m_rewardIds.Count : now.level + now.relativeProgressInCurrentTier;
        if (shownChanges != QmEventManager.Changes)
        {
            if (shownChanges < 0 || target < shown) shown = target;         // the next event has begun
            else if (target > shown) Come();
            shownChanges = QmEventManager.Changes;
        }
        if (!body.IsOn) return;

        shown = Math.Min(target, shown + Time.Delta / SecondsPerStep);
        Show(record);
        if (Time.RealNow < goesAt || shown < target) return;

        goesAt = double.MaxValue;
        Tween.Move(body, new(0, Away, 0), SecondsOfWay).With(Ease.InCubic).Then(() => body.IsOn = false);
    }

    void Come()
    {
        goesAt = Time.RealNow + SecondsShown;
        Tween.Stop(body);
        if (!body.IsOn) body.Position = new(0, Away, 0);
        body.IsOn = true;
        Tween.Move(body, default, SecondsOfWay).With(Ease.OutBack);
    }

    void Show(SaveData_Event record)
    {
        int level = Math.Min((int)shown, record.m_rewardIds.Count - 1), before = level == 0 ? 0 : record.m_rewardProgressThresholds[level - 1], size = record.m_rewardProgressThresholds[level] - before;
        progress.Value = Math.Min(1, shown - level);
        int points = (int)MathF.Round(progress.Value * size);
        if ((shownLevel, shownPoints) == (level, points)) return;

        if (shownLevel != level) nextReward.Show(record.m_rewardIds[level]);
        (shownLevel, shownPoints) = (level, points);
        progressLabel.Text = $"{points} / {size}";
    }
}
