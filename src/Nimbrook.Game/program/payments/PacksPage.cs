namespace Nimbrook;

/// <summary>For developers: everything in the catalogue, to be bought the real way.</summary>
static class PacksPage
{
    const int OwnChoice = 1020;

    /// <summary>Asked for in the settings. Players never see it.</summary>
    public static bool HasButton => App.IsForDevelopers && RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.pre_data, ForceRequst: false, out _)?["shop"]?.ToString() == "1";

    public static void Open()
    {
        var tools = PremiumCurrencyPackDefinition.Definitions
            .FindAll(static pack => pack.BillingId > 0)
            .ConvertAll(static pack => new DeveloperTool($"{pack.SaveID}  {UIGlobal.GetOrrinIdPrice(pack)}", () => Billing.Instance.TryMakePurchase(pack)));
        tools.Add(new($"own choice  {UIGlobal.GetOrrinIdPrice(OwnChoice)}", static () => Billing.Instance.PayWithPayload(new(OwnChoice, [new("gems", 40), new("Fruit_Grapes", 1)]))));
        DeveloperPage.List("Packs for money", tools);
    }
}
