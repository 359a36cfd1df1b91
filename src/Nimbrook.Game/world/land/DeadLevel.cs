namespace Nimbrook;

/// <summary>One depth of dead land: a row of the tiles' sheet.</summary>
public sealed record DeadLevel(int Level, int HP, float DeadSaturation, float DeadBrightness, int RevivalScore);
