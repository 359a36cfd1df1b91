namespace Nimbrook;

/// <summary>
/// The locked box from the lost chest. For a few minutes what it keeps can be bought; afterwards it opens for nothing, with little in it.
/// </summary>
public static class GoldVault
{
    const string Id = "Gold_Vault_1";
    const float SecondsUntilOpen = 0.5f;                // the window is gone by then

    static PremiumCurrencyPackDefinition? Pack => PremiumCurrencyPackDefinition.GetStarterPackDefinition();

    /// <summary>Its time begins when it comes to light.</summary>
    internal static void Begin(DrawnObject vault)
    {
        if (!vault.LoadedFromSave && StarChests.StatusOf(Id) == BundleStatus.DEACTIVE) StarChests.Begin(Id);
        if (IsLocked(vault)) vault.AddLock();
    }

    static bool IsLocked(DrawnObject vault) => vault.HasCategory(CategoryID.StarterBundle_1) && !vault.HasCustomLoot && StarChests.StatusOf(Id) == BundleStatus.ACTIVE;

    /// <summary>In the step in which it is paid. False when none stands here, and the goods have to come otherwise.</summary>
    internal static bool TakePurchase(PremiumCurrencyPackDefinition pack)
    {
        StarChests.Mark(Id, BundleStatus.PURCHASED);
        if (DrawnObject.CategoryObjects.GetValueOrDefault(CategoryID.StarterBundle_1)?.Find(static one => !one.HasCustomLoot) is not { } vault) return false;

        foreach (var item in pack.BundleItems) vault.CustomLootBundle.AddLoot(item.BundleItemID, item.Amount);
        vault.TryRemoveLock();
        return true;
    }

    /// <summary>Once paid for, it opens by itself.</summary>
    internal static void Show(DrawnObject vault) => UIManager.Instance.OpenUIPanel(Consts.UIPanel_TimedBundle,
        afferentData: new UIPanelData_TimedBundle(Pack, static () => StarChests.SecondsLeft(Id), static () => StarChests.StatusOf(Id) == BundleStatus.ACTIVE)
        {
            Bought = () => DelayInvoke.DelayDo(() => { if (!vault.IsDestroyed) vault.Tapped(); }, SecondsUntilOpen),
        });

    internal static bool IsForSale => Pack != null && StarChests.StatusOf(Id) == BundleStatus.ACTIVE;
}

public sealed partial class Billing
{
    static partial void PutInVault(PremiumCurrencyPackDefinition pack, ref bool isThere) => isThere = GoldVault.TakePurchase(pack);
}

public static partial class CustomCalls
{
    public static void Created_GoldChest_SetCustomLootContents(DrawnObject chest)
    {
        if (!chest.LoadedFromSave && !chest.HasCustomLoot) StarChests.Fill(chest);
    }

    public static void Created_GoldVault_SetCustomLootContents(DrawnObject vault) => GoldVault.Begin(vault);
}

public sealed partial class Component_OnTapBehavior
{
    /// <summary>It opens when something lies in it. Until then it says what it costs.</summary>
    public bool CustomCall_StarterPackDialogOpen()
    {
        if (m_owner.HasCustomLoot) return true;
        if (GoldVault.IsForSale)
        {
            GoldVault.Show(m_owner);
            return false;
        }

        StarChests.Expire(m_owner);
        return m_owner.HasCustomLoot;
    }
}
