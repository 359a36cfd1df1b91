namespace Nimbrook;

public enum BillingStateID { Initializing, Ready, Error }

/// <summary>The only way to ask the player for money. What was paid is granted later, by the order: see Billing.Orders.cs.</summary>
public sealed partial class Billing
{
    readonly Dictionary<int, Action> _payCallBack = [];     // until the purchase is granted or refused
    BillingData? currentBillingData;                        // the purchase with goods that the shop is asked for

    public static Billing Instance { get; } = new();
    public static BillingStateID State { get; private set; }
    public static bool Ready => State == BillingStateID.Ready;
    public static event Action? OnReady;

    /// <summary>Once, before anybody has logged in.</summary>
    public void InitializeInstance()
    {
        PremiumCurrencyPackDefinition.LoadDefinitions();
        InitializeIOSExtraBillingConfig();
        OnInitialized();
    }

    void OnInitialized()
    {
        State = BillingStateID.Ready;
        PremiumCurrencyPackDefinition.UpdateWithRemoteStoreData();
        OnReady?.Invoke();
        QuenbySdkListener.OnPaymentEvent += TryConfirmOrder;
        QuenbySdkListener.OnPaymentWithPayloadEvent += TryConfirmOrderWithPayload;
        QuenbySdkListener.CompletedLoadPayData();
    }

    /// <summary>By the edition, or because the player has locked it.</summary>
    static bool IsOff => GameCfgC.IsBlockPayment() || !Game.CanMakePurchase;

    /// <summary>Buys a pack of the catalogue.</summary>
    public void TryMakePurchase(PremiumCurrencyPackDefinition premiumPack)
    {
        if (IsOff) { Refuse("Script/Dialog_PurchaseFail_NoPurchaseMode_Title", "Script/Dialog_PurchaseFail_NoPurchaseMode_Body"); return; }
        if (!Ready)
        {
            Refuse("Script/Dialog_Purchase_Error", State == BillingStateID.Error ? "Script/Dialog_Purcahase_NotAvailable_Body" : "Script/Dialog_Purcahase_NotInitialized_Body");
            Forget(premiumPack.BillingId);
            return;
        }
        if (!CheckUnderagePayLimit(premiumPack, out string refusal)) { RefuseByAge(premiumPack.BillingId, refusal); return; }
        var purchase = new Purchase(premiumPack.BillingId, premiumPack, []);
        if (!CanBeGiven(purchase)) return;

        NoteLuckyDay(premiumPack.BillingId);
        AskForEvenings(purchase, Pay);

        void Pay()
        {
            QuenbySdk.Pay(premiumPack.BillingId);
            QmAnalyticsHelper.TrackEvent_LogOnly("pay start", $"billingId({premiumPack.BillingId})");
        }
    }

    /// <summary>What is promised today belongs to the purchase, whenever it is paid.</summary>
    partial void NoteLuckyDay(int billingId);

    /// <summary>Buys goods that the caller names. They travel with the payment.</summary>
    public void PayWithPayload(BillingData? data)
    {
        if (IsOff) { Refuse("", "Script/Dialog_PurchaseFail_NoPurchaseMode_Body"); return; }
        if (data == null) return;
        if (!CheckUnderagePayLimit(data.billingId, out string refusal)) { RefuseByAge(data.billingId, refusal); return; }
        var purchase = new Purchase(data.billingId, null, data.goodsList ?? []);
        if (!CanBeGiven(purchase)) return;

        NoteLuckyDay(data.billingId);
        AskForEvenings(purchase, Pay);

        void Pay()
        {
            currentBillingData = data;
            QuenbySdk.PayWithPayload(data.billingId, QmJson.Serialize(data)!);
            QmAnalyticsHelper.TrackEvent_LogOnly("pay start with payload", $"billingId({data.billingId})");
        }
    }

    /// <summary>Buys and, once it is granted, runs something. Without goods the number may be that of a pack.</summary>
    public void MainPayWithCallBack(int billingId, List<GoodsData>? goods, Action? successCallBack)
    {
        if (billingId is 0 or NoBillingID) { Log.Error($"nothing is sold under the billing id {billingId}"); return; }

        _payCallBack.Remove(billingId);
        if (successCallBack != null) _payCallBack[billingId] = successCallBack;
        if (goods is not { Count: > 0 } && PremiumCurrencyPackDefinition.GetPackDefinition(billingId) is { } pack) TryMakePurchase(pack);
        else PayWithPayload(new(billingId, goods ?? []));
    }

    public void MainPayWithCallBack(BillingData? billingData, Action? successCallBack)
    {
        if (billingData == null) Log.Error("there is nothing to buy");
        else MainPayWithCallBack(billingData.billingId, billingData.goodsList, successCallBack);
    }

    /// <summary>The number with the store's title, for what is counted.</summary>
    public static string GetBillingTitle(string billingID)
    {
        if (!int.TryParse(billingID, out int id) || UIGlobal.GetPaymentDataByBillingId(id) is not { Count: > 0 } data) return "";
        return data.ContainsKey("title") ? $"{billingID}_{ServerUtils.GetString(data, "title")}" : billingID;
    }

    /// <summary>Nobody pays for what he would not get.</summary>
    bool CanBeGiven(Purchase purchase)
    {
        if (Check(purchase).Trouble == "") return true;

        Log.Error($"{purchase.BillingId} cannot be sold: {purchase.Trouble}");
        Forget(purchase.BillingId);
        Refuse("Script/Dialog_Purchase_Error", "Script/Dialog_Purcahase_NotAvailable_Body");
        return false;
    }

    void RefuseByAge(int billingId, string why)
    {
        Forget(billingId);
        Refuse(CnConst.SpendingLimit.Title, why, areTerms: false);
    }

    static void Refuse(string header, string body, bool areTerms = true)
    {
        if (areTerms) (header, body) = (header == "" ? "" : LanguageManager.GetText(header), LanguageManager.GetText(body));
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(header, body, LanguageManager.GetText("Script/Button_Okay")));
    }

    /// <summary>Nothing was bought under this number.</summary>
    void Forget(int billingId)
    {
        if (currentBillingData?.billingId == billingId) currentBillingData = null;
        _payCallBack.Remove(billingId);
    }
}
