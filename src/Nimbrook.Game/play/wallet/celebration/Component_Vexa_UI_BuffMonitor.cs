/*
 * Refreshes two displays about once a second: the celebration buff that is open now, and unlimited
 * work. OnFrame only reads what CelebrationBuffs and LocalDB have worked out, and both displays
 * end in ShowTime, which sets a label and a slider.
 */
namespace Nimbrook;

/// <summary>Shows the buff of a celebration, and unlimited work.</summary>
public sealed partial class Component_Vexa_UI_BuffMonitor : Component
{
    /// <summary>
    /// CelebrationBuffs.Parse matches the backend's text against these names, so a day whose kind
    /// was renamed here is dropped.
    /// </summary>
    public enum BuffType { None, CrazyMerge, FastHarvest, ElfSleep }

    const float SecondsBetweenLooks = 1;

    public Node CelebrationBuffObj = null!, icon1 = null!, icon2 = null!, icon3 = null!, UnlimitedWork = null!;
    public Label TimeLeftText = null!, UnlimitedWorkLabel = null!;
    public Slider ProgressSprite = null!, UnlimitedWorkSlider = null!;

    /// <summary>
    /// Zero at first, so the first frame looks at once.
    /// </summary>
    float untilLook;

    /// <summary>Today's celebration buff is of this kind, and open now. At home only.</summary>
    public static bool IsOpenNow(BuffType type) => CelebrationBuffs.Now?.BuffType == type;

    protected override void OnFrame()
    {
        untilLook -= Time.Delta;
        if (untilLook > 0) return;

        untilLook = SecondsBetweenLooks;
        ShowCelebration(CelebrationBuffs.Now);
        UnlimitedWork.IsOn = LocalDB.isELF_LimitlessWork;
        if (LocalDB.isELF_LimitlessWork) ShowTime(UnlimitedWorkLabel, UnlimitedWorkSlider, LocalDB.LimitlessTimeLeft, LocalDB.LimitlessPartLeft);
    }

    void ShowCelebration(CelebrationBuff? buff)
    {
        CelebrationBuffObj.IsOn = buff is { BuffType: not BuffType.None };
        if (buff == null) return;

        var now = TimeC.Server.Now();
        icon1.IsOn = buff.BuffType == BuffType.CrazyMerge;
        icon2.IsOn = buff.BuffType == BuffType.FastHarvest;
        icon3.IsOn = buff.BuffType == BuffType.ElfSleep;
        ShowTime(TimeLeftText, ProgressSprite, buff.BuffEndTime - now, buff.PartLeft(now));
    }

    static void ShowTime(Label label, Slider slider, TimeSpan left, float part)
    {
        // The end may pass before the buff is taken down, so 2 seconds too late still shows as 0,
        // and the slider stays within 0 and 1.
        label.Text = Timer.GetDisplayString((float)Math.Max(0, left.TotalSeconds), false, 2);
        slider.Value = Math.Clamp(part, 0, 1);
    }

    public void Event_WorkClick() => Toast.ShowTip("Obj/Desc/UnlimitedElfEnergy", InfoTextColorID.Yellow, Toast.TextTypeID.LocKey);
}
