/*
 * Centres the view on a thing, then keeps it as the target in the JumpToObject state.
 */
namespace Nimbrook;

public partial class CameraManager
{
    public void CenterOn(DrawnObject target)
    {
        CenterAt(Globals.Vec2(target.DrawnCenter));
        (this.target, State) = (target, CameraStateID.JumpToObject);
    }
}
