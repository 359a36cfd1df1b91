namespace CorvaneGames.Nimbrook;

/// <summary>What a phone's store hands over for a purchase. For a service that checks it; there is none.</summary>
public sealed class OrrinReceiptObject
{
    public string? Store { get; set; }
    public string? TransactionID { get; set; }
    public string? Payload { get; set; }
    public OrrinAndroidReceiptPayloadObject? androidReceipt { get; set; }
}

public sealed class OrrinAndroidReceiptPayloadObject
{
    public string? Json { get; set; }
    public string? Signature { get; set; }
    public OrrinAndroidReceiptJsonObject? jsonObject { get; set; }
}

public sealed class OrrinAndroidReceiptJsonObject
{
    public string? purchaseToken { get; set; }
}

/// <summary>Asks for an offer made for one player.</summary>
public sealed record OfferRequest(string experimentID, Dictionary<string, object> attributes);
