namespace Nimbrook;

public static partial class Features
{
    static Feature Nursery() => new()
    {
        Tables = [new("the baby's clothes", ClothesChangeManager.Instance.LoadClothesChangeData)],
        ReadMarks = static () =>
        {
            BabyTaskSystem.Instance.InitSystem();
            ClothesChangeManager.Instance.ReloadClothesData();
        },
        Records = [new("the nursery book", BabyTaskSystem.Instance.InitSystem), new("the baby's clothes", ClothesChangeManager.Instance.ReloadClothesData)],
        Visited = { [QmSaveLoad.Activity_Clothes] = static worn => FirestoreSocialDataManager.VisitBabyClothesData = worn == null ? null : SyncKeys.Read<SaveData_ClothesData>(worn) },
        PlaceReady = BabyHouse.Build,
        Daily = [NurseryCall.Daily],
        Buttons =
        [
            new("vexa_BabyTask", HudRow.Right)
            {
                Shelf = Shelf.Camp,
                IsOnlyToSee = true,
                Order = 25,
                Icon = "icon_bottle",
                Tapped = UIPanel_BabyHome.Open,
                Shows = static place => place.IsAHomeArea && !Game.Visiting && LevelDataManager.TotalStarsEarned >= BabyTaskSystem.StarsForHome,
                After = TutorStep.Tip_BabyHome,
                News = static () => BabyTaskSystem.Waiting > 0 ? BabyTaskSystem.Waiting : UI_BabyTask_Film.CanWatch ? HudButton.Mark : 0,
            },
        ],
        Lessons =
        {
            [TutorStep.Tip_BabyHome] = Lesson.When(static () => LevelDataManager.TotalStarsEarned >= BabyTaskSystem.StarsForHome)
                with { Before = LevelDataManager.WinAllStars, Then = static () => BabyHouse.Instance.Visit(UIPanel_BabyHome.Open) },
            [TutorStep.Tip_BabySuit] = Lesson.When(static () =>
                !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_BabyHome) && LevelDataManager.TotalStarsEarned >= BabyTaskSystem.StarsForClothes)
                with { Before = LevelDataManager.WinAllStars },
        },
        Gallery =
        [
            new("UIPanel_BabyHome", static () => WithAllStars(UIPanel_BabyHome.Open)),
            new("UIPanel_BabyTask", static () => WithAllStars(UIPanel_BabyTask.Open)),
            new("UIPanel_ChangeClothes", static () => WithAllStars(static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_ChangeClothes))),
        ],
        Tools =
        [
            new("open the nursery with all stars", static () => WithAllStars(UIPanel_BabyHome.Open)),
            new("do the next task of the nursery book", BabyTaskSystem.Instance.DoNext),
            new("buy all the baby's clothes", static () => { foreach (var piece in ClothesChangeManager.Instance.AllClothesDict.Values) piece.isBuyUse = true; }),
        ],
    };

    static void WithAllStars(Action open)
    {
        LevelDataManager.WinAllStars();
        open();
    }
}
