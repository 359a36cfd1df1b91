namespace Nimbrook;

// Things that are money. They are in the wallet in the same step in which they leave the board; what flies only tells of it.
public sealed partial class Component_OnTapBehavior
{
    public bool CustomCall_EmblemTapped() => CollectWithRoom(CurrencyID.Emblems, "Script/Storage_CoinsFull", "Tip_CoinsFull");

    public bool CustomCall_StoneTapped()
    {
        if (!CollectWithRoom(CurrencyID.Stone, "Script/Storage_StoneFull", "Tip_StoneFull")) return false;

        TomeTip.ShowGameTip("Tip_StoneCollected");
        return true;
    }

    public bool CustomCall_PremiumTapped()
    {
        if (!Collect(CurrencyID.Premium)) return false;

        LocalDB.UpdateGemSourceInOneDay(GemSourceFrom.Map, (int)m_owner.Strength);
        return true;
    }

    public bool CustomCall_EnergyTapped() => Collect(CurrencyID.Energy);

    /// <summary>A full store takes nothing: the thing stays for later. That is said once, by whoever can.</summary>
    bool CollectWithRoom(CurrencyID currency, string textWhenFull, string tipWhenFull)
    {
        if (!Currencies.IsFull(currency)) return Collect(currency);

        bool isSaid = TomeTip.ShowGameTip(tipWhenFull) || TomeTip.GetTip(tipWhenFull) is { IsOnDisplay: true } || Features.All.Any(feature => feature.StoreFull?.Invoke(currency) == true);
        if (isSaid) m_owner.ShakeHead();
        else m_owner.ShakeHead(textWhenFull);
        return false;
    }

    bool Collect(CurrencyID currency)
    {
        int amount = (int)m_owner.Strength;
        if (!m_owner.TrySetToSetToDying(DeathReasonID.Tapped)) return false;

        if (currency == CurrencyID.Energy) Currencies.Credit(currency, amount, forceAdd: true, "");
        else Currencies.CreditOrPutBack(currency, amount, m_owner.DrawnObjectPosition);
        UIPanel_MainPanel.ShowGain(currency, amount, m_owner);
        return true;
    }
}
