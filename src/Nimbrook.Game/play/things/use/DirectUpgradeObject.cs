namespace Nimbrook;

/// <summary>A thing that becomes the next one of its chain for gems, where it stands. A tap shows and hides the button.</summary>
public class DirectUpgradeObject : Component
{
    Component_Vexa_DirectUpgrade? m_upgradeUI;

    protected DrawnObject Owner => Node.Get<DrawnObject>()!;
    protected MatchObjectDefinition? Next => Owner.Definition is { ChainObj: { } chain } kind ? chain.GetNextAfter(kind) : null;
    protected int Price => (int)Owner.Strength;

    /// <summary>A tap that brings nothing else shows the button, too.</summary>
    internal virtual bool AlsoWhenEmpty => false;

    /// <summary>False for the last of its chain.</summary>
    public bool ToggleButton()
    {
        if (m_upgradeUI) HideButton();
        else if (Next == null) return false;
        else m_upgradeUI = CreateUpgradeUI();
        return true;
    }

    protected virtual Component_Vexa_DirectUpgrade? CreateUpgradeUI() => Component_Vexa_DirectUpgrade.ShowOver(this, Consts.WorldUI_DirectUpgrade, Price.ToString());

    public virtual void OnUpgradeClicked()
    {
        if (Next is not { } next) return;

        var spawn = next.SpawnDefinition;
        var bonus = MatchObjectDefinition.GetDefinition(spawn?.SpawnNearby_LootTable?.GetAllLoots().FirstOrDefault());
        int quantity = spawn is { HasInfiniteSpawns: false } ? spawn.SpawnCycleCharges * spawn.SpawnCountPerPulse.Min : 0;
        UIManager.Show(new UpgradeConfirmationDefinition(Owner.Definition!, next, bonus, quantity, Price).SetCallbacks(Upgrade, HideButton));
    }

    /// <summary>Paid and replaced in the same step.</summary>
    internal void Upgrade()
    {
        int price = Price;
        if (Next is not { } next || Owner is not { Idle: true } owner || !Currencies.CanAffordOrTip(CurrencyID.Premium, price, useInfoText: false)) return;

        var place = owner.DrawnObjectPosition;
        if (Trade.Buy(CurrencyID.Premium, price, [], RewardFromType.Default, mark: () =>
        {
            if (owner.DestroyAndReplaceWith(next, wasConstructed: false) is not { IsCompletedSuccessfully: true, Result: not null }) return false;

            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.UpgradeBuilding, price);
            return true;
        }) != TradeResult.Done) return;

        Globals.CreateFromPrefabAt(PrefabDB.Find(PrefabDB.kPrefabName_Particles_SpeedUp), place);
        AudioPlayer.PlaySound("SFX_TempleUpgrade");
        BrevinTween.ShakeCamera_VerticalImpact();
    }

    protected void HideButton()
    {
        m_upgradeUI.Alive()?.Node.Destroy();
        m_upgradeUI = null;
    }

    protected override void OnDestroyed() => HideButton();
}

public sealed partial class Component_OnTapBehavior
{
    public bool CustomCall_DirectUpgrade() => m_owner.Node.GetOrAdd<DirectUpgradeObject>().ToggleButton();
}
