namespace Nimbrook.Engine;

/// <summary>Gives the backend what is to be heard next.</summary>
static class Voices
{
    public static void Feed(IBackend backend) { }
}
