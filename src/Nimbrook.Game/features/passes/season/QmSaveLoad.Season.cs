using CorvaneGames.Nimbrook.Activity;

namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string Activity_BattlePass = "BattlePassActivity", CompetitionSeason = "CompetitionSeason";

    static readonly SavedRecord
        battlePass = Add(new(Activity_BattlePass, static () => BattlePassActivity.Instance.GetSaveDataObject())),
        season = Add(new(CompetitionSeason, static () => CorvaneGames.Nimbrook.Activity.CompetitionSeason.Instance.GetSaveDataObject()));

    public static SaveData_BattlePassActivity? LoadBattlePassActivity() => Load<SaveData_BattlePassActivity>(Activity_BattlePass);
    public static SaveData_CompetitionSeason? LoadCompetitionSeason() => Load<SaveData_CompetitionSeason>(CompetitionSeason);
}
