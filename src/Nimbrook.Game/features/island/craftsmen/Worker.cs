namespace Nimbrook;

/// <summary>A craftsman of the island. He works at one thing at a time.</summary>
public sealed partial class Worker
{
    public enum WorkStateID { Idle, Working }

    public static readonly List<Worker> Workers = [];

    public string name = "";                            // "w1", "w2"; "extra" is hired
    public ulong m_targetGuid;                          // what he works at; 0: nothing
    public WorkStateID State;
    public TimeStamp m_busyTimeStamp = new();
    public Component_ClockTimer? clockTimer;

    public DrawnObject? Target => DrawnObject.TryGetFromGuidMap(m_targetGuid);

    /// <summary>With the player's other records.</summary>
    public static void InitWorkers() => NotBuilt.Yet("craftsmen");

    public static Worker? GetIdleWorker() => NotBuilt.Yet<Worker?>("craftsmen", null);

    /// <summary>Who is bound to the thing already, or who is free. Null when all are busy; the player was told.</summary>
    /// <param name="moveCamera">Shows where somebody will be free next.</param>
    public static Worker? PopWorkerToDo(DrawnObject target, long busyUntil, bool moveCamera) => NotBuilt.Yet<Worker?>("craftsmen", null);

    public void SetToWork(DrawnObject target, long busyUntil) => NotBuilt.Yet("craftsmen");

    /// <summary>Only if he is still bound to it.</summary>
    public void SetToIdle(DrawnObject target) => NotBuilt.Yet("craftsmen");

    /// <summary>One who was found.</summary>
    public static void AddWorkers(DrawnObject? found) => NotBuilt.Yet("craftsmen");

    /// <summary>One for some days, or longer for who is there already.</summary>
    public static void AddExtraWorkersHasName(bool isFree) => NotBuilt.Yet("a hired craftsman");
}
