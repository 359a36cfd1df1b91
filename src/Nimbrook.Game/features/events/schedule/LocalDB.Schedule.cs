namespace Nimbrook;

// The clock of the driftlands.
public static partial class LocalDB
{
    const string NewPlayerEventFrom = "CK_3000", NewPlayerEventUntil = "CK_3001";

    /// <summary>Whole seconds of Unix time. Until the backend has told its time, the computer's clock counts.</summary>
    public static long GetServerSecTimeNow() => TimeC.Cn.GetEpochTimestampFromNow();

    /// <summary>The driftland that a newcomer has for himself.</summary>
    public static (long Start, long End) NewPlayerEvent
    {
        get => (GetLong(NewPlayerEventFrom), GetLong(NewPlayerEventUntil));
        set
        {
            Set(NewPlayerEventFrom, value.Start);
            Set(NewPlayerEventUntil, value.End);
        }
    }
}
