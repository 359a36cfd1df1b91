namespace Nimbrook;

/// <summary>Which variant of an experiment the player belongs to, and what it offers him.</summary>
public sealed class EOSAssignmentsData
{
    public string? Experiment, Variant, PayLoad;
    public EOSAssignmentsVariables? Variables;
    public EOSAssignmentsError? Error;
}

public sealed class EOSAssignmentsError
{
    public string? Code, Message;
}

public sealed class EOSAssignmentsVariables
{
    public string? Id, BundleId, Name, Description, Items, ImageLink, Currency, OfferType, Data;
    public int Price;
    public float Savings;
    public uint Duration;
    public bool IsOneTime;
}
