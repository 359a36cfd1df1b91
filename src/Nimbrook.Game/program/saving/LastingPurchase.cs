namespace Nimbrook;

/// <summary>Something that is bought and lasts for a while. <see cref="Endings.NoteBought"/> is told when it begins: if a wrong clock takes it, it begins anew.</summary>
/// <param name="BillingIds">Each of them brings it.</param>
/// <param name="CanBegin">The player has none of it, and would have it for long enough.</param>
/// <param name="Begin">Changes and marks.</param>
public sealed record LastingPurchase(int[] BillingIds, Func<bool> CanBegin, Action Begin);
