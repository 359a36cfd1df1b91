/*
 * Counts a chapter's tasks that are both unlocked and collected.
 */
namespace Nimbrook;

public partial class BabyTaskSystem
{
    public static int JustifyChapterFinishedCount(int chapterID) => TasksOf(chapterID).Count(static task => task is { IsUnlock: true, IsCollected: true });
}
