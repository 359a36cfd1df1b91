namespace Nimbrook.Engine;

/// <summary>Dips while it is pressed and says which sound a tap makes.</summary>
public sealed class Button : Component
{
    public bool IsEnabled { get; set; } = true;
    public string TapSound { get; set; } = "";
    public Action? Tapped { get; set; }
    public static Action<string>? PlaySound { get; set; }   // set by the game, which knows its volumes
}
