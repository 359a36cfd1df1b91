namespace Nimbrook;

/// <summary>Keeps a bar over something in the world. Sits on what the bar belongs to and ends with it.</summary>
public sealed partial class Component_ProgressMeter : Component
{
    public const float AboveHeight = 0.3f;              // of what carries it

    const float k_meterZAddition = -1;
    const float SecondsToCome = 0.2f, SecondsToGo = 0.13f;

    /// <summary>Of the interface below Board.InWorldUIRoot.</summary>
    public static readonly Vector3 k_VexatoWorldProgressMeterScale = new(1 / 240f, 1 / 240f, 1);

    public Node? ProgressBar;
    public Slider? ProgressBarSlider;
    public Label? OptionalLabel;                        // the first below the bar, when asked for

    Node m_positionRelativeTo = null!;
    float m_verticalDisplacement;
    ObjectPool? pool;                                   // where the bar came from, and where it goes
    DrawnObject? relativeTop, relativeBottom;
    Action<Slider?, Label?>? update;
    ReadableSign? sign;                                 // none on a bar that is always as large on the screen
    bool isInitFinish;

    /// <summary>What the bar fills in the world, also while it still comes.</summary>
    public Box Place => ProgressBar && sign ? new(ProgressBar!.WorldPosition, Globals.Vec3(sign!.Size)) : default;

    /// <summary>A bar above what carries it. Null when there is no such bar.</summary>
    public static Component_ProgressMeter? AddTo(Node carrier, string barPrefabName, float verticalDisplacement, float size = 1)
    {
        var made = carrier.Add<Component_ProgressMeter>();
        if (made.Init(carrier, barPrefabName, verticalDisplacement, searchForLabelToUpdate: true, size)) return made;

        made.Destroy();
        return null;
    }

    /// <summary>A bar above a thing, which does not hop with it.</summary>
    public static Component_ProgressMeter? AddAbove(DrawnObject thing, string barPrefabName, float higher)
    {
        var made = thing.Node.Add<Component_ProgressMeter>();
        if (made.Init(thing.m_root!, barPrefabName, thing.DrawnCenter.Y + thing.HalfHeight - thing.DrawnY + higher, searchForLabelToUpdate: true)) return made;

        made.Destroy();
        return null;
    }

    /// <summary>False when there is no such bar.</summary>
    public bool Init(Node positionRelativeTo, string barPrefabName, float verticalDisplacement, bool searchForLabelToUpdate, float size = 1)
    {
        pool = barPrefabName == Consts.WorldUI_Slider_HealLand && InLevel_UIEventHandler.Exists ? InLevel_UIEventHandler.Instance.progressBarPool : null;
        var bar = pool != null ? pool.Request() : PrefabDB.Find(barPrefabName).Alive()?.Create(Board.InWorldUIRoot);
        if (!bar) return false;

        (m_positionRelativeTo, m_verticalDisplacement, ProgressBar) = (positionRelativeTo, verticalDisplacement, bar);
        bar.Scale = Vector3.Zero;
        var usual = k_VexatoWorldProgressMeterScale * size;
        var readable = bar.GetOrAdd<ReadableSign>();
        var steady = bar.Get<Component_MaintainScale>();
        sign = steady == null ? readable : null;
        Tween.Scale(bar, readable.Begin(usual), SecondsToCome).With(Ease.OutBack).Then(() =>
        {
            if (steady != null) steady.SetNewScale(usual);
            else readable.IsOn = true;
        });
        ProgressBarSlider = bar.Below<Slider>();
        if (searchForLabelToUpdate) OptionalLabel = bar.Below<Label>();
        UpdatePosition();
        StandBeforeThoseBehind(bar);
        return isInitFinish = true;
    }

    internal static void StandBeforeThoseBehind(Node bar) =>
        bar.Index = bar.Parent!.Children.Where(other => other != bar).TakeWhile(other => !other.IsOn || other.WorldPosition.Y >= bar.WorldPosition.Y).Count();

    /// <summary>Keeps it at the upper or lower edge of a thing, whatever its size.</summary>
    public void SetRelativeTop(DrawnObject relativeObj) => relativeTop = relativeObj;

    /// <summary>In every frame.</summary>
    public Component_ProgressMeter CallOnUpdate(Action<Slider?, Label?> callback)
    {
        update = callback;
        return this;
    }

    /// <summary>The bar's own button, for bars that have one.</summary>
    public void TryInitSpeedUpButton(Action event_SpeedUpButtonClicked) => ProgressBar.Alive()?.Below<Component_SpeedUpButton>(hidden: true).Alive()?.Init(event_SpeedUpButtonClicked);

    public void UpdatePosition()
    {
        var place = relativeTop.Alive()?.PositionTopCenter ?? relativeBottom.Alive()?.PositionBottomCenter
            ?? m_positionRelativeTo.WorldPosition + new Vector3(0, m_verticalDisplacement + AboveHeight, k_meterZAddition);
        if (sign) place.Y += m_verticalDisplacement < 0 ? -sign!.Rise : sign!.Rise;     // it grows away from what carries it
        if (ProgressBar!.WorldPosition != place) ProgressBar.WorldPosition = place;
    }

    protected override void OnFrame()
    {
        if (ProgressBar) update?.Invoke(ProgressBarSlider.Alive(), OptionalLabel.Alive());
    }

    protected override void OnLateFrame()
    {
        if (!isInitFinish) return;

        if (ProgressBar && m_positionRelativeTo) UpdatePosition();
        else Destroy();                                 // only the meter: what carries it may be worth keeping
    }

    public void DetachProgressBar()
    {
        TakeBarAway();                                  // what was never shown is not told of its end
        Destroy();
    }

    protected override void OnDestroyed() => TakeBarAway();

    void TakeBarAway()
    {
        if (ProgressBar.Alive() is not { } bar) return;

        ProgressBar = null;
        Tween.Stop(bar);
        bar.Get<ReadableSign>()!.IsOn = false;
        bool isStaying = Game.Instance && Game.Instance.CurrentLevel != null;
        if (isStaying) Tween.Scale(bar, Vector3.Zero, SecondsToGo).With(Ease.InQuad).Then(() => GiveBack(bar));
        else bar.Destroy();
    }

    void GiveBack(Node bar)
    {
        if (pool != null) pool.Return(bar);
        else bar.Destroy();
    }
}
