namespace Nimbrook;

/// <summary>An offer with a tab in the gift centre. It is there whether the centre is open or not, and what it counts lies in the store.</summary>
public abstract class UI_BillingGroup_Btn_Item
{
    public abstract UIPanel_BillingGroup.BillingGroupType BillingGroupType { get; }

    /// <summary>Asked often: it looks and changes nothing.</summary>
    public virtual bool IsOpen => false;

    /// <summary>There is something that the player has not seen, or can take.</summary>
    public virtual bool ShouldShowPip => false;

    /// <summary>Something of it is paid for, or free, and can be taken now.</summary>
    public virtual bool HasGift => false;

    /// <summary>All that it may ask money for, some time or other.</summary>
    public virtual IEnumerable<int> AllBillingIds => [];

    /// <summary>What it asks money for now.</summary>
    public virtual IEnumerable<int> BillingIds => AllBillingIds;

    /// <summary>Once a run, when the remote settings are known.</summary>
    public virtual void AStart() { }

    /// <summary>Once a second at home: begins the new day or week when it has come.</summary>
    public virtual void CheckStatus() { }

    /// <summary>Counts a purchase, in the same step in which its goods are given. It may be confirmed when the offer is over, and before anything is shown.</summary>
    public virtual void BuySucceedCallBack(int billingId, List<GoodsData> goods) { }
}
