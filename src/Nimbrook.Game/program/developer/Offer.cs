namespace Nimbrook;

/// <summary>An offer on the developers' list, which says whether it is open and why not.</summary>
/// <param name="WhyClosed">The first rule that closes it, in a few words; null while it is open.</param>
/// <param name="Open">What its icon or its moment opens.</param>
public sealed record Offer(string Name, Func<string?> WhyClosed, Action Open)
{
    internal static void ShowAll() => DeveloperPage.List(
        "Offers",
        [.. Features.All
            .SelectMany(static feature => feature.Offers)
            .Select(static offer => new DeveloperTool($"{offer.Name}: {offer.WhyClosed() ?? "open"}", offer.Open))]);
}
