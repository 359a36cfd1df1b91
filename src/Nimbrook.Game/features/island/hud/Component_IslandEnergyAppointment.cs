namespace Nimbrook;

/// <summary>Beside the vigour: when the next one comes, or how long it is endless.</summary>
public sealed class Component_IslandEnergyAppointment : Component
{
    public Label m_labelTime = null!;                   // from the template
    public Node m_labelEnergy = null!, m_infiniteEnergy = null!;

    long shown = -1;                                    // seconds

    /// <summary>Seconds until all has come back; 0 when it has, or while nobody gets tired.</summary>
    public static int WhenFull
    {
        get
        {
            int missing = Currencies.GetCurrencyCaps(CurrencyID.IslandEnergy) - Currencies.IslandEnergy;
            return missing <= 0 || LocalDB.IsInfiniteEnergy() ? 0 : (int)(SecondsToNext + (missing - 1L) * Currencies.k_islandEnergyEveryNSeconds);
        }
    }

    static long SecondsToNext => Currencies.s_nextIslandEnergyTime is { Going: true } next ? next.SecondsLeft : 0;

    protected override void OnFrame()
    {
        if (Game.GameState != GameStateID.InLevel || !Game.InDemonIsland) return;

        int endless = LocalDB.GetInfiniteEnergyLeftSeconds();
        if (SecondsToNext <= 0) CashInApptAndResetIfDone();
        long left = endless > 0 ? endless : Currencies.IsFull(CurrencyID.IslandEnergy) ? 0 : SecondsToNext;
        if (left == shown) return;

        shown = left;
        (m_infiniteEnergy.IsOn, m_labelEnergy.IsOn) = (endless > 0, endless <= 0);
        m_labelTime.Node.IsOn = left > 0;
        if (left > 0) m_labelTime.Text = $"{left / 60}:{left % 60:00}";
    }

    /// <summary>All that has come since, also while the game was asleep.</summary>
    static void CashInApptAndResetIfDone() => Currencies.UpdateIslandEnergyFromAppointment();
}
