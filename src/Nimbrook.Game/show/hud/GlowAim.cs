namespace Nimbrook;

/// <summary>What more Glow brings to a camp for which no mist and no islet waits any more.</summary>
/// <param name="Words">The key of what is said: {0} is the Glow that there is, {1} what it takes, {2} what it brings.</param>
/// <param name="Way">Where the player sees more of it.</param>
public sealed record GlowAim(int At, string Words, object What, Action Way)
{
    public static GlowAim? Next =>
        !Game.InHomeCampArea || Game.Visiting ? null : Features.All.Select(static feature => feature.GlowAim?.Invoke()).OfType<GlowAim>().MinBy(static aim => aim.At);
}
