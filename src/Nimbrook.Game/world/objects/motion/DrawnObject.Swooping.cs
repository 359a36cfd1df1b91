namespace Nimbrook;

// Gliding, jumping and flying. Where an object belongs is decided before it sets off.
public partial class DrawnObject
{
    /// <summary>Lets it glide to the cells that it is heading for.</summary>
    public void TrySwitchToSwooping() => NotBuilt.Yet("gliding");
    public void TrySwitchToJumping(float delayTime = 0, Action? callBack = null) => NotBuilt.Yet("jumping");
    public void SwoopOffGridTo(float newWorldX, float newWorldY, bool showGreenArrow, bool userDirected) => NotBuilt.Yet("gliding");
    public void TryFlyToUIAtScreenLocation(Node uiTarget, Action? hitUICallback = null) => NotBuilt.Yet("flying");
    public void PositionTapSpawn(Vector2 from, float delayTime = 0, Action? callBack = null) => NotBuilt.Yet("jumping");

    void Start_JumpToCell(float delayTime, Action? callBack) => NotBuilt.Yet("jumping");
}
