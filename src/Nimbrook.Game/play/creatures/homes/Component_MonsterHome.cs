namespace Nimbrook;

public enum HomeEnterReasonID { Sleep, Relax }

/// <summary>A burrow. Creatures sleep in it, served one after the other, or rest a little.</summary>
public sealed partial class Component_MonsterHome : Component, ISavedWithThing
{
    const float ChanceThatOneHasRested = 0.05f, DrawsPerSecond = 60;
    const int ShortestSleep = 1;                        // seconds
    const int SecondsPerMinute = 60;

    public static Component_MonsterHome? FocusedHome;   // the selected one
    public static Component_MonsterHome? currentWaveSleeperHome;   // whose sleepers a dialog would wake
    public static bool pauseProgressUpdate;             // set by lessons: no burrow goes on

    static readonly List<Component_MonsterHome> none = [];

    public Node? m_doorLocator, m_chimneyLocator;       // of the template: where they come out, where smoke rises
    public Node? m_sleepControl;
    public DrawnObject m_drawnObject { get; private set; } = null!;
    public readonly List<Monster> Sleepers = [], Relaxers = [];   // the first is served first
    public Monster? currentSleeper;
    public TimeStamp? sleepAppointmentFinishTime;       // of the current sleeper

    float untilDraw;

    /// <summary>Of a hundred, for all burrows together.</summary>
    internal static int SleepReduction { get; set; }

    public bool HasSleeper => Sleepers.Count > 0;

    /// <summary>Only then does a sleep end: everybody is back in bed.</summary>
    public static bool StartDone => Board.LoadAllMonsterOverFromSave;

    /// <summary>How long most of them sleep.</summary>
    public float SleepSeconds
    {
        get
        {
            float full = (m_drawnObject.Definition?.FloatRegister2 ?? 0) * SecondsPerMinute * (1 - SleepReduction / 100f - BuffImproveManager.GetBuffValue(BuffImproveID.Dragon_Reduce_Sleep_Time));
            if (Game.InAHomeArea && Component_Vexa_UI_BuffMonitor.IsOpenNow(Component_Vexa_UI_BuffMonitor.BuffType.ElfSleep)) full /= 2;
            return Math.Max(full, ShortestSleep);
        }
    }

    int SecondsFor(Monster? sleeper) => (int)Math.Max(SleepSeconds * (sleeper.Alive()?.MonsterDef?.SleepShare ?? 1), ShortestSleep);

    float SecondsOfThoseWhoWait => Sleepers.Skip(1).Sum(SecondsFor);

    /// <summary>All burrows of the place.</summary>
    public static List<Component_MonsterHome> GetAllMonsterHomes() =>
        DrawnObject.CategoryObjects.GetValueOrDefault(CategoryID.MonsterHouse) is { Count: > 0 } burrows ? [.. burrows.Select(static one => one.Home).OfType<Component_MonsterHome>()] : none;

    /// <summary>Seconds until everybody in the place is.</summary>
    public static float GetMaxHomeSleepSecondsLeftForAllOccupants() => GetAllMonsterHomes().Select(static home => home.GetSleepSecondsLeftForAllOccupants()).DefaultIfEmpty().Max();

    /// <summary>Seconds until each of them is rested: the shortest queue.</summary>
    public float GetSleepSecondsLeftForAllOccupants() =>
        (currentSleeper && sleepAppointmentFinishTime is { Going: true } end ? end.SecondsLeft : 0) + SecondsOfThoseWhoWait;

    protected override void OnCreated() => m_drawnObject = Node.Get<DrawnObject>()!;

    protected override void OnFrame()
    {
        if (pauseProgressUpdate || Game.GameState == GameStateID.InFriendCamp || !m_drawnObject.Idle && !HasSleeper) return;

        hasSounded = false;
        if (HasSleeper) Serve();
        if (Relaxers.Count > 0) LetRestedOneGo();
        ShowWhoIsInside();
    }

    void Serve()
    {
        if (!currentSleeper) StartNextSleep();
        else if (StartDone)
        {
            KeepWithinOneSleep();
            if (sleepAppointmentFinishTime is { Done: true }) EndSleep();
        }
    }

    void StartNextSleep()
    {
        Sleepers.RemoveAll(static one => !one);         // nobody waits behind one who is gone
        currentSleeper = Sleepers.Count > 0 ? Sleepers[0] : null;
        if (currentSleeper) (sleepAppointmentFinishTime ??= new()).ResetTo(SecondsFor(currentSleeper));
    }

    /// <summary>Nobody sleeps longer because the clock was set back.</summary>
    void KeepWithinOneSleep()
    {
        if (sleepAppointmentFinishTime is { } end && SecondsFor(Sleepers.FirstOrDefault()) is var longest && end.SecondsLeft > longest) end.ResetTo(longest);
    }

    void EndSleep()
    {
        var rested = currentSleeper!;
        rested.RefreshWorkCapacity(NewcomerBonus);
        LetOut(rested, spreadOut: false, setToWander: Monster.IsBoardTooFullOfActiveMonsters);
    }

    /// <summary>The time away. Once, after all creatures are back.</summary>
    public void CheckForAppointmentProgress()
    {
        if (sleepAppointmentFinishTime is not { } end) return;

        KeepWithinOneSleep();
        int rested = 0;
        long left = end.SecondsLeft;
        while (left <= 0 && rested < Sleepers.Count) left += SecondsFor(Sleepers.ElementAtOrDefault(++rested));
        if (rested == 0) return;

        end.ResetTo((int)left);
        Wake_N_Sleepers(rested, bonusEnergy: 0);
    }

    /// <summary>The same for all burrows after a pause of the program.</summary>
    public static void Application_UnSuspended()
    {
        if (Game.GameState == GameStateID.InFriendCamp || !StartDone) return;

        foreach (var home in GetAllMonsterHomes()) home.CheckForAppointmentProgress();
    }

    /// <summary>Now and then one who rests has rested enough, when there is room outside. As often at any frame rate.</summary>
    void LetRestedOneGo()
    {
        untilDraw += Time.Delta * DrawsPerSecond;
        for (; untilDraw >= 1; untilDraw--)
            if (!Monster.WouldBoardBeTooFullOfActiveMonstersWithNMore(1) && Globals.Chance(ChanceThatOneHasRested)) EjectARelaxer();
    }
}
