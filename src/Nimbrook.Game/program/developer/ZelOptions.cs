namespace Nimbrook;

/// <summary>Options that testers change while the game runs. They last as long as it does.</summary>
public sealed class ZelOptions
{
    public static readonly ZelOptions Current = new();

    /// <summary>Payments are finished after they were granted.</summary>
    public bool CompleteIAPTransactions { get => NimbrookAppConfig.COMPLETE_TRANSACTIONS; set => NimbrookAppConfig.COMPLETE_TRANSACTIONS = value; }
}
