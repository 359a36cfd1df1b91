namespace Nimbrook.Engine;

/// <summary>The program must not use this folder: another one does, or a newer version wrote it. The message is for the player.</summary>
public sealed class StoreRefused(string reason) : Exception(reason);
