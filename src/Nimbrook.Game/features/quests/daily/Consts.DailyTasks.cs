/*
 * Names the keys under which daily tasks are stored; DailyTask appends a task's id to the first
 * three.
 */
namespace Nimbrook;

// Its keys of the store.
public static partial class Consts
{
    public const string DT_ItemTimes = "DT_Times_", DT_ItemCompleted = "DT_Completed_", DT_ItemReceived = "DT_Received_", DT_ChestIndex = "DT_ChestIndex",
        DT_ChestReceiveTime = "DT_ChestTime", DT_TaskGroupIndex = "DT_GroupIndex", DT_LastUpdateTime = "DT_LastUT", DT_Chosen = "DT_Chosen";
}
