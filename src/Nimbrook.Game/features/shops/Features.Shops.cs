namespace Nimbrook;

public static partial class Features
{
    static Feature Shops() => new()
    {
        Tables = [new("things to build", BuildMenu_ItemDefinition.LoadDefinitions, Reports: LoadScriptID.BuildMenu_ItemDefinitions)],
        Answers =
        {
            [CloudFuncC.FuncName.Pay_ConfirmOrder] = new() { Data = static _ => NotBuilt.Yet("purchases") },
            [CloudFuncC.FuncName.User_RecordPayfee] = new(),
        },
        BeginDay = PermaCostIncManager.RestorePrices,
        PanelsToAnswer = [Consts.UIPanel_UberShopTutorial],
    };
}
