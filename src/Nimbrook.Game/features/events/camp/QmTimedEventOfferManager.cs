namespace Nimbrook;

/// <summary>Somebody joins the event for money, with points and things. They travel with the order: whoever has paid gets them, also when the event is over by then.</summary>
public static class QmTimedEventOfferManager
{
    public const int BillingId = 762;

    const string Note = "camp event";                   // which one was offered last

    static string GetUniqueEventIdForTimedOffer => "event_timed_offer_" + QmEventManager.eventDefinition?.ID;

    /// <summary>The one who joins comes first. Empty: nobody does.</summary>
    public static List<GoodsData> Goods
    {
        get
        {
            if (QmEventManager.eventDefinition is not { Data: { event_dragon_id: not "" } data } told) return [];

            var tunes = QmGachaManager.GetCurrencyRewards(told.CurrencyToPrefabNameDict, data.event_currency).GroupBy(static name => name).Select(static group => new GoodsData(group.Key, group.Count()));
            List<GoodsData> goods = [new(data.event_dragon_id, 1), .. tunes, .. data.soft_currency_rewards.Select(static name => new GoodsData(name, 1))];
            if (data.soft_currency > 0) goods.Add(new("Emblems", data.soft_currency));
            return goods;
        }
    }

    public static bool IsOffered => QmEventManager.IsPlayed && !GameCfgC.IsBlockPayment() && Goods.Count > 0 && !ShopSaveManager.DidPurchaseEventTimedOffer(GetUniqueEventIdForTimedOffer);

    public static void Show()
    {
        OfferNotes.Put(Note, GetUniqueEventIdForTimedOffer);
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_CommonPack2, UILayer.Popup, afferentData: new UIPanel_CommonPackData
        {
            BillingInfo = new(BillingId, Goods),
            EndTime = QmEventManager.eventDefinition!.eventEnd,
            Title = MatchObjectDefinition.GetDefinition(Goods[0].goodsName)?.Name
                ?? "", Body = LanguageManager.GetText("Song/Guest"),
        });
    }

    /// <summary>Once for each event. It may have ended before the order was granted.</summary>
    public static void OnPurchaseEventOffer(int billingId, List<GoodsData> goods) => ShopSaveManager.EventTimedOfferPurchased(OfferNotes.Read(Note) ?? GetUniqueEventIdForTimedOffer);
}
