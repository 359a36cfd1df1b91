namespace Nimbrook;

public static partial class Features
{
    static Feature Events() => new()
    {
        Daily = [new(Consts.Birthday_Buff_Btn_PipToday)],
        PanelsToAnswer = [Consts.UIPanel_Event_ReclaimPanel, Consts.UIPanel_Festival_ReclaimPanel, Consts.UIPanel_Forest_Activity],
    };
}
