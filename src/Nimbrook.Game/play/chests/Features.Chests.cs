namespace Nimbrook;

public static partial class Features
{
    static Feature Chests() => new()
    {
        Tables = [new("daily chests", DailyChestDefinition.LoadDailyChestDefinitions)],
        WritePlayer = static data =>
        {
            QmDailyChestsManager.OnSave(data);
            VictoryChestManager.OnSave(data);
        },
        ReadPlayer = static data =>
        {
            QmDailyChestsManager.OnLoad(data);
            VictoryChestManager.OnLoad(data);
        },
        Jumps =
        [
            new(JumpPosType.ChestRoom, static (_, _) => UIManager.Instance.OpenUIPanel(Consts.UIPanel_VictoryChestRoom, UILayer.PopupNear, hideOpenUI: false))
                { IsOpen = LevelDataManager.UnlockedBoxRewardsYet, Name = "Board/victoryChestsInventory" },
        ],
        EverySecond = HoppingChests.Look,
        PlaceReady = static () => { if (Game.InHomeCampArea) QmDailyChestsManager.OnEnterCamp(QmDailyChestsManager.HasWonFirstLevel); },
        Buttons =
        [
            new("victoryChestsInventory", HudRow.Left)
            {
                Shelf = Shelf.Camp,
                Order = 40,
                Icon = "casket_1",
                Look = "Hud/Chests",
                Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_VictoryChestRoom, UILayer.PopupNear, hideOpenUI: false),
                Shows = static _ => Game.InHomeCampArea && LevelDataManager.UnlockedBoxRewardsYet(),
                News = static () => VictoryChestManager.CountOfReady is > 0 and var ready ? ready : VictoryChestManager.WantsStart ? HudButton.New : 0,
                WantsStart = static () => VictoryChestManager.WantsStart,
                Task = static () => LanguageManager.GetText(VictoryChestManager.WantsStart ? "Tip/Body/Tip_UnlockChest" : "Board/victoryChestsInventory/Do"),
                Take = VictoryChestManager.CollectAllReady,
                Note = static () => VictoryChestManager.GetChestCurrentlyUnlocking() is { } opening ? UIGlobal.GetFormatTime(TimeSpan.FromSeconds(opening.TimeToUnlockInSeconds())) : "",
            },
        ],
        Gallery =
        [
            new("UIPanel_VictoryChestRoom", static () =>
            {
                foreach (string name in (string[])["Victory_Chest_T3_Big", "Victory_Chest_T2"]) VictoryChestManager.AddNewChestToInventory(name);
                VictoryChestManager.StartUnlocking(0);
                UIManager.Show(Consts.UIPanel_VictoryChestRoom);
            }),
            new("UIPanel_VictoryChestRoom_Purchase", static () =>
            {
                VictoryChestManager.AddNewChestToInventory("Victory_Chest_T2_Big");
                UIManager.Show(new PurchaseConfirmationDefinition(0), UILayer.Normal);
            }),
            new("UIPanel_ChestOpen", static () => UIManager.Show(
                ModalDialogDefinition.Presets.PurchaseConfirmationWithPreview(
                    "", "", CurrencyID.Premium, 12, focalObject: MatchObjectDefinition.Definitions["Victory_Chest_T3_Big"]),
                UILayer.Normal)),
        ],
    };
}
