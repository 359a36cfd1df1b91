namespace Nimbrook;

/// <summary>How a panel puts what it gives into goods ships.</summary>
public sealed class GoodsShipSetting
{
    public bool useGoodsShip = true;
    public bool closeToCollectToShipImmediately = true;     // the panel closes itself when it has given something, unless it shows a ship
    public bool fullScreenShip;

    // Where the things go. Without any of these they go to the place where the player is.
    public bool onlyHomeShip;
    public bool extraHomeShip;                              // home, and here as well
    public bool billingToHomeShip;                          // purchases go home

    // Places on the panel, for the ships into which its things fly: one for home, and away from home one for the place where the player is.
    public Node? homeShipPos, levelShipPos;

    internal bool IsHomeBound(RewardFromType from) => onlyHomeShip || extraHomeShip || billingToHomeShip && from is (RewardFromType.Billing or RewardFromType.Subscription);
}
