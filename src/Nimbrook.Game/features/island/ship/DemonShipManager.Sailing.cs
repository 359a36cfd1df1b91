namespace Nimbrook;

// The voyage. It is a point in time and a direction; nothing has to run for it.
public sealed partial class DemonShipManager
{
    public const int Idle = 0, ToHome = 1, ToIsland = 2;
    public static readonly TimeSpan ShipSpendTime = TimeSpan.FromHours(2);

    DateTime LastShipTime;                              // by the game's clock

    public int ShipType { get; private set; }

    /// <summary>The cargo that has arrived was shown; the next tap unloads it.</summary>
    internal static bool WasShown
    {
        get => LocalSaveManager.GetBool(Consts.IDS_ReceivedOnce, false);
        private set => LocalSaveManager.SetBool(Consts.IDS_ReceivedOnce, value);
    }

    static int FromHere => Game.InDemonIsland ? ToHome : ToIsland;

    /// <summary>It sails, or has sailed, away from where the player is.</summary>
    internal bool IsGone => ShipType == FromHere;

    /// <summary>It has brought something to where the player is.</summary>
    internal bool IsHere => ShipType != Idle && !IsGone && IsShipComplete();

    public bool IsShipComplete() => ShipType != Idle && ShippingTimeLeft() == 0;

    /// <summary>In seconds. A clock that was set back adds nothing.</summary>
    public int ShippingTimeLeft()
    {
        var now = TimeC.Cn.Now;
        if (LastShipTime > now) LastShipTime = now;
        return (int)Math.Ceiling(Math.Max(0, (ShipSpendTime - (now - LastShipTime)).TotalSeconds));
    }

    public void StartShip()
    {
        if (ShipType != Idle || !Loaded.Exists(IsKnown) || !Change(() => (ShipType, LastShipTime, WasShown) = (FromHere, TimeC.Cn.Now, false))) return;

        if (ShipKeeper.Here.Alive() is not { } keeper) return;
        CameraManager.Instance.Alive()?.SwoopTo(keeper.Deck);
        keeper.StartShip();
    }

    /// <summary>For gems: what it costs now, and never more than was shown. False when the player has too few.</summary>
    public bool FastShip(int shownPrice)
    {
        int price = Math.Min(shownPrice, UIUtils.GetSkipTimeCrystal(ShippingTimeLeft(), freeLeft: true));
        if (ShipType == Idle || !Trade.Pay(CurrencyID.Premium, price, null, () => Change(() => LastShipTime = TimeC.Cn.Now - ShipSpendTime))) return false;

        ShipKeeper.Here.Alive()?.ShipEnd();
        return true;
    }

    /// <summary>It turns round and is back at once, with all that it took along.</summary>
    public void CancelShip()
    {
        if (!IsGone || IsShipComplete()) return;

        if (Change(() =>
        {
            Arrived.AddRange(Loaded);
            Loaded.Clear();
            (ShipType, LastShipTime) = (FromHere == ToHome ? ToIsland : ToHome, TimeC.Cn.Now - ShipSpendTime);
        })) ShipKeeper.Here.Alive()?.ShipEnd();
    }

    public void ShowRewardPanel()
    {
        WasShown = true;
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_DemonShip_ReceiveReward);
    }

    public static void ShowGemPanel() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_DemonShip_GemComplete);
}
