namespace Nimbrook;

public static partial class Features
{
    static Feature Assist() => new()
    {
        Gallery =
        [
            new("UIPanel_MergeAssist", static () => UIManager.Show(Consts.UIPanel_MergeAssist), Consts.LEVEL_START_3),
            new("UIPanel_MergeAssist_OpenTips", static () => UIManager.Show(Consts.UIPanel_MergeAssist_OpenTips)),
        ],
    };
}
