namespace Nimbrook;

public enum HomeEnterReasonID { Sleep, Relax }

/// <summary>A burrow. Creatures sleep in it, served one after the other, or rest a little.</summary>
public sealed partial class Component_MonsterHome : Component, ISavedWithThing
{
    public static Component_MonsterHome? FocusedHome;   // the selected one
    public static Component_MonsterHome? currentWaveSleeperHome;   // whose sleepers a dialog would wake
    public static bool pauseProgressUpdate;             // set by lessons: no burrow goes on

    public Node? m_doorLocator, m_chimneyLocator;       // of the template: where they come out, where smoke rises
    public Node? m_sleepControl;
    public DrawnObject m_drawnObject = null!;
    public readonly List<Monster> Sleepers = [], Relaxers = [];   // the first is served first
    public Monster? currentSleeper;
    public TimeStamp? sleepAppointmentFinishTime;
    public Component_ProgressMeter? m_progressMeter;
    public bool StartDone;                              // only then does a sleep end

    /// <summary>All burrows of the place.</summary>
    public static List<Component_MonsterHome> GetAllMonsterHomes() => NotBuilt.Yet("burrows", new List<Component_MonsterHome>());

    /// <summary>Takes it in; from now on it belongs here. The lists hold each creature once.</summary>
    public void EnterHome(Monster creature, HomeEnterReasonID reason, bool loadedFromSave) => NotBuilt.Yet("burrows");

    /// <summary>Lets it out and off the lists.</summary>
    public void ExitHome(Monster creature, bool spreadOut, bool setToWander) => NotBuilt.Yet("burrows");

    /// <summary>The time away. Once, after all creatures are back.</summary>
    public void CheckForAppointmentProgress() => NotBuilt.Yet("burrows");

    /// <summary>The same for all burrows after a pause of the program.</summary>
    public static void Application_UnSuspended() => NotBuilt.Yet("burrows");

    /// <summary>Seconds until each of them is rested: the shortest queue.</summary>
    public float GetSleepSecondsLeftForAllOccupants() => NotBuilt.Yet("burrows", 0f);

    public void Tapped() => NotBuilt.Yet("burrows");
    public void SetFocused() => NotBuilt.Yet("burrows");
    public int EjectAllMonstersWithoutRest() => NotBuilt.Yet("burrows", 0);

    // Rewards that wake.
    public static void AwakeAllDragons() => NotBuilt.Yet("burrows");
    public static void AwakeABestDragon() => NotBuilt.Yet("burrows");

    public void SaveInto(SaveData_DrawnObject record) => NotBuilt.Yet("burrows");
    public void ReadFrom(SaveData_DrawnObject record) => NotBuilt.Yet("burrows");
}
