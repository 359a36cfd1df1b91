namespace Nimbrook;

// What is seen from outside: the bar, dreams and smoke above the roof.
public sealed partial class Component_MonsterHome
{
    public Component_ProgressMeter? m_progressMeter;

    Node? dreams, smoke;
    long shownSeconds = -1;
    int shownSleepers;

    void ShowWhoIsInside()
    {
        Show(ref dreams, HasSleeper, PrefabDB.kPrefabName_Particles_Zzz, m_chimneyLocator);
        Show(ref smoke, Relaxers.Count > 0, PrefabDB.kPrefabName_Particles_ChimneySmoke, m_chimneyLocator);
        if (HasSleeper && currentSleeper) ShowBar();
        else HideBar();
    }

    void Show(ref Node? effect, bool isOn, string template, Node? place)
    {
        if (isOn == (bool)effect) return;

        if (effect) effect.Destroy();
        effect = isOn ? PrefabDB.Find(template).Alive()?.Create(place.Alive() ?? Node) : null;
    }

    void HideBar()
    {
        if (!m_progressMeter) return;

        m_drawnObject.DetachProgressBar();
        m_progressMeter = null;
        shownSeconds = -1;
    }

    partial void ShowFilm(Node bar);

    /// <summary>Its texts change once a second.</summary>
    void ShowBar()
    {
        if (sleepAppointmentFinishTime is not { } end) return;
        if (!m_progressMeter)
        {
            m_progressMeter = m_drawnObject.AttachProgressBar(Consts.WorldUI_Slider_Sleep);
            if (m_progressMeter)
            {
                m_progressMeter.TryInitSpeedUpButton(Event_SpeedUpClicked);
                ShowFilm(m_progressMeter.ProgressBar!);
            }
        }
        if (!m_progressMeter) return;

        long left = Math.Max(0, end.SecondsLeft);
        if (left == shownSeconds && Sleepers.Count == shownSleepers) return;

        (shownSeconds, shownSleepers) = (left, Sleepers.Count);
        m_progressMeter.ProgressBarSlider.Alive()?.Value = Math.Clamp(1 - left / (float)SecondsFor(currentSleeper), 0, 1);
        m_progressMeter.OptionalLabel.Alive()?.Text = Timer.GetDisplayString(left, false, 2);
        if (m_progressMeter.ProgressBar.Alive()?.Child("Count") is not { } count) return;

        count.IsOn = shownSleepers > 1;
        count.Below<Label>(hidden: true)!.Text = "×" + shownSleepers;
    }
}
