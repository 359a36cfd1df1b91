/*
 * Moves four currency amounts and their four caps between plain int fields and a keyed sync
 * object. Put writes them and Import reads them back, both under the names of the Keys members, so
 * a currency added to one method needs the same key in the other.
 */
using Keys = Nimbrook.SyncData_Wallet.Keys;

namespace Nimbrook;

/// <summary>What the player owns and how much of it fits, under names instead of numbers.</summary>
public sealed partial class SaveData_Wallet : SaveRecord<SyncData_Wallet>
{
    public int m_emblems, m_stone, m_premium, m_energy, m_cap_emblems, m_cap_stone, m_cap_premium, m_cap_energy;

    public override void Put(SyncWriter to)
    {
        to.Set(nameof(Keys.emblems), m_emblems);
        to.Set(nameof(Keys.stone), m_stone);
        to.Set(nameof(Keys.premium), m_premium);
        to.Set(nameof(Keys.energy), m_energy);
        to.Set(nameof(Keys.cap_emblems), m_cap_emblems);
        to.Set(nameof(Keys.cap_stone), m_cap_stone);
        to.Set(nameof(Keys.cap_premium), m_cap_premium);
        to.Set(nameof(Keys.cap_energy), m_cap_energy);
    }

    public override void Import(QmSyncObject data)
    {
        m_emblems = data.GetInt(nameof(Keys.emblems));
        m_stone = data.GetInt(nameof(Keys.stone));
        m_premium = data.GetInt(nameof(Keys.premium));
        m_energy = data.GetInt(nameof(Keys.energy));
        m_cap_emblems = data.GetInt(nameof(Keys.cap_emblems));
        m_cap_stone = data.GetInt(nameof(Keys.cap_stone));
        m_cap_premium = data.GetInt(nameof(Keys.cap_premium));
        m_cap_energy = data.GetInt(nameof(Keys.cap_energy));
    }
}

public sealed class SyncData_Wallet : KeyedSyncObject<SyncData_Wallet.Keys>
{
    /// <summary>
    /// The member names become the stored keys through nameof, so after a rename Import asks for a
    /// name that earlier data does not hold. Put and Import don't depend on the order.
    /// </summary>
    public enum Keys { emblems, premium, stone, energy, cap_emblems, cap_stone, cap_premium, cap_energy }
}
