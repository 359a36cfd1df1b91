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
sealed class Orders(ISettingsStore store, Evenings evenings)
{
    const string Count = "orders", Named = "orders named", Signs = "ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz23456789";
    const int SignsOfToken = 16, SignsOfId = 4;

    static readonly TimeSpan remembered = TimeSpan.FromDays(60);        // for longer the game did not know what it had had

    static long Now => new DateTimeOffset(Time.Utc, TimeSpan.Zero).ToUnixTimeSeconds();

    /// <summary>It is on the disk when this returns.</summary>
    /// <param name="given">The number of whoever brings his own. It is the token too.</param>
    /// <param name="price">In evenings.</param>
    public Order Add(int billId, string payload, string given = "", int price = 0)
    {
        int number = store.GetInt(Count, 0) + 1;
        string id = $"{Place(number)}-{RandomNumberGenerator.GetString(Signs, SignsOfId)}";     // a book that was lost begins with 1 again, and the game remembers what it has had
        var order = given == "" ? new Order(id, billId, payload, RandomNumberGenerator.GetString(Signs, SignsOfToken), Now) : new Order(given, billId, payload, given, Now);
        store.Transaction(() =>
        {
            store.Set(Count, number);
            if (price > 0) evenings.Spend(price);
            store.Set("order " + Place(number), JsonSerializer.Serialize(order));
            if (given != "") store.Set("place of " + given, Place(number));
        });
        Task.WaitAny(store.Flush());                        // on a full disk it is written as soon as that works again
        return order;
    }

    /// <summary>As often as somebody asks.</summary>
    public bool IsPaid(string id, int billId, string token) => Find(id) is { } order && order.BillId == billId && order.Token == token;

    public Order? Find(string id) => Read(store.GetText("place of " + id, id[..Math.Min(id.Length, Place(0).Length)])) is { } order && order.Id == id ? order : null;

    /// <summary>Those of one pack, or with -1 of all.</summary>
    public IEnumerable<Order> Of(int billId)
    {
        for (int number = FirstNamed(); number <= store.GetInt(Count, 0); number++)
            if (Read(Place(number)) is { } order && (billId == -1 || billId == order.BillId)) yield return order;
    }

    /// <summary>The camp that had them is gone. Who begins anew has bought nothing yet.</summary>
    public void NameNoMore() => store.Set(Named, store.GetInt(Count, 0) + 1);

    /// <summary>All of them, but for those that were old already when only the latest were named.</summary>
    int FirstNamed()
    {
        if (store.GetInt(Named, 0) is > 0 and int known) return known;

        int last = store.GetInt(Count, 0), first = 1;
        while (Read(Place(last)) is { } newest && first < last && (Read(Place(first)) is not { } order || newest.PaidAt - order.PaidAt > remembered.TotalSeconds)) first++;
        store.Set(Named, first);
        return first;
    }

    static string Place(int number) => $"L-{number:000000}";

    Order? Read(string place) => store.GetText("order " + place, "") is { Length: > 0 } text && JsonSerializer.Deserialize<Order>(text) is { Token: not null } order ? order : null;
}
