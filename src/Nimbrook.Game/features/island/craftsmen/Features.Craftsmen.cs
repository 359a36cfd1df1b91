namespace Nimbrook;

public static partial class Features
{
    static Feature Craftsmen() => new()
    {
        Tables =
        [
            new("what lies in things of the island", static () =>
            {
                DrawnObject.OnObjectSpawn += ShowLoot;
                DrawnObject.OnObjectSpawn += Component_CollectVFX.AddTo;
                DrawnObject.OnBecomeAlive += ShowLoot;
            }),
        ],
        Buttons = [new("Craftsmen") { Shows = static place => place.IsDemonIsland }],
        Purchases = { [Billing.IslandExtraWorkerBillingID] = static (_, _) => UIPanel_Worker.BuySucceedCallBack() },
        Lasting = [new([Billing.IslandExtraWorkerBillingID], static () => Game.InDemonIsland && !UIHelper.HasExWorker(), static () => Worker.AddExtraWorkersHasName(isFree: false))],
        Tools = [new("things for craftsmen", static () => { foreach (string name in thingsToTry) DrawnObject.CreateInFreeCell(name).Forget(); })],
        Gallery = [new("UIPanel_OpenChest", static () => { if (DrawnObject.Make("DI_A_Chest_2") is { } chest) UIPanel_OpenChest.OpenChest(chest, static () => { }); })],
    };

    static void ShowLoot(DrawnObject thing)
    {
        if (thing.HasCustomLoot) thing.UpdateShowLoot();
    }

    static readonly string[] thingsToTry = ["DI_A_Mine_1", "DI_Item_MagicCraftsman", "DI_A_Chest_2"];
}
