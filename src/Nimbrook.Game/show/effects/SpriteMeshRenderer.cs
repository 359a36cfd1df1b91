namespace Nimbrook;

/// <summary>Marks the picture inside another.</summary>
public sealed class InnerSprite : Component;
