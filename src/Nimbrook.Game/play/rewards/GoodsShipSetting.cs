namespace Nimbrook;

/// <summary>How a panel puts what it gives into goods ships.</summary>
public sealed class GoodsShipSetting
{
    public bool useGoodsShip = true;
    public bool closeToCollectToShipImmediately = true;     // the panel closes itself when it has given something
    public bool fullScreenShip;

    // Where the things go. Without any of these they go to the place where the player is.
    public bool onlyHomeShip;
    public bool extraHomeShip;                              // home, and here as well
    public bool billingToHomeShip;                          // purchases go home
}
