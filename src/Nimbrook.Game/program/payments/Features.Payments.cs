using System.Text.Json.Serialization;

namespace Nimbrook;

public static partial class Features
{
    static Feature Payments() => new()
    {
        Tables = [new("packs for money", static () => Billing.Instance.InitializeInstance(), Reports: LoadScriptID.Billing)],
        Json = PaymentsJson.Default,
        Answers =
        {
            [CloudFuncC.FuncName.Pay_ConfirmOrder] = new() { Data = static order => Billing.Instance.TryPassOrder(order) },
            [CloudFuncC.FuncName.User_RecordPayfee] = new(),
        },
        Buttons =
        [
            new("TestShopBtn", HudRow.More)
            {
                Order = 99,
                Icon = "icon_shop",
                Tapped = PacksPage.Open,
                Shows = static place => place.IsAHomeArea && PacksPage.HasButton,
            },
        ],
        Tools = [new("packs for money", PacksPage.Open)],
        NewDay = Billing.ShareEvenings,
        PlaceReady = Billing.ShareEvenings,
        EverySecond = static () => Billing.Instance.GoOnWithOrders(),
    };
}

[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(List<PaidOrder>))]
sealed partial class PaymentsJson : JsonSerializerContext;
