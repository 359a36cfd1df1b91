namespace Nimbrook;

public static partial class Features
{
    static Feature Island() => new()
    {
        Tables =
        [
            new("mist of the island", DemonIslandFogDefinition.LoadDemonIslandFogConfig),
            new("horns", DemonIslandHornDefinition.LoadDemonIslandHornConfig),
            new("gifts for castles", DemonIslandCastleDefinition.LoadDemonIslandCastleConfig, Reports: LoadScriptID.DemonIsland),
            new("rocks", ObstacleDefinition.LoadObstaclesConfig, Reports: LoadScriptID.DemonIsland_Obstacle),
            new("chests of the island", ChestDefinition.LoadChestConfig, Reports: LoadScriptID.DemonIsland_Chest),
            new("chapters of the island's book", BranchDefinition.LoadBranchConfig),
            new("mines", PiecesMineDefinition.LoadPiecesMinesConfig, Reports: LoadScriptID.DemonIsland_Mine),
            new("castles", PiecesMakingDefinition.LoadPiecesMakingConfig, Reports: LoadScriptID.DemonIsland_Castle),
        ],
        ReadKind = static (kind, row) => kind.ReadIsland(row),
        ReadMarks = static () =>
        {
            Worker.InitWorkers();
            DemonIslandManager.Instance.LoadData();
        },
        Records = [new("craftsmen", Worker.InitWorkers, Reports: LoadScriptID.DemonIsland_Workers), new("the island", DemonIslandManager.Instance.LoadData)],
        Goals = DemonIslandFogDefinition.Goals,
        ChestHolds = static kind => [.. ChestDefinition.GetChestObjectChancePrefabs(kind), .. ObstacleDefinition.MayHold(kind), .. PiecesMineDefinition.MayHold(kind)],
        MistKey = JettyMist.Over,
        LandFreed = JettyMist.LandFreed,
        Lessons = Lessons.OfIsland(),
        LessonActions = Lessons.ActionsOfIsland(),
        Goods =
        {
            [nameof(GoodsType.IslandEnergy)] = static (vigour, _) =>
            {
                Currencies.Credit(CurrencyID.IslandEnergy, vigour.goodsCount, true, "");
                LocalDB.UpdateIslandEnergySourceInOneDay(IslandEnergySourceFrom.Billing, vigour.goodsCount);
            },
            [nameof(GoodsType.IslandPower)] = static (horns, _) =>
            {
                Currencies.Credit(CurrencyID.IslandPower, horns.goodsCount, true, "");
                LocalDB.UpdateIslandPowerSourceInOneDay(IslandPowerSourceFrom.IslandClick, horns.goodsCount);
            },
        },
        Tools = IslandTools.All,
        Tapped = IslandLoot.TryDrop,
        SleepingLandTouched = IslandTip.ShowFor,
        Merged = static merge => DemonIslandManager.Instance.CreateHornAtGardenMatch(merge.Kind, merge.Place),
        PlaceBegun = DemonIslandManager.Instance.Begin,
        PlaceReady = DemonIslandManager.Instance.Arrive,
        LeavePlace = static () =>
        {
            BuildObject.Builds.Clear();
            CastleObject.CastleUp.Clear();
        },
        EverySecond = DemonIslandManager.AddFlashToBuildTeach,
        Buttons =
        [
            new("ShoreBtn")
            {
                Shelves = [Shelf.Camp],
                Icon = "harbour_6",
                Tapped = static () => UIPanel_MainPanel.OpenShelf(Shelf.Camp, "UIPanel_Harbour"),
                Shows = static place => place.IsDemonIsland && UIPanel_MainPanel.On(Shelf.Camp).Any(),
                News = static () => UIPanel_MainPanel.GiftsOn(Shelf.Camp),
            },
        ],
        Gallery = [new("UIPanel_Harbour", static () => UIManager.Show("UIPanel_Harbour"), Consts.LEVEL_ISLAND)],
        Daily =
        [
            new(Consts.DIM_HornDropTimesToday),
            new(Consts.DIM_OnceValueToday, OnlyWith: Consts.DIM_OnceValueToday),
        ],
    };
}
