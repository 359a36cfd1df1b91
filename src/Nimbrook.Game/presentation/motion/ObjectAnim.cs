namespace Nimbrook;

/// <summary>Small movements of things on the board. They show what has happened and decide nothing.</summary>
public static partial class ObjectAnim;
