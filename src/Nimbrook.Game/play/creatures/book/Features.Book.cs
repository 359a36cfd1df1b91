namespace Nimbrook;

public static partial class Features
{
    static Feature Book() => new()
    {
        Tables = [new("breeds", ElvesBreed.Load, Reports: LoadScriptID.LoadBreeds)],
        Records = [new("book of brooklings", static () => ElvesBook.Init(QmSaveLoad.LoadDragonBook()))],
        EverySecond = UI_ElvesBook_Btn.RefreshAll,
        Gallery =
        [
            new("UIPanel_SetElvesName", static () =>
            {
                if (Monster.Monsters.FirstOrDefault() is { } somebody) UIManager.ShowNewUI(new SetDragonNamePopupDefinition(isFirstDragon: false, somebody, callback: null));
            }),
        ],
    };
}
