namespace Nimbrook;

public static partial class Features
{
    static readonly string[] cargoToShow = ["DI_A_StormPort_1", "DI_A_StormPort_3", "DI_Item_Horn_2", "DI_A_StormPort_5", "DI_Item_CraftsmanGem_3"];

    static Feature Boat() => new()
    {
        ReadMarks = static () => DemonShipManager.Instance.LoadData(forceLoad: true),
        Records = [new("the boat", static () => DemonShipManager.Instance.LoadData(forceLoad: true))],
        PlaceBegun = DemonIslandManager.ShowBoat,
        PlaceReady = static () =>
        {
            if (!Game.InDemonIsland && !Game.InHomeCampArea) return;

            DemonShipManager.Instance.LoadData(forceLoad: false);
            DemonShipManager.Instance.RemoveAllItemFromShip();
        },
        Lessons = { [TutorStep.Tip_DemonIsland2] = Lessons.OfJetty },
        LessonActions =
        {
            [Brevin.ActionName.ClearItemsForIslandStart] = OldJetty.Prepare,
            [Brevin.ActionName.ReadyItemsForIslandStart] = OldJetty.Prepare,
            [Brevin.ActionName.DestroyStartIsland] = OldJetty.Fall,
            [Brevin.ActionName.ShowBrokenShip] = DemonIslandManager.Instance.StartBrokenShip,
            [Brevin.ActionName.ShowDemonShipDragAnim] = static () => DemonShipManager.Instance.UIPanelDemonShip.Alive()?.ShowDragAnim(),
        },
        Tools =
        [
            new("cargo for the boat", static () => { foreach (string name in cargoToShow) DrawnObject.CreateInFreeCell(name).Forget(); }),
            new("the boat arrives", static () => DemonShipManager.Instance.FastShip(0)),
            new("the boat finds its berth", DemonIslandManager.TryBerth),
            new("look at the boat", static () => { if (ShipKeeper.Here.Alive() is { } boat) CameraManager.Instance.SwoopTo(boat.Deck); }),
        ],
        Gallery =
        [
            new("UIPanel_DemonShip", static () => ShowBoat(DemonShipManager.Idle, Consts.UIPanel_DemonShip)),
            new("UIPanel_DemonShip_GemComplete", static () => ShowBoat(DemonShipManager.ToIsland, Consts.UIPanel_DemonShip_GemComplete)),
            new("UIPanel_DemonShip_ReceiveReward", static () => ShowBoat(DemonShipManager.ToHome, Consts.UIPanel_DemonShip_ReceiveReward)),
        ],
    };

    static void ShowBoat(int sails, string panel)
    {
        LocalSaveManager.SetString(sails == DemonShipManager.ToHome ? Consts.IDS_ToHomeShipList : Consts.IDS_ToIslandShipList, string.Join(',', cargoToShow));
        LocalSaveManager.SetTime(Consts.IDS_LastSendShipTime, TimeC.Cn.Now.AddMinutes(-35));
        LocalSaveManager.SetInt(Consts.IDS_DemonShipType, sails);
        DemonShipManager.Instance.LoadData(forceLoad: true);
        UIManager.Show(panel);
    }
}
