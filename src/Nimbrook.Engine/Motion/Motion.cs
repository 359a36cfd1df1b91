namespace Nimbrook.Engine;

/// <summary>Everything that moves by itself: tweens, clips, particles and trails.</summary>
static class Motion
{
    public static void Advance() { }
}
