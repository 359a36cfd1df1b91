using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Nodes;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>A payment that went through. Whoever has its token has paid.</summary>
/// <param name="PaidAt">Unix seconds.</param>
sealed record Order(string Id, int BillId, string Payload, string Token, long PaidAt)
{
    public string ToJson() => new JsonObject { ["billId"] = BillId, ["orderId"] = Id, ["payload"] = Payload, ["purchaseToken"] = Token }.ToJsonString(Backend.PlainText);
}

/// <summary>The shop's own book: all orders of the player, oldest first.</summary>
sealed class Orders(ISettingsStore store)
{
    const string Count = "orders", Signs = "ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz23456789";
    const int SignsOfToken = 16;

    static readonly TimeSpan named = TimeSpan.FromDays(60);

    static long Now => new DateTimeOffset(Time.Utc, TimeSpan.Zero).ToUnixTimeSeconds();

    /// <summary>It is on the disk when this returns.</summary>
    public Order Add(int billId, string payload)
    {
        int number = store.GetInt(Count, 0) + 1;
        var order = new Order($"L-{number:000000}", billId, payload, RandomNumberGenerator.GetString(Signs, SignsOfToken), Now);
        using (store.Transaction())
        {
            store.Set(Count, number);
            store.Set("order " + order.Id, JsonSerializer.Serialize(order));
        }
        Task.WaitAny(store.Flush());                        // on a full disk it is written as soon as that works again
        return order;
    }

    /// <summary>As often as somebody asks.</summary>
    public bool IsPaid(string id, int billId, string token) => Read(id) is { } order && order.BillId == billId && order.Token == token;

    /// <summary>Those of one pack, or with -1 of all, as long as they are not too old.</summary>
    public IEnumerable<Order> Of(int billId)
    {
        for (int number = 1; number <= store.GetInt(Count, 0); number++)
            if (Read($"L-{number:000000}") is { } order && (billId == -1 || billId == order.BillId) && Now - order.PaidAt <= named.TotalSeconds) yield return order;
    }

    Order? Read(string id) => store.GetText("order " + id, "") is { Length: > 0 } text && JsonSerializer.Deserialize<Order>(text) is { Token: not null } order ? order : null;
}
