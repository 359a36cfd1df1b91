namespace Nimbrook;

public static partial class Features
{
    static Feature Assist() => new()
    {
        Gallery =
        [
            new("UIPanel_MergeAssist", static () => UIManager.Show(Consts.UIPanel_MergeAssist), Consts.LEVEL_START_3),
            new("UIPanel_MergeAssist_OpenTips", static () => UIManager.Show(Consts.UIPanel_MergeAssist_OpenTips)),
            new("UIPanel_UpgradeConfirm", static () => UIManager.Show(new UpgradeConfirmationDefinition(Kind("Lantern_1"), Kind("Lantern_2"), Kind("Dreamflower_1"), bonusQuantity: 6, upgradeCost: 40))),
        ],
    };

    static MatchObjectDefinition Kind(string name) => MatchObjectDefinition.Definitions[name]!;
}
