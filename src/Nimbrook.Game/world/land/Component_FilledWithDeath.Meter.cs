namespace Nimbrook;

// How much of the land is healed, shown while it heals and for a moment when it is touched.
public sealed partial class Component_FilledWithDeath
{
    const float MeterHeight = 0.1f;

    Component_ProgressMeter? meter;
    float secondsOfMeter;
    int shownHealed = -1;

    bool IsShowingMeter => meter;

    /// <summary>It stays until a timeout is started.</summary>
    public void TryShowMeter()
    {
        if (IsImmune || Destroyed) return;

        secondsOfMeter = float.PositiveInfinity;
        if (meter) return;

        var made = Node.Add<Component_ProgressMeter>();
        if (!made.Init(root, Consts.WorldUI_Slider_HealLand, MeterHeight, searchForLabelToUpdate: true))
        {
            made.Destroy();
            return;
        }
        meter = made;
        shownHealed = -1;
        IsOn = true;
        UpdateMeter();
    }

    /// <summary>What is shown goes after some seconds.</summary>
    public void StartMeterTimeout(float seconds) => secondsOfMeter = seconds;

    void UpdateMeter()
    {
        if (!meter) return;
        if ((secondsOfMeter -= Time.Delta) <= 0)
        {
            TryDestroyMeter();
            return;
        }

        meter.ProgressBarSlider.Alive()?.Value = 1 - shownHP / maxHP;
        int healed = (int)(maxHP - shownHP);
        if (healed == shownHealed || meter.OptionalLabel.Alive() is not { } label) return;

        shownHealed = healed;
        label.Text = $"{LanguageManager.GetText("Script/HealingLandLabel")} {healed}/{(int)maxHP}";
    }

    void TryDestroyMeter()
    {
        meter.Alive()?.DetachProgressBar();
        meter = null;
    }
}
