namespace Nimbrook;

/// <summary>Over a thing on which somebody works: a bar that fills and, where it takes longer, the time that is left.</summary>
public sealed class Component_ClockTimer : Component
{
    const float AboveThing = 0.12f, SecondsToCome = 0.25f, SecondsToGo = 0.13f, SecondsOfBeat = 0.25f, Beat = 1.25f, ShortSize = 1.2f, LongSize = 1.6f;

    static readonly Color inHaste = new(0.47f, 1, 0.4f);

    // filled by the template
    public Node ProgressContainer = null!, Clock = null!, freeButton = null!;
    public Slider ProgressBarSlider = null!;
    public Label OptionalLabel = null!;

    Workplace place = null!;
    float share, aim, perSecond, higher;

    /// <summary>Null, and reported, without a template.</summary>
    public static Component_ClockTimer? Over(Workplace place, bool withTime)
    {
        if (PrefabDB.Find(Consts.WorldUI_ClockTimer).Alive()?.Create(Board.InWorldUIRoot) is not { } made) return null;

        var clock = made.Get<Component_ClockTimer>()!;
        (clock.place, clock.higher) = (place, MathF.Max(place.TopAboveRoot, CraftsmanFigure.Height) + AboveThing);
        clock.Clock.IsOn = withTime;
        clock.freeButton.IsOn = false;
        made.Scale = Vector3.Zero;
        Tween.Scale(made, Component_ProgressMeter.k_VexatoWorldProgressMeterScale * (withTime ? LongSize : ShortSize), SecondsToCome).With(Ease.OutBack);
        clock.Follow();
        Component_ProgressMeter.StandBeforeThoseBehind(made);
        return clock;
    }

    /// <summary>Once a second.</summary>
    public void UpdateProgress(long secondsLeft, int seconds, bool isFree)
    {
        perSecond = 1f / Math.Max(1, seconds);
        aim = 1 - (secondsLeft - 1) * perSecond;
        if (share == 0 || share > aim) share = Math.Max(0, aim - perSecond);
        OptionalLabel.Text = UIGlobal.GetFormatTime((int)secondsLeft);
        freeButton.IsOn = isFree;
    }

    /// <summary>The time runs faster than it does.</summary>
    public void SetVeryFastEffect()
    {
        Tween.Scale(ProgressContainer, new(Beat, Beat, 1), SecondsOfBeat).With(Ease.InOutQuad, Repeat.PingPong);
        OptionalLabel.Color = inHaste;
    }

    public void RemoveVeryFastEffect()
    {
        Tween.Stop(ProgressContainer);
        ProgressContainer.Scale = Vector3.One;
        OptionalLabel.Color = Color.White;
    }

    public void OnClick() => place.Alive()?.FreeSkipTimeToFinish();

    public void DeleteClockTimer()
    {
        Tween.Stop(Node);
        Tween.Scale(Node, Vector3.Zero, SecondsToGo).With(Ease.InQuad).Then(() => Node.Destroy());
    }

    protected override void OnFrame()
    {
        if (share >= aim) return;

        share = Math.Min(aim, share + Time.Delta * perSecond);
        ProgressBarSlider.Value = share;
    }

    protected override void OnLateFrame() => Follow();

    void Follow()
    {
        if (!place) return;

        var over = new Vector3(place.X, place.Y + higher, 0);
        if (Node.WorldPosition != over) Node.WorldPosition = over;
    }
}
