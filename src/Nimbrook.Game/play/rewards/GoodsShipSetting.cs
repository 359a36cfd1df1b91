namespace Nimbrook;

/// <summary>How a panel shows what it gives. Where that waits is said by whoever gives it (<see cref="RewardPlace"/>).</summary>
public sealed class GoodsShipSetting
{
    public bool closeToCollectToShipImmediately = true;     // the panel closes itself when it has given something, unless it shows a ship
    public bool fullScreenShip;                             // when it has closed, a whole window shows it

    // Places on the panel, for the ships into which its things fly: one for home, and away from home one for the place where the player is.
    public Node? homeShipPos, levelShipPos;
}
