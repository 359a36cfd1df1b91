namespace Nimbrook;

/// <summary>An order that is paid, and of which the player has nothing yet.</summary>
/// <param name="player">The only one who gets it.</param>
/// <param name="trouble">Why it could not be granted so far.</param>
public sealed record PaidOrder(string orderId, int billId, string payload, string purchaseToken, string player, long time, string trouble = "");

/// <summary>
/// Remembers orders from the payment until the player has what he paid for, so that he gets it once, whatever happens in between. Those that are
/// done travel with the saves: when an older copy comes back, both the purchase and its mark are missing, and the shop names the order again.
/// </summary>
static class OrderBook
{
    const string Open = "LK_Orders", Done = "OrdersDone";

    /// <summary>Of the present player, in the order in which they came. A cloud copy may have brought what one of them paid for.</summary>
    public static List<PaidOrder> Mine => All.FindAll(static order => order.player == GameLoginC.Uid && !IsDone(order.orderId));

    static List<PaidOrder> All
    {
        get => LocalSaveManager.GetString(Open, "") is { Length: > 0 } text ? QmJson.Deserialize<List<PaidOrder>>(text) ?? [] : [];
        set
        {
            if (value.Count > 0) LocalSaveManager.SetString(Open, QmJson.Serialize(value));
            else LocalSaveManager.DeleteKey(Open);
        }
    }

    /// <summary>Writes it down, unless it is known. One that came before anybody had logged in now finds its player.</summary>
    public static void Add(PaidOrder order)
    {
        var others = All.FindAll(known => known.orderId != order.orderId || known.player != "");
        if (others.Exists(known => known.orderId == order.orderId)) return;

        All = [.. others, order];
        LocalSaveManager.Save();
    }

    public static void Note(PaidOrder order, string trouble) => All = All.ConvertAll(known => known.orderId == order.orderId ? known with { trouble = trouble } : known);

    /// <summary>Behind some stands a day, which was of use before.</summary>
    public static bool IsDone(string orderId) => LocalSaveManager.GetString(Done, "").Split(';').Any(order => order.Split(',')[0] == orderId);

    /// <summary>In the same step in which the player gets it.</summary>
    public static void Finish(string orderId)
    {
        LocalSaveManager.SetString(Done, string.Join(';', [.. LocalSaveManager.GetString(Done, "").Split(';', StringSplitOptions.RemoveEmptyEntries), orderId]));
        All = All.FindAll(order => order.orderId != orderId);
    }
}
