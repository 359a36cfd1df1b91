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
        Tools = [new("eggs hatch as for the first time", static () => Hatching.Times = 0), new("eggs hatch quickly", static () => Hatching.Times = 3), new("everybody to bed", Monster.AllMonsterToSleep)],
        LeavePlace = Monster.Monster_SceneChangeCleanup,
    };
}
