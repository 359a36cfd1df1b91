namespace Nimbrook;

/// <summary>The bar over something that is being built. It goes when nobody works on it any more.</summary>
sealed class WorkBar
{
    const int FramesWithoutWork = 3;

    int sinceLastWork;
    DrawnObject? over;

    public Component_ProgressMeter? Meter { get; private set; }

    /// <summary>In each frame with work. True when the bar has just appeared.</summary>
    public bool ShowWork(DrawnObject thing)
    {
        sinceLastWork = 0;
        if (Meter) return false;

        over = thing;
        return Meter = thing.AttachProgressBar(Consts.WorldUI_Slider_Build);
    }

    public void Update(float share)
    {
        if (!Meter) return;
        if (++sinceLastWork >= FramesWithoutWork) Hide();
        else Meter.ProgressBarSlider.Alive()?.Value = share;
    }

    public void Hide()
    {
        if (Meter) over!.DetachProgressBar();
        Meter = null;
    }
}
