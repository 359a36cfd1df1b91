namespace Nimbrook;

// The number on the sign follows the light that arrives. What opens follows from the camp's Glow alone.
public sealed partial class Component_FogArea
{
    const float SecondsToCount = 0.5f;                  // whatever has arrived
    const float SecondsUntilLess = 2;                   // who merges is gone before somebody brighter is born
    const float SecondsUntilLight = 3;                  // what is on its way has arrived by then
    const string Ready = "Ready";

    float shown, speed;                                 // speed: a second
    float untilLess, behind;
    int arrived, written = -1;

    public bool isAddingPower => shown < arrived;

    int Have => Key.Have;
    public int Need => m_fogGoal?.TimesToComplete ?? 0;
    public int Missing => Need - Have;

    /// <summary>The camp glows brightly enough.</summary>
    public bool HasEnough => m_fogGoal != null && Have == Need;

    /// <summary>The sign has told so, too, while the player was still at work.</summary>
    internal bool IsShownReady => IsInChain && HasEnough && shown >= Need;

    /// <summary>Light has arrived.</summary>
    public void AddDragonPower(int addPower) => CountTo(Math.Min(arrived + addPower, Have));

    /// <summary>Nothing is on its way any more: the sign tells what there is.</summary>
    public void CountRest() => CountTo(Have);

    /// <summary>Never slower than by one in that time: the last hair before a whole number would take for ever, and the player waits for it.</summary>
    void CountTo(int power)
    {
        arrived = power;
        speed = MathF.Max(1, power - shown) / SecondsToCount;
    }

    /// <summary>Shows the sign with so much, as when light is about to come.</summary>
    public void ForceSetTextAndProgressMeter(int curPower)
    {
        ShowSign(true);
        Show(arrived = Math.Min(curPower, Need));
    }

    /// <summary>The camp's Glow is another one. More of it comes as light, and less shows when it stays less.</summary>
    public void UpdateCountText()
    {
        if (!Key.ShowsGlow) return;

        if (!IsInChain) Show(arrived = Have);
        else if (Have < shown) untilLess = SecondsUntilLess;
    }

    protected override void OnFrame()
    {
        Key.OnFrame();
        if (Game.InHomeCampArea || Game.InDemonIsland) ShowOnlyWhole();
        if (untilLess > 0 && (untilLess -= Time.Delta) <= 0 && Have < shown) Show(arrived = Have);
        if (isAddingPower) Show(MathF.Min(arrived, shown + speed * Time.Delta));
        CatchUp();
    }

    /// <summary>The light that opens the land waits until the player's hands are free. The number does not, and land that is ready shimmers through.</summary>
    void CatchUp()
    {
        behind = IsInChain && Game.InHomeCampArea && arrived < Have && !Game.IsFlyDragonToUnFog ? behind + Time.Delta : 0;
        if (behind < SecondsUntilLight) return;

        CountRest();
        if (!HasEnough) return;

        ShowLandThroughMist(ReadyMist);
        BrevinTween.PunchScale(m_drawnObject, Ready);
    }

    void Show(float power)
    {
        shown = power;
        bool isLocked = Key.IsLocked;
        LockIcon.Alive()?.IsOn = isLocked;
        InfoIcon.Alive()?.IsOn = !isLocked;
        TextObjectToggler.Alive()?.Node.IsOn = !isLocked;
        if (isLocked)
        {
            written = -1;
            KillProgressMeter();
            if (Game.InHomeCampArea) ShowLandThroughMist(ThinMist);
        }
        Key.Write();
        ExclamationIcon.Alive()?.IsOn = IsShownReady;
        m_progressMeter.Alive()?.ProgressBarSlider.Alive()?.Value = shown / Need;
        if (isLocked || written == (int)shown || !TextObjectToggler) return;

        written = (int)shown;
        TextObjectToggler!.Text = $"{written} / {Need}";
    }

    internal void AttachProgressBar()
    {
        if (!m_progressMeter && BarPlace) m_progressMeter = Component_ProgressMeter.AddTo(BarPlace!, Consts.WorldUI_Slider_Fog, -Component_ProgressMeter.AboveHeight);
    }

    internal void KillProgressMeter()
    {
        m_progressMeter.Alive()?.DetachProgressBar();
        m_progressMeter = null;
    }
}
