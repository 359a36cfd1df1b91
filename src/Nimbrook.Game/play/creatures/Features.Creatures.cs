namespace Nimbrook;

public static partial class Features
{
    static Feature Creatures() => new()
    {
        Tables =
        [
            new("creatures", MonsterDefinition.LoadMonsterDefs, IsVital: true, LoadScriptID.MonsterDefinitions),
            new("shouts", Shouts.LoadShouts, Reports: LoadScriptID.Shouts),
        ],
        Records = [new("creatures of the camp", static () => OwnedMonsterManager.Init(QmSaveLoad.LoadMonsters()), IsVital: true, LoadScriptID.LoadAllOwnedMonsters)],
        LeavePlace = Monster.Monster_SceneChangeCleanup,
    };
}
