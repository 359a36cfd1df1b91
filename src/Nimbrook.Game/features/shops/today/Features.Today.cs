namespace Nimbrook;

public static partial class Features
{
    static Feature Today() => new()
    {
        Tables = [new("today's shop", TimedShopMenu_ItemDefinition.LoadDefinitions, Reports: LoadScriptID.TimedShopMenu_ItemDefinitions)],
        HasSome = static kind => Component_Vexa_TimedShopMenu.MaySell(kind) ? LanguageManager.GetText("Board/DailySale") : null,
        Buttons =
        [
            new("DailySale")
            {
                Shelf = Shelf.Shop,
                Icon = "icon_clock",
                Tapped = static () => UberShopSystem.OpenAt(ShopTab.Timed),
                After = TutorStep.Tip_SoulEgg2,
                Shows = static place => place.IsAHomeArea && UI_DailySale.HasSomething && !TomeTip.IsShowing,
            },
        ],
        Tools = [new("other goods of the day", Component_Vexa_TimedShopMenu.Redraw)],
        PlaceReady = UI_DailySale.Look,
        EverySecond = UI_DailySale.Look,
    };
}
