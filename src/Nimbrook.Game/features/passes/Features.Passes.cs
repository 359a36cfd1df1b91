namespace Nimbrook;

public static partial class Features
{
    static Feature Passes() => new()
    {
        LeavePlace = UIPanel_BPReclaimPanel.Forget,
        PanelsToAnswer = [Consts.UIPanel_ReclaimPanel_BP, Consts.UIPanel_ReclaimPanel_MiniBP, Consts.UIPanel_ReclaimPanel_DailyQuestBP],
    };
}
