namespace Nimbrook;

// Some chests at home are locked until gems are paid for them.
public partial class DrawnObject
{
    const string Reduction = "ReduceOpenChestCost_";    // gems less for the object with the number that follows

    public bool m_onTapCostPaid;

    Node? m_lock;

    /// <summary>The tap first shows what may be inside. What costs nothing opens at once.</summary>
    public bool OnTapRequiresPayment => Game.InAHomeArea && !m_onTapCostPaid && HasCategory(CategoryID.TreasureChests) && TapPrice > 0;

    /// <summary>Such a chest does not merge any more.</summary>
    public bool WasUnlockedWithGems => Game.InAHomeArea && m_onTapCostPaid && Definition is { TapBehavior.HasOnTapGemCost: true };

    public int TapPrice => FullTapPrice - Math.Clamp(LocalSaveManager.GetInt(Reduction + m_guidString, 0), 0, FullTapPrice);

    int FullTapPrice
    {
        get
        {
            int gems = Definition?.TapBehavior?.OnTapGemCost ?? 0;
            ChangeTapPrice(ref gems);
            return gems;
        }
    }

    partial void ChangeTapPrice(ref int gems);

    void AskForTapPayment() =>
        UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmationWithPreview(
            LanguageManager.GetText("Script/UnlockAsk"), LanguageManager.GetText("Script/Dialog_ConfirmUnlock_Body").With(Definition!.Name),
            CurrencyID.Premium, TapPrice, focalObject: Definition,
            eventPlayerConfirmed: TapPaymentConfirmed, eventCancelled: TapPaymentClosed,
            aDRewardType: ADRewardType.ReduceOpenChestCost, guidString: m_guidString, objTapped: this), UILayer.Normal);

    /// <summary>Paid or not. Who has not paid still has it in his hand.</summary>
    internal void TapPaymentClosed()
    {
        if (!m_onTapCostPaid) MasterObjectMover.Instance.SelectAgain(this);
    }

    /// <summary>Pays, and opens it at once.</summary>
    public void TapPaymentConfirmed()
    {
        int price = TapPrice;
        if (IsDestroyed || m_onTapCostPaid || !Trade.Pay(CurrencyID.Premium, price, GemSpendTo.GemBox, () =>
        {
            m_onTapCostPaid = true;
            if (price <= 0) return;

            LocalSaveManager.DeleteKey(Reduction + m_guidString);
            AdjustEvents.OnChestOpenedWithGem();
            Features.Run(static feature => feature.ChestPaid, this);
        })) return;

        TryRemoveLock();
        Tapped();
    }

    internal void OpenForNothing()
    {
        LocalSaveManager.SetInt(Reduction + m_guidString, FullTapPrice);
        TryRemoveLock();
    }

    void TryAddLock()
    {
        if (OnTapRequiresPayment && Definition!.TapBehavior!.HasOnTapGemCost) AddLock();
    }

    /// <summary>It is seen that it costs something.</summary>
    internal void AddLock()
    {
        if (m_lock || PrefabDB.Find("Lock").Alive()?.Create() is not { } made) return;

        m_lock = made;
        made.Attach(Node, keepWorld: false);
        made.Position = Node.FromWorld(DrawnCenter with { Z = Z - 0.1f });
        made.Scale /= m_restingScale;
    }

    internal void TryRemoveLock()
    {
        if (!m_lock) return;

        AudioPlayer.PlaySound("SFX_Unlock");
        Globals.CreateFromPrefabAt(PrefabDB.kPrefabName_Particles_ChestUnlock, m_lock.WorldPosition).Forget();
        m_lock.Destroy();
        m_lock = null;
    }
}
