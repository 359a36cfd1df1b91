namespace Nimbrook;

/// <summary>On something on the land that is sold for a while. A tap tells what it costs. Where the shop gives it away, it waits until it is taken.</summary>
public abstract class LandOffer : Component
{
    const float HeightOfBar = 0.85f, SizeOfBar = 1.3f;

    static LandOffer? shown;                                    // whose panel is open

    public Label price = null!;                                 // from the template; nobody takes it for one that opens by itself

    Component_ProgressMeter? meter;
    int shownSecond = -1;
    bool allowUpdate;                                           // it stands on the player's own land

    public abstract int BillingID { get; }
    public abstract TimeSpan KeepingTime { get; }
    public abstract List<GoodsData> Goods { get; }

    protected abstract string Panel { get; }
    protected abstract string Page { get; }                     // for what is counted

    /// <summary>Under which its time is stored; with the number of the thing behind it.</summary>
    protected abstract string TimeKey { get; }

    /// <summary>From what is stored to the end.</summary>
    protected virtual TimeSpan StoredBeforeEnd => KeepingTime;

    protected DrawnObject drawnObject => Node.Get<DrawnObject>()!;

    /// <summary>For whoever pays money.</summary>
    public DateTime Ends => LocalSaveManager.GetTime(TimeKey) + StoredBeforeEnd;
    public bool IsOffered => !IsDestroyed && !drawnObject.IsDestroyed && (IsGift || TimeC.Cn.Now <= Ends);
    public bool IsGift => UIGlobal.IsGift(BillingID);

    protected override void OnStarted()
    {
        if (drawnObject.MatchState is MatchStateID.Icon or MatchStateID.DrawOnly)
        {
            LeaveOrb();
            return;
        }
        if (!Board.Exists || Game.GameState is GameStateID.LoadingFriendCamp or GameStateID.InFriendCamp) return;
        if (GameCfgC.IsBlockPayment())
        {
            drawnObject.DestroyDrawnObject_Immediate();
            return;
        }

        bool isFound = !drawnObject.LoadedFromSave || !LocalSaveManager.HasKey(TimeKey);      // numbers are given again
        if (isFound || Ends - StoredBeforeEnd == TimeC.Cn.Epoch || Ends - KeepingTime > TimeC.Cn.Now) Endings.Run(() => LocalSaveManager.SetTime(TimeKey, TimeC.Cn.Now + KeepingTime - StoredBeforeEnd));
        if (!IsOffered)
        {
            drawnObject.DestroyDrawnObject_Immediate();
            return;
        }

        allowUpdate = true;
        if (!IsGift) meter = Component_ProgressMeter.AddTo(Node, Consts.WorldUI_TimedownMeter_Dupe, HeightOfBar, SizeOfBar);
        price.Node.IsOn = UIGlobal.HasPrice(BillingID);
        price.ShowPrice(BillingID);
        Track(QmAnalyticsHelper.ActionType.Show);
    }

    /// <summary>What is sold on the land cannot be kept for later in a bubble. The rest of the bubble stays.</summary>
    void LeaveOrb()
    {
        if (Node.Above<LootOrb>() is not { } orb || orb.Node.Get<DrawnObject>() is not { } bubble) return;

        bubble.CustomLootBundle.RemoveLoot(drawnObject.Definition!.PrefabName, out _);
        if (!bubble.CustomLootBundle.HasLoot) bubble.DestroyDrawnObject_Immediate();
    }

    protected override void OnFrame()
    {
        if (!allowUpdate || shownSecond == (int)Time.RealNow) return;

        shownSecond = (int)Time.RealNow;
        var left = Ends - TimeC.Cn.Now;
        if (left < TimeSpan.Zero && !IsGift)
        {
            allowUpdate = false;
            drawnObject.DestroyDrawnObject_Immediate();
            return;
        }
        meter.Alive()?.ProgressBarSlider.Alive()?.Value = (float)(left / KeepingTime);
        meter.Alive()?.OptionalLabel.Alive()?.Text = UIGlobal.GetFormatTime(left);
    }

    public void Event_ChestClicked() => Open(QmAnalyticsHelper.ActionType.Open);

    protected virtual void Open(QmAnalyticsHelper.ActionType action)
    {
        if (!this || !IsOffered) return;

        shown = this;
        UIManager.Instance.OpenUIPanel(Panel, afferentData: new UIPanelData_LandOffer { Chest = this });
        Track(action);
    }

    protected void Track(QmAnalyticsHelper.ActionType action) => BasePackManager.Track(Page, action, BillingID);

    /// <summary>In the step in which it is paid it leaves the land. One whose panel was closed before stays until its time is over.</summary>
    public static void Bought(int billingId)
    {
        if (!shown || shown.drawnObject.IsDestroyed || shown.BillingID != billingId) return;

        GameActionHandler.RegisterAction(GameActionTypeID.Activate, shown.drawnObject);
        shown.drawnObject.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
    }

    /// <summary>Its panel has gone.</summary>
    public void Closed()
    {
        if (shown == this) shown = null;
    }
}

public sealed class UIPanelData_LandOffer : PopupUIBaseData
{
    public LandOffer Chest = null!;
}

public sealed partial class Component_OnTapBehavior
{
    // A look costs no tap.
    public bool CustomCall_DeluxeOptionalChestTapped() => OpenOffer();
    public bool CustomCall_DeluxeChestTapped() => OpenOffer();
    public bool CustomCall_GiftChestOrbTapped() => OpenOffer();

    bool OpenOffer()
    {
        m_owner.Node.Get<LandOffer>().Alive()?.Event_ChestClicked();
        return false;
    }
}
