namespace Nimbrook;

// How much of the land is healed, shown while it heals and for a moment when it is touched. Where much land heals at once, few meters tell of it.
public sealed partial class Component_FilledWithDeath
{
    const float MeterHeight = 0.3f, HigherForPopup = 0.4f;
    const float k_METER_TIMEOUT_TAPPED_BY_PLAYER = 2;
    const int MostMeters = 3;
    const float LongerForLevel = 30;                    // of its bar, for each depth
    const float MeterWidth = 1.7f, MeterSpace = 0.7f;   // from one to the next, beside and above

    static readonly List<Component_FilledWithDeath> withMeter = [];
    static Node? notice;                                // the last one: two would write over each other

    Component_ProgressMeter? meter;
    Node? immuneText;
    float secondsOfMeter = float.PositiveInfinity;      // until a timeout is started
    int shownHealed = -1;

    bool isShowingInfoPopup => meter || immuneText;

    /// <summary>The player wants to know: meters that are in the way go.</summary>
    public void TryShowMeterFromPlayerTouch()
    {
        if (startingLevel == Nimbrook.DeadLevel.Barren)
        {
            if (Node.Get<Cell>() is { } cell) Features.Run(static feature => feature.SleepingLandTouched, cell);
            return;
        }
        if (IsImmune)
        {
            TryDestroyMeter();
            ShowNotice(Consts.WorldUI_ImmuneLand_Popup, HigherForPopup);
            return;
        }

        for (int i = withMeter.Count - 1; i >= 0; i--)
            if (withMeter[i] != this && IsInTheWay(withMeter[i])) withMeter[i].TryDestroyMeter();
        ShowMeter();
        StartMeterTimeout(k_METER_TIMEOUT_TAPPED_BY_PLAYER);
    }

    /// <summary>It stays until a timeout is started. Not shown when it would lie on another one.</summary>
    public void TryShowMeter()
    {
        if (Destroyed) return;
        if (IsImmune)
        {
            if (!notice) immuneText = ShowNotice(Consts.WorldUI_ImmuneLand, 0);
        }
        else if (meter || withMeter.Count < MostMeters && !withMeter.Exists(IsInTheWay)) ShowMeter();
    }

    bool IsInTheWay(Component_FilledWithDeath other)
    {
        var way = other.root.WorldPosition - root.WorldPosition;
        return Math.Abs(way.X) < MeterWidth && Math.Abs(way.Y) < MeterSpace;
    }

    void ShowMeter()
    {
        secondsOfMeter = float.PositiveInfinity;
        if (meter) return;

        meter = Component_ProgressMeter.AddTo(Node, Consts.WorldUI_Slider_HealLand, MeterHeight);
        if (!meter) return;

        meter.ProgressBar.Alive()?.Get<Component_LongerBar>().Alive()?.Lengthen(LongerForLevel * (startingLevel - 1));
        withMeter.Add(this);
        shownHealed = -1;
        IsOn = true;
        UpdateMeter();
    }

    /// <summary>Words above the land, in place of those elsewhere. How long they stay is up to their template.</summary>
    Node? ShowNotice(string template, float higher)
    {
        notice.Alive()?.Destroy();
        if (PrefabDB.Find(template).Alive()?.Create(Board.InWorldUIRoot) is not { } words) return null;

        words.Scale = Component_ProgressMeter.k_VexatoWorldProgressMeterScale;
        words.WorldPosition = new(root.WorldPosition.X, Globals.GetTotalBounds(root).Max.Y + higher, 0);
        return notice = words;
    }

    /// <summary>What is shown goes after some seconds.</summary>
    public void StartMeterTimeout(float seconds) => secondsOfMeter = seconds;

    void UpdateMeter()
    {
        if (!isShowingInfoPopup) return;
        if ((secondsOfMeter -= Time.Delta) <= 0)
        {
            TryDestroyMeter();
            return;
        }
        if (!meter) return;

        meter.ProgressBarSlider.Alive()?.Value = 1 - shownHP / maxHP;
        int healed = (int)(maxHP - shownHP);
        if (healed == shownHealed || meter.OptionalLabel.Alive() is not { } label) return;

        shownHealed = healed;
        label.Text = LanguageManager.GetText("Script/HealingLandLabel").With($"{healed}/{(int)maxHP}");
    }

    void TryDestroyMeter()
    {
        immuneText.Alive()?.Destroy();
        meter.Alive()?.DetachProgressBar();
        (immuneText, meter, secondsOfMeter) = (null, null, float.PositiveInfinity);
        withMeter.Remove(this);
    }

    protected override void OnDestroyed() => TryDestroyMeter();
}
