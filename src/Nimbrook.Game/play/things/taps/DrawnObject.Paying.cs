namespace Nimbrook;

// Some chests at home are locked until gems are paid for them.
public partial class DrawnObject
{
    const string Reduction = "ReduceOpenChestCost_";    // gems less for the object with the number that follows

    public bool m_onTapCostPaid;

    Node? m_lock;

    public bool OnTapRequiresPayment => Game.InAHomeArea && !m_onTapCostPaid && HasCategory(CategoryID.TreasureChests) && Definition is { TapBehavior.HasOnTapGemCost: true };

    /// <summary>Such a chest does not merge any more.</summary>
    public bool WasUnlockedWithGems => Game.InAHomeArea && m_onTapCostPaid && Definition is { TapBehavior.HasOnTapGemCost: true };

    public int TapPrice => Definition?.TapBehavior is { OnTapGemCost: var full } ? full - Math.Clamp(LocalSaveManager.GetInt(Reduction + m_guidString, 0), 0, full) : 0;

    void AskForTapPayment() =>
        UIManager.ShowNewUI(ModalDialogDefinition.Presets.PurchaseConfirmation(LanguageManager.GetText("Script/UnlockAsk"), LanguageManager.GetText("Script/Dialog_ConfirmUnlock_Body").Replace("{0}", Definition!.Name),
            CurrencyID.Premium, TapPrice, Definition, true, TapPaymentConfirmed, TapPaymentClosed, guidString: m_guidString));

    /// <summary>Paid or not. Who has not paid still has it in his hand.</summary>
    internal void TapPaymentClosed()
    {
        if (!m_onTapCostPaid) MasterObjectMover.Instance.SelectAgain(this);
    }

    /// <summary>Pays, and opens it at once.</summary>
    public void TapPaymentConfirmed()
    {
        int price = TapPrice;
        if (IsDestroyed || m_onTapCostPaid || !Currencies.CanAffordOrTip(CurrencyID.Premium, price, useInfoText: false)) return;

        Currencies.Charge(CurrencyID.Premium, price, DailyTaskAvailable: true);
        m_onTapCostPaid = true;
        LocalSaveManager.DeleteKey(Reduction + m_guidString);
        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.GemBox, price);
        TryRemoveLock();
        Tapped();
    }

    void TryAddLock()
    {
        if (m_lock || !OnTapRequiresPayment || PrefabDB.Find("Lock").Alive()?.Create() is not { } made) return;

        m_lock = made;
        made.Attach(Node, keepWorld: false);
        made.Position = Node.FromWorld(DrawnCenter with { Z = Z - 0.1f });
        made.Scale /= m_restingScale;
    }

    void TryRemoveLock()
    {
        if (!m_lock) return;

        AudioPlayer.PlaySound("SFX_Unlock");
        m_lock.Destroy();
        m_lock = null;
    }
}
