namespace Nimbrook;

/// <summary>Currencies without a counter. There is one: points that no event could take yet. They wait for the next one.</summary>
public static class QmCurrencyManager
{
    public enum QmCurrencyId { EventCurrency }

    /// <param name="MaxValue">0: there is no limit.</param>
    sealed record QmCurrency(int Value, int MaxValue);

    const int MostWaiting = 150;                        // the next song is to be sung, not to be brought along

    static readonly Dictionary<QmCurrencyId, QmCurrency> currencies = new() { [QmCurrencyId.EventCurrency] = new(0, MostWaiting) };

    public static int GetCurrencyValue(QmCurrencyId id) => currencies[id].Value;
    public static void SetCurrency(QmCurrencyId id, int value) => currencies[id] = currencies[id] with { Value = value };

    public static bool HasRoomFor(QmCurrencyId id, int valueDelta) => currencies[id] is var (value, most) && value + valueDelta >= 0 && (most <= 0 || value + valueDelta <= most);

    /// <summary>False, and nothing has changed, when it would be less than nothing or more than fits.</summary>
    public static bool TryAdjustCurrency(QmCurrencyId id, int valueDelta)
    {
        if (!HasRoomFor(id, valueDelta)) return false;

        SetCurrency(id, GetCurrencyValue(id) + valueDelta);
        return true;
    }

    public static void OnSave(SaveData_PlayerData data) => data.eventCurrencyValue = GetCurrencyValue(QmCurrencyId.EventCurrency);
    public static void OnLoad(SaveData_PlayerData data) => SetCurrency(QmCurrencyId.EventCurrency, data.eventCurrencyValue);
}
