namespace Nimbrook;

/// <summary>Counts down to the next energy, as long as there is not enough.</summary>
public sealed class Component_EnergyAppointment : Component
{
    public Label m_labelTime = null!;

    long shown = -1;                                    // seconds

    protected override void OnFrame()
    {
        long left = Currencies.s_nextEnergyTime is { Going: true } next && !Currencies.IsFull(CurrencyID.Energy) ? next.SecondsLeft : 0;
        if (left == shown) return;

        shown = left;
        m_labelTime.Node.IsOn = left > 0;
        if (left > 0) m_labelTime.Text = $"{left / 60}:{left % 60:00}";
    }
}
