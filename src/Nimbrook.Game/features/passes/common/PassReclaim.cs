namespace Nimbrook;

/// <summary>Sells the next step of a pass for gems, with all that it gives. Nothing in the game opens it but the developers' page.</summary>
public abstract class PassReclaim : PopupUIBase
{
    public UICommonIconItem DrawnObjectIconA = null!, DrawnObjectIconB = null!;        // of the paid row, and of the free one
    public Label VIPGemCost = null!;

    int offered, GemCost;

    /// <summary>Steps that are reached.</summary>
    protected abstract int Level { get; }

    /// <summary>What the next step gives. Null after the last one.</summary>
    protected abstract (GoodsData Free, GoodsData Paid)? Next { get; }
    protected abstract bool HasPaidRow { get; }
    protected virtual GemSpendTo? SpentOn => null;      // for the sums of the day

    /// <summary>Reaches the next step, in the step that charges for it.</summary>
    protected abstract void Complete();
    protected abstract void ReceiveAll();

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
    }

    public override void OnRefresh()
    {
        if (Next is not var (free, paid)) { ClickCloseBtnEvent(); return; }

        offered = Level;
        GemCost = Math.Max(0, MatchObjectDefinition.GetDefinition(free.goodsName)?.TakeHomeCost ?? 0) * free.goodsCount;
        VIPGemCost.Text = $"{GemCost}";
        Currencies.MarkPrice(VIPGemCost, Currencies.Premium >= GemCost);
        DrawnObjectIconB.InitIconAsync(free.IconName, free.goodsCount);
        DrawnObjectIconA.InitIconAsync(paid.IconName, paid.goodsCount);
        DrawnObjectIconA.Node.IsOn = HasPaidRow;
    }

    /// <summary>The step may have been reached meanwhile, and a second press buys nothing.</summary>
    public void Event_Buy_Pressed()
    {
        if (GemCost > 0 && !Currencies.CanAffordOrTip(CurrencyID.Premium, GemCost, useInfoText: false)) return;

        var result = Trade.Buy(CurrencyID.Premium, GemCost, [], RewardFromType.Default, mark: () =>
        {
            if (Level != offered) return false;

            Complete();
            if (SpentOn is { } what) LocalDB.UpdateGemSpendInOneDay(what, GemCost);
            return true;
        });
        ClickCloseBtnEvent();
        if (result != TradeResult.Done) return;

        AudioPlayer.PlaySound("SFX_BuyFromShop");
        ReceiveAll();
    }

    public void ClickCloseBtn() => UIPanel_SecondConfirm.Ask(this, UIPanel_SecondConfirm.KeyType.BPReclaim);
    public override void TapBeside() => ClickCloseBtn();
}
