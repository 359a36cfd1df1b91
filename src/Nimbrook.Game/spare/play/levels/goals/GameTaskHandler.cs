/*
 * Passes an action on with its target's definition, or with null when no living target is left.
 */
using Nimbrook;

namespace MyGame.Task;

public static partial class GameTaskHandler
{
    public static void TryTriggerAction(GameActionTypeID id, DrawnObject? target) => TryTriggerAction(id, target.Alive()?.Definition);
}
