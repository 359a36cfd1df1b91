/*
 * Reads a mine from its older form, in which a leading version byte decides how much follows.
 */
namespace Nimbrook;

public sealed partial class SaveData_MineObject
{
    /// <summary>The older form was only ever read.</summary>
    public static SaveData_MineObject ReadAddStream(QmBinaryReader r)
    {
        byte version = r.Read<byte>();
        // Version 0 yields a fresh mine, and nothing more is read.
        if (version == 0) return new();

        var mine = new SaveData_MineObject { m_loopIndex = r.Read<byte>(), m_sizeIndex = r.Read<byte>(), m_delayToUpdateTimer = r.Read<ulong>(), m_collectTime = r.Read<ulong>() };
        // Read only to get past it; the worker flag comes after it, except in version 1.
        r.Read<bool>();
        if (version != 1) r.Read(out mine.m_isUseWorker);
        return mine;
    }
}
