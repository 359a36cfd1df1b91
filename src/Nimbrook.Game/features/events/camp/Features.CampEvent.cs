using System.Text.Json.Serialization;
using CorvaneGames.Module.Services.GameBackend;

namespace Nimbrook;

public static partial class Features
{
    static Feature CampEvent() => new()
    {
        Records = [new("the event in the camp", QmEventManager.Listen)],
        Json = CampEventJson.Default,
        WritePlayer = static data =>
        {
            QmEventManager.OnSave(data);
            QmCurrencyManager.OnSave(data);
        },
        ReadPlayer = static data =>
        {
            QmEventManager.OnLoad(data);
            QmCurrencyManager.OnLoad(data);
        },
        HasSome = static kind => kind.PrefabName.StartsWith("Dragon_Sharp_", StringComparison.Ordinal) ? LanguageManager.GetText("Board/CampEventBtn") : null,
        Buttons =
        [
            new("CampEventBtn", HudRow.Offers)
            {
                Shelf = Shelf.Events,
                IsOnlyToSee = true,
                Order = 2,
                IconNow = static () => QmEventManager.eventDefinition!.Data.event_icon_sprite_name,
                Tapped = QmEventManager.Open,
                Shows = static place => place.IsAHomeArea && QmEventManager.IsShown,
                News = static () => QmEventManager.IsNew ? HudButton.New : 0,
                Task = static () => QmEventManager.State == CampEventState.Countdown ? QmEventManager.BeginsIn : LanguageManager.GetText("Board/CampEventBtn/Do"),
                Ends = static () => QmEventManager.State == CampEventState.Countdown ? DateTime.MaxValue : QmEventManager.eventDefinition!.eventEnd,
            },
            new("CampEventBar") { Shows = static _ => QmEventManager.IsPlayed },
            Icon_BasePack.Of("CampEncoreBtn", 81, "tune_3", EventEncore.Open, static () => EventEncore.IsOpen, static () => EventEncore.Ends((EventEncore.ForNextGift ?? EventEncore.ForDoubling)!)),
        ],
        Merged = static _ => QmEventManager.GiveReached(),
        EverySecond = static () =>
        {
            QmEventManager.GiveReached();
            QmEventManager.Follow();
        },
        PlaceReady = static () =>
        {
            QmEventManager.Arrive();
            if (QmEventManager.IsAtHome) EventEncore.TakeDoubled();
        },
        NewDay = QmEventManager.LookForEvent,
        Purchases = { [QmTimedEventOfferManager.BillingId] = QmTimedEventOfferManager.OnPurchaseEventOffer },
        Tools =
        [
            new("the camp sings now", static () => SingNow(TimeSpan.Zero)), new("the camp sings tomorrow", static () => SingNow(TimeSpan.FromHours(20))),
            new("+50 points for the song", static () => QmEventManager.RecieveEventCurrency(50)), new("the song ends", static () => SingNow(-TimeSpan.FromDays(7.1))),
        ],
        Gallery =
        [
            new("UIPanel_LiveEvent", static () => InGallery(170, TimeSpan.Zero, QmEventManager.Open)),
            new("UIPanel_EventEntry", static () => InGallery(0, TimeSpan.FromHours(20), QmEventManager.Open)),
            new(Component_Vexa_Gacha.Template, static () => InGallery(170, TimeSpan.Zero, static () => UIManager.Show(Component_Vexa_Gacha.Template))),
            new("UIPanel_LiveEvent_Upsell", static () => InGallery(390, -TimeSpan.FromDays(7.1), EventEncore.Open)),
            new("UIPanel_LiveEvent_DoubleItems", static () => InGallery(440, -TimeSpan.FromDays(7.1), EventEncore.Open)),
        ],
    };

    static void InGallery(int points, TimeSpan begins, Action open)
    {
        SingNow(begins);
        var record = QmEventManager.Record!;
        (record.m_eventProgress, record.m_rewardsGiven, record.m_hasUserSeenEventUpSellPopup, record.m_hasUserSeenDoubleOffer) = (points, record.m_rewardIds.Count, false, false);
        open();
    }

    /// <summary>The song that was told, as if it began then.</summary>
    static void SingNow(TimeSpan begins)
    {
        if (LiveEventRO.Announced is not { } song) return;

        QmEventManager.IsForAll = true;
        long length = song.EndDateTimestamp - song.StartDateTimestamp;
        song.StartDateTimestamp = TimeC.Cn.GetEpochTimestampFromNow() + (long)begins.TotalSeconds;
        (song.TeaserStartDateTimestamp, song.EndDateTimestamp) = (0, song.StartDateTimestamp + length);
        QmEventManager.OnEventSuccess(song);
    }
}

[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(LiveEventRO))]
[JsonSerializable(typeof(QmEventCustomData))]
sealed partial class CampEventJson : JsonSerializerContext;
