/*
 * Describes the player's side of the game as a Feature: the loaders of his records, the reader of
 * marks, the reaction to a removed account and a step for each minute. The player's record stands
 * before the settings, which must be read after it.
 */
namespace Nimbrook;

public static partial class Features
{
    static Feature Player() => new()
    {
        Records =
        [
            new("wallet and progress", QmSaveLoad.LoadPlayerData, IsVital: true, LoadScriptID.LoadPlayerData),
            new("settings", QmSaveLoad.LoadSettings, Reports: LoadScriptID.LoadSettings),
            new("discoveries", QmSaveLoad.LoadObjectStates, IsVital: true, LoadScriptID.LoadObjectDefState),
            new("counts", QmSaveLoad.LoadMetrics, Reports: LoadScriptID.LoadInnerMetrics),
        ],
        ReadMarks = QmSaveLoad.ReadMarks,
        Answers = { [CloudFuncC.FuncName.User_RemoveAccount] = new() { Done = LocalDB.AccountIsRemoved } },
        EveryMinute = static () => LocalDB.UpdateUserPlayTime(0),
    };
}
