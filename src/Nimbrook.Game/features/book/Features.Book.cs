namespace Nimbrook;

public static partial class Features
{
    const string GreenBreed = "Obj/Chain/Green Dragons";

    static Feature Book() => new()
    {
        Tables = [new("breeds", ElvesBreed.Load, Reports: LoadScriptID.LoadBreeds)],
        Records = [new("book of brooklings", static () => ElvesBook.Init(QmSaveLoad.LoadDragonBook()))],
        Buttons =
        [
            new("Obj_DragonBookButton", HudRow.Left)
            {
                Shelf = Shelf.Camp,
                IsOnlyToSee = true,
                Order = 20,
                Icon = "head_dragon_cloud",
                Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_ElvesBook),
                After = TutorStep.Tip_DragonBook,
                Shows = static place => place.IsAHomeArea && ElvesBook.IsOpenToPlayer,
                Note = static () => ElvesBookBillingManager.IsOpen ? UIGlobal.GetFormatTime(ElvesBookBillingManager.GetRemainTime) : "",
                News = static () => ElvesBook.HasNews ? HudButton.Mark : ElvesBook.CountMergesForDragonBookPIP(),
            },
        ],
        Jumps = [new(JumpPosType.ElvesBook, static (_, _) => UIManager.Instance.OpenUIPanel(Consts.UIPanel_ElvesBook)) { IsOpen = static () => ElvesBook.IsOpenToPlayer, Name = "SceneUI/ElvesBook/Title" }],
        LessonActions = { [Brevin.ActionName.SwitchTabViewToCrimson] = static () => ElvesBookView.OpenAt(ElvesBreed.All.First(static breed => breed.Id == GreenBreed).Ages[1]) },
        PageOf = static kind => ElvesBook.IsOpenToPlayer && ElvesBreed.Of(kind) != null ? () => ElvesBookView.OpenAt(kind) : null,
        WayToBrighter = static wanted => (wanted != null ? ElvesBook.Towards(wanted) : ElvesBook.Brighter) is { } kind ? () => ElvesBookView.OpenAt(kind) : null,
        Lessons = { [TutorStep.Tip_Brighter] = new(ElvesBook.LessonAboutMerging) { Then = UIPanel_GoalFogInfo_GoPanel.ShowWay } },
        Merged = ElvesBook.SeeMerge,
        EverySecond = ElvesBook.Update,
        Gallery =
        [
            new("UIPanel_SetElvesName", static async () =>
            {
                if ((Monster.Monsters.FirstOrDefault().Alive() ?? await DrawnObject.CreateInFreeCell("Dragon_River_2_Root")) is Monster somebody)
                    UIManager.Show(new SetDragonNamePopupDefinition(isFirstDragon: false, somebody, callback: null), UILayer.Normal);
            }),
        ],
    };
}
