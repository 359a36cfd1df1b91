using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

// What can be bought. Purchases for money come from billing, in its own transaction, also long after they were paid for.
public sealed partial class BattlePassActivity
{
    public const int LevelCost = 30, ExtraPackCost = 150;           // gems

    const int LevelsOfVip = 10, GoldBuff = 10, VipBuff = 20, VipCapacity = 100;
    const string SeasonOfVipPack = "season_vip_pack";

    static readonly BuffImproveID[] goldBuffs = [BuffImproveID.Dragon_Build_Speed, BuffImproveID.Dragon_Collection_Speed, BuffImproveID.Dragon_Move_Speed, BuffImproveID.Dragon_Reduce_Sleep_Time];

    /// <summary>What is better with the pass, and with other blessings besides, in percent.</summary>
    public readonly record struct CurrentBuffInfo(int speedBuff, int energyBuff, int capacityBuff);

    public CurrentBuffInfo GetCurrentBuffInfo()
    {
        return m_isPayGoldPass ? new(Percent(BuffImproveID.Dragon_Move_Speed), Percent(BuffImproveID.Dragon_Energe_Recovery), Percent(BuffImproveID.Dragon_Storage_Capacity)) : default;

        static int Percent(BuffImproveID id) => (int)MathF.Round(BuffImproveManager.GetBuffValue(id) * 100);
    }

    public void OnPayGoldPass()
    {
        OwnGoldPass();
        ThankFor("purchase_normal");
    }

    /// <summary>So many levels does the VIP pass bring now.</summary>
    public int LevelsWithVip => m_isPayGoldPass_Vip ? 0 : Math.Min(LevelsOfVip, BattlePassData.LEVEL_MAX - m_curentLevel);

    /// <summary>With it come the gold pass, a higher badge and ten levels.</summary>
    public void OnPayGoldPass_VIP()
    {
        string bought = m_isPayGoldPass ? "purchase_both" : "purchase_premium";
        ThankFor(bought, OwnVipPass() ? BattlePassSystem.ShowNewBadge : BattlePassSystem.ShowNewLevels);
    }

    internal LastingPurchase[] Lasting =>
    [
        new([BattlePassSystem.BillingIDGold], () => CompetitionSeason.Instance.IsRunning && !m_isPayGoldPass_Vip, () => OwnVipPass()),
        new(BattlePassSystem.PassBillingIds, () => CompetitionSeason.Instance.IsRunning && !m_isPayGoldPass, OwnGoldPass),
    ];

    /// <summary>A wrong clock may have taken them, and the season has come back.</summary>
    internal void KeepBuffs()
    {
        if (m_isPayGoldPass && BuffImproveManager.GetBuffValue(goldBuffs[0]) == 0) RenewBuffs();
    }

    void OwnGoldPass()
    {
        OwnRow();
        Endings.NoteBought(BattlePassSystem.BillingID, QmSaveLoad.Activity_BattlePass);
        if (!m_isPayGoldPass_Vip) RenewBuffs();
        Changed();
    }

    /// <summary>True when the badge is a higher one now.</summary>
    bool OwnVipPass()
    {
        OwnRow();
        Endings.NoteBought(BattlePassSystem.BillingIDGold, QmSaveLoad.Activity_BattlePass);
        m_isPayGoldPass_Vip = true;
        LocalSaveManager.SetInt(Consts.BP_BuyVipVip, 1);
        bool isNewBadge = vipLevel < BattlePassData.VIP_LEVEL_MAX;
        if (isNewBadge) vipLevel++;
        for (int i = 0; i < LevelsOfVip; i++) ReachNextLevel();
        RenewBuffs();
        Changed();
        return isNewBadge;
    }

    /// <summary>In place of those of a smaller pass, or of another season.</summary>
    void RenewBuffs()
    {
        BuffImproveManager.Instance.ClearAllBattlePassBuff();
        foreach (var id in goldBuffs) AddBuff(id, m_isPayGoldPass_Vip ? VipBuff : GoldBuff);
        if (m_isPayGoldPass_Vip)
        {
            AddBuff(BuffImproveID.Dragon_Energe_Recovery, VipBuff);
            AddBuff(BuffImproveID.Dragon_Storage_Capacity, VipCapacity);
        }
        BlessAgain();
    }

    static void ThankFor(string purchase, Action? next = null)
    {
        TellEvent(purchase);
        if (UIPanel_BuyBP_Tips.BuyBPTipsCallBack != null) TellEvent("buy_vip");
        BattlePassSystem.ShowPurchase(next);
    }

    void OwnRow()
    {
        m_isPayGoldPass = true;
        m_payGoldTime = new();
    }

    /// <summary>Until the season ends.</summary>
    static void AddBuff(BuffImproveID id, int percent) =>
        BuffImproveManager.Instance.AddBuff(new(id, percent, BuffTimeTypeID.TimeEnd, (int)(CompetitionSeason.Instance.SeasonEndTime?.SecondsLeft ?? 0), 0, increase: false, BuffImproveInfo.BUFF_SOURCE_BATTLEPASS));

    /// <summary>The level that the player was asked about. Sold out when it has been reached meanwhile, or its season is over.</summary>
    public TradeResult BuyLevel(int level)
    {
        var result = Trade.Buy(CurrencyID.Premium, LevelCost, [], RewardFromType.BigBattlePass, mark: () =>
        {
            if (level != m_curentLevel + 1 || NextLevelData == null || !CompetitionSeason.Instance.IsRunning) return false;

            ReachNextLevel();
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.SkipBattlePassLevel, LevelCost);
            Changed();
            return true;
        });
        if (result == TradeResult.Done) BattlePassSystem.CelebrateLevel();
        return result;
    }

    /// <summary>Both extra packs are sold to whoever has reached the last level: what the last but one level gives for gems, …</summary>
    public TradeResult BuyDLC()
    {
        string thing = GetRewardPay(BattlePassData.LEVEL_MAX - 1)!.PrefabName;
        return Trade.Buy(CurrencyID.Premium, ExtraPackCost, [new(thing, "", false)], RewardFromType.BigBattlePass, mark: () =>
        {
            if (m_isPayDLC || NextLevelData != null) return false;

            m_isPayDLC = true;
            LocalSaveManager.SetInt(Consts.BP_BuyDLC, 1);
            Changed();
            return true;
        });
    }

    /// <summary>… and what the last one gives for money.</summary>
    internal BillingData VipExtraPack => new(Billing.BattlePassDLCBillingID, GetRewardPay(BattlePassData.LEVEL_MAX) is { } gift ? [new(gift.PrefabName, 1)] : null);

    public void PayVipDLC()
    {
        OfferNotes.Put(SeasonOfVipPack, $"{CompetitionSeason.Instance.SeasonStartTime?.GetTime()}");
        Billing.SellUntil(CompetitionSeason.Instance.Ends, Billing.BattlePassDLCBillingID);
        Billing.Instance.PayWithPayload(VipExtraPack);
    }

    /// <summary>One that was paid for in another season takes nothing from this one.</summary>
    public void OnPayVipDLC()
    {
        if (OfferNotes.Take(SeasonOfVipPack) is { } season && season != $"{CompetitionSeason.Instance.SeasonStartTime?.GetTime()}") return;

        m_isPayVipDLC = true;
        LocalSaveManager.SetInt(Consts.BP_BuyVipDLC, 1);
        Changed();
    }
}
