namespace Nimbrook.Engine;

/// <summary>The program must not use this folder: another one does, or a newer version wrote it. Each line of the message is a text of the game, or what the system says.</summary>
public sealed class StoreRefused(string reason) : Exception(reason);
