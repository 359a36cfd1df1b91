namespace Nimbrook;

/// <summary>
/// Two cups of tea for newcomers: after each of them nobody tires for a while. One a day, from the first islet that was won until the end of the
/// next day. This is their tab in the free gifts.
/// </summary>
public sealed class UI_ElvesLimitlessWork : Component
{
    const string Unlocked = "ElfWorkUnlock", Enabled = "ElfWorkEnable", TimesLeft = "ElfWorkTimes";
    const int Cups = 2, Days = 2;

    public static readonly TimeSpan LimitlessInterval = TimeSpan.FromMinutes(10);

    public Label Timeleft = null!;
    public Slider _uiSlider = null!;

    /// <summary>The first islet was won.</summary>
    public static bool IsLimitlessUnlocked => LevelDataManager.Level1EverCompleted;

    /// <summary>Today counts. Both, as long as they have not begun.</summary>
    public static int DaysLeft => LocalSaveManager.HasKey(Unlocked) ? Math.Max(0, Days - (TimeC.Cn.Now.Date - LocalDB.ReadTime(Unlocked).Date).Days) : Days;

    public static int CupsLeft => LocalSaveManager.GetInt(TimesLeft, Cups);
    public static bool IsLimitlessAvailable => IsLimitlessUnlocked && DaysLeft > 0 && CupsLeft > 0 && LocalDB.ReadTime(Enabled).Date != TimeC.Cn.Now.Date;

    /// <summary>The tab shows.</summary>
    public static bool IsValid => IsLimitlessUnlocked && DaysLeft > 0 && (CupsLeft > 0 || LocalDB.isELF_LimitlessWork);

    /// <summary>Asked whenever the player is at home: the first time his two days begin.</summary>
    public static void CheckStats()
    {
        if (Game.InHomeCampArea && IsLimitlessUnlocked && !LocalSaveManager.HasKey(Unlocked)) LocalDB.WriteTime(Unlocked, TimeC.Cn.Now);
    }

    public static bool TryClaim()
    {
        if (!IsLimitlessAvailable) return false;

        App.Settings.Transaction(() =>
        {
            LocalDB.WriteTime(Enabled, TimeC.Cn.Now);
            LocalSaveManager.SetInt(TimesLeft, CupsLeft - 1);
            RewardItemSystem.EnableUnlimitedWorkSystem(LimitlessInterval);
        });
        return true;
    }

    protected override void OnFrame()
    {
        bool isRunning = LocalDB.isELF_LimitlessWork;
        Timeleft.Node.IsOn = _uiSlider.Node.IsOn = isRunning;
        if (!isRunning) return;

        Timeleft.Text = Timer.GetDisplayString((float)LocalDB.LimitlessTimeLeft.TotalSeconds, false, 2);
        _uiSlider.Value = LocalDB.LimitlessPartLeft;
    }
}
