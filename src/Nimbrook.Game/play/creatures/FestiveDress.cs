namespace Nimbrook;

/// <summary>What everybody wears while a feast lasts. Hats are for those who have none of their own.</summary>
public sealed record FestiveDress(string Hat, string Neck)
{
    public static FestiveDress? OfToday => Features.All.Select(static feature => feature.Dress?.Invoke()).FirstOrDefault(static dress => dress != null);
}
