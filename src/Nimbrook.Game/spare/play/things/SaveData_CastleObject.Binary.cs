/*
 * Reads a castle from its older form, after a leading byte that is passed over.
 */
namespace Nimbrook;

public sealed partial class SaveData_CastleObject
{
    /// <summary>The older form was only ever read.</summary>
    public static SaveData_CastleObject ReadAddStream(QmBinaryReader r)
    {
        r.Read<byte>();
        // Initializers run in the order written, which is the order in the stream, so they must
        // not be rearranged. A stored level of 0 becomes 1.
        return new() { m_curentLevel = Math.Max((byte)1, r.Read<byte>()), m_exp = r.Read<int>(), m_delayToCollectTime = r.Read<ulong>(), m_collectTime = r.Read<ulong>() };
    }
}
