namespace Nimbrook.Engine;

/// <summary>Puts widgets in their places before they are drawn.</summary>
static class UiLayout
{
    public static void Update() { }
}
