namespace Nimbrook;

// Energy comes back by the clock, one at a time, also while the game is closed.
public static partial class Currencies
{
    const int ShortestCycle = 1;                        // whatever buffs there are

    /// <summary>In seconds.</summary>
    static int EnergyCycle => Math.Max(ShortestCycle, (int)((1 - BuffImproveManager.GetBuffValue(BuffImproveID.Dragon_Energe_Recovery)) * k_energyEveryNSeconds));

    /// <summary>Adds what has come since the last time.</summary>
    public static void UpdateEnergyFromAppointment() => s_nextEnergyTime = ComeBack(CurrencyID.Energy, s_nextEnergyTime, EnergyCycle);
    public static void UpdateIslandEnergyFromAppointment() => s_nextIslandEnergyTime = ComeBack(CurrencyID.IslandEnergy, s_nextIslandEnergyTime, Math.Max(ShortestCycle, k_islandEnergyEveryNSeconds));

    /// <summary>Answers when the next one comes. Once all is full, its time begins with the first that is spent.</summary>
    static TimeStamp ComeBack(CurrencyID currency, TimeStamp? next, int cycle)
    {
        if (next == null || next.SecondsLeft > cycle) return new(cycle);   // the computer's clock was ahead, or a buff has begun

        int come = next.Appointment_GetElapsedCycles(cycle, makeTimerCurrent: true);
        if (come > 0) Credit(currency, come, forceAdd: false, "TIME_PASS");
        return IsFull(currency) ? new(cycle) : next;
    }

    /// <summary>In seconds.</summary>
    public static long GetEnergyToFullTime() => SecondsUntilEnergy(GetCurrencyCaps(CurrencyID.Energy));

    /// <summary>When there is so much of it by itself.</summary>
    public static long SecondsUntilEnergy(int amount)
    {
        int missing = amount - Energy;
        if (missing <= 0) return 0;

        return s_nextEnergyTime is { Going: true } next ? next.SecondsLeft + (missing - 1L) * EnergyCycle : (long)missing * EnergyCycle;
    }
}
