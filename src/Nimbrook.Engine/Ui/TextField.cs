namespace Nimbrook.Engine;

/// <summary>A line that the player types.</summary>
public sealed class TextField : Component
{
    public string Text { get; set; } = "";
    public string Hint { get; set; } = "";
    public int MaxLength { get; set; }
    public Action<string>? Changed { get; set; }
    public new Action<string>? Entered { get; set; }
}
