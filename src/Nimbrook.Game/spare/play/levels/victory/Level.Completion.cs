/*
 * Lets other code read the completion state without being able to set it.
 */
namespace Nimbrook;

public partial class Level
{
    public LevelCompleteStateID CompletedState => m_completedState;
}
