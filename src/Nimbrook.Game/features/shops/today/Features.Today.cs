namespace Nimbrook;

public static partial class Features
{
    static Feature Today() => new()
    {
        Tables = [new("today's shop", TimedShopMenu_ItemDefinition.LoadDefinitions, Reports: LoadScriptID.TimedShopMenu_ItemDefinitions)],
        Buttons = [new("DailySale") { After = TutorStep.Tip_SoulEgg2, Shows = static place => place.IsAHomeArea && UI_DailySale.HasSomething && !TomeTip.IsShowing }],
        Tools = [new("other goods of the day", Component_Vexa_TimedShopMenu.Redraw)],
        PlaceReady = UI_DailySale.Look,
        EverySecond = UI_DailySale.Look,
    };
}
