/*
 * Empties the queue of actions that wait for the home scene.
 */
namespace Nimbrook;

public partial class UIManager
{
    public void ClearHomeWaitingAction() => homeScene_tipActionQueue.Clear();
}
