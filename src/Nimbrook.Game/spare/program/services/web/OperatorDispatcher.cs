/*
 * Counts everything as saved once SaveQueue is empty, which FileCacheUtil passes on.
 */
namespace Brevin.Utils;

public partial class OperatorDispatcher
{
    public bool IsAllSaved => SaveQueue.IsEmpty;
}
