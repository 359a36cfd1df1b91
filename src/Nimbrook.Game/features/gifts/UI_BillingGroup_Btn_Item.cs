namespace Nimbrook;

/// <summary>An offer with a tab in the gift centre. It is there whether the centre is open or not, and what it counts lies in the store.</summary>
public abstract class UI_BillingGroup_Btn_Item
{
    public abstract UIPanel_BillingGroup.BillingGroupType BillingGroupType { get; }

    /// <summary>Asked often: it looks and changes nothing.</summary>
    public virtual bool IsOpen => false;

    /// <summary>There is something that the player has not seen, or can take.</summary>
    public virtual bool ShouldShowPip => false;

    /// <summary>What it asks money for now.</summary>
    public virtual IEnumerable<int> BillingIds => [];

    /// <summary>Once a run, when the remote settings are known.</summary>
    public virtual void AStart() { }

    /// <summary>Once a second at home: begins the new day or week when it has come.</summary>
    public virtual void CheckStatus() { }
}
