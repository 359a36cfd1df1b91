using System.Text.Json;
using System.Text.Json.Nodes;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>A payment that went through.</summary>
sealed record Order(string Id, int BillId, string Payload, bool Confirmed)
{
    public string ToJson() => new JsonObject { ["billId"] = BillId, ["orderId"] = Id, ["payload"] = Payload, ["purchaseToken"] = Id }.ToJsonString();
}

/// <summary>All orders of the player, oldest first. One that was never confirmed is offered to the game again.</summary>
sealed class Orders(ISettingsStore store)
{
    const string Count = "orders";

    public Order Add(int billId, string payload)
    {
        using var unit = store.Transaction();
        int number = store.GetInt(Count, 0) + 1;
        store.Set(Count, number);
        return Write(new($"L-{number:000000}", billId, payload, false));
    }

    public bool TryConfirm(string id, int billId)
    {
        if (Read(id) is not { } order || order.BillId != billId) return false;

        if (!order.Confirmed) Write(order with { Confirmed = true });
        return true;
    }

    /// <summary>Those of one pack, or with -1 of all.</summary>
    public IEnumerable<Order> Unconfirmed(int billId)
    {
        for (int number = 1; number <= store.GetInt(Count, 0); number++)
            if (Read($"L-{number:000000}") is { Confirmed: false } order && (billId == -1 || billId == order.BillId)) yield return order;
    }

    Order? Read(string id) => store.GetText("order " + id, "") is { Length: > 0 } text ? JsonSerializer.Deserialize<Order>(text) : null;

    Order Write(Order order)
    {
        store.Set("order " + order.Id, JsonSerializer.Serialize(order));
        return order;
    }
}
