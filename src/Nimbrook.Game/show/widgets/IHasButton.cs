namespace Nimbrook;

/// <summary>A card that is used by its button, so that is what a hand points at.</summary>
public interface IHasButton { Node Button { get; } }
