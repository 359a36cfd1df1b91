namespace Nimbrook.Engine;

/// <summary>Hands touches and keys to the widgets.</summary>
static class UiInput
{
    public static void Deliver() { }
}
