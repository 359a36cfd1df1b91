using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

public sealed partial class BattlePassActivity
{
    const int BadgeOfOldVip = 2;                        // saves from before the badges have none

    public void ReLoadGameFromSave()
    {
        if (QmSaveLoad.LoadBattlePassActivity() is { } record) InitFromSaveData(record);
    }

    void InitFromSaveData(SaveData_BattlePassActivity record)
    {
        m_curentLevel = Math.Clamp(record.curentLevel, 0, BattlePassData.LEVEL_MAX);
        m_curentScore = record.curentScore;
        m_receiveNormal = AllLevels(record.receiveNormal);
        m_receivePay = AllLevels(record.receivePay);
        monthlyIndex = Math.Clamp(record.monthly, 1, 12);
        m_isPayGoldPass = record.isPayGoldPass;
        m_isPayGoldPass_Vip = LocalSaveManager.GetInt(Consts.BP_BuyVipVip, 0) > 0;
        m_isPayDLC = LocalSaveManager.GetInt(Consts.BP_BuyDLC, 0) > 0;
        m_isPayVipDLC = LocalSaveManager.GetInt(Consts.BP_BuyVipDLC, 0) > 0;
        m_payGoldTime = record.payGoldTime is { } paid ? new(paid) : null;
        m_clearPayTime = record.clearPayTime is { } cleared ? new(cleared) : null;
        vipLevel = Math.Clamp(record.vipLevel, m_isPayGoldPass_Vip ? BadgeOfOldVip : 1, BattlePassData.VIP_LEVEL_MAX);
        nextLevelTimesDoneSoFar = record.nextLevelTimesDoneSoFar;
        Changes++;
    }

    static bool[] AllLevels(List<bool> stored)
    {
        var levels = new bool[BattlePassData.LEVEL_MAX];
        for (int i = 0; i < Math.Min(stored.Count, levels.Length); i++) levels[i] = stored[i];
        return levels;
    }

    /// <summary>Null before the first season.</summary>
    public SaveData_BattlePassActivity? GetSaveDataObject() => CompetitionSeason.Instance.SeasonEndTime == null ? null : new()
    {
        curentLevel = m_curentLevel, curentScore = m_curentScore, receiveNormal = [.. m_receiveNormal], receivePay = [.. m_receivePay], monthly = monthlyIndex, isPayGoldPass = m_isPayGoldPass,
        payGoldTime = m_payGoldTime?.GetSaveDataObject(), clearPayTime = m_clearPayTime?.GetSaveDataObject(), vipLevel = vipLevel, nextLevelTimesDoneSoFar = nextLevelTimesDoneSoFar,
    };
}
